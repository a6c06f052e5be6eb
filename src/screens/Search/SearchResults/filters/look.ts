// What the tiles and chips of the filters have in common.
import {StyleSheet} from 'react-native';
import {Colors, Typography} from '@/theme';

export const SELECTED_BORDER = '#B2D2FD';

export const labels = StyleSheet.create({
  plain: {...Typography['12r'], color: Colors.ink900, textAlign: 'center'},
  selected: {...Typography['12m'], color: Colors.primaryA500, textAlign: 'center'},
});
