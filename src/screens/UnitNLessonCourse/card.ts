import {StyleSheet} from 'react-native';
import {Colors, Typography} from '@/theme';

/** The card of a course in a list: its picture at the left, and what is said of it beside that. */
export const card = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.ink50,
    backgroundColor: Colors.white500,
  },
  picture: {width: 110, height: 110, borderRadius: 8, backgroundColor: Colors.gray6},
  smallPicture: {width: 88, height: 88, borderRadius: 8, backgroundColor: Colors.gray6},
  badge: {
    ...Typography['12m'],
    position: 'absolute',
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  body: {flex: 1, gap: 4},
  name: {...Typography['16b'], lineHeight: 21, color: Colors.ink900},
  note: {...Typography['12r'], color: Colors.ink400},
  action: {
    ...Typography['12b'],
    alignSelf: 'flex-end',
    overflow: 'hidden',
    marginTop: 'auto',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 14,
    color: Colors.white500,
    backgroundColor: Colors.primaryA500,
  },
});
