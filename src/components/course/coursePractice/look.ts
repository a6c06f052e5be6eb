// The measures and colours that the blocks of a course page share.
import {StyleSheet} from 'react-native';
import {Colors} from '@/theme';

export const PAGE_COLOR = '#F4F5F7';
export const DONE_COLOR = '#6FCF97';

export const blockStyles = StyleSheet.create({
  card: {
    marginHorizontal: 8,
    marginBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.white500,
  },
  separator: {height: 1, marginHorizontal: 16, backgroundColor: Colors.ink50},
});
