import {StyleSheet} from 'react-native';
import {Colors, Typography} from '@/theme';

/** The white box under a heading that the parts of a course share. */
export const box = StyleSheet.create({
  frame: {gap: 12, marginTop: 8, paddingVertical: 16, backgroundColor: Colors.white500},
  title: {...Typography['16b'], marginHorizontal: 16, color: Colors.ink900},
});
