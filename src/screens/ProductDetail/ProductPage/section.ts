// What the sections of the product page have in common.
import {StyleSheet} from 'react-native';
import {Colors, Typography} from '@/theme';

/** Sections report what the user does through the screen, which knows where she came from. */
export type Engaging = {logEngagementEvent: (action: string) => void};

const SECTION_GAP = 10;

export const section = StyleSheet.create({
  box: {marginTop: SECTION_GAP, backgroundColor: Colors.white500},
  padded: {padding: 12},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  fill: {flex: 1},
  title: {...Typography['16m'], color: Colors.ink900},
  struck: {...Typography['12r'], color: Colors.ink400, textDecorationLine: 'line-through'},
  /** Darkens a tile that stands for further ones, and carries their number. */
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  veilText: {...Typography['12m'], textAlign: 'center', color: Colors.white500},
});
