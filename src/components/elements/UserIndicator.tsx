/*
 * Maps a user's type to the elements that mark it: a badge for students, a text label for the
 * listed types, nothing for others. The result holds at most one of the two keys, and the style
 * arguments serve the label only, the size the badge only.
 */
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {USER_TYPES} from '@/config/constants';
import {userIndicate} from '@/theme';
import {getUserLabel} from '@/utils/helpers/display';
import {StudentBadge} from './StudentBadge';
import {UserLabel} from './UserLabel';

/**
 * Typed as plain numbers so that includes accepts any type number, not just the listed ones.
 */
const labelled: readonly number[] = [
  USER_TYPES.kol,
  USER_TYPES.shop,
  USER_TYPES.teacher,
  USER_TYPES.eruditeMom,
  USER_TYPES.teacherAssistant,
];

/** What marks a kind of user: `indicate` lies on the avatar, `label` stands beside the name. */
export function getUserIndicator(
  type?: number | null,
  size = 17,
  containerStyle?: StyleProp<ViewStyle>,
  textStyle?: StyleProp<TextStyle>,
) {
  if (type === USER_TYPES.student) {
    return {indicate: <StudentBadge size={size} style={userIndicate} />};
  }
  // The first test leaves out null, undefined and 0 before the list is searched.
  if (type && labelled.includes(type)) {
    const label = getUserLabel(type) ?? '';
    return {
      label: <UserLabel label={label} containerStyle={containerStyle} textStyle={textStyle} />,
    };
  }
  // An empty object rather than null, so that callers can destructure the result without a check.
  return {};
}
