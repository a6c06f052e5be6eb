/*
 * Draws one expert as a narrow card: a label for the type, the avatar with a dot while online,
 * name and description, then the two figures. Missing values are softened on the way: a null type
 * becomes undefined for getUserLabel, a missing figure counts as 0, and an empty description takes
 * no room.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CourseExpert} from '@/api/courses/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Avatar} from '@/components/images/Avatar';
import {Colors, Typography} from '@/theme';
import {getUserLabel} from '@/utils/helpers/display';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {scale} from '@/utils/scaling';

/**
 * The const assertion keeps each field as a literal type, so expert[field] below is checked
 * against CourseExpert. A new entry here adds a line to the card, provided its field is a number
 * there.
 */
const FIGURES = [
  {field: 'numberFollower', icon: 'ic-user-plus', word: 'theo dõi'},
  {field: 'numberLikeAnswer', icon: 'ic-likehand', word: 'hài lòng'},
] as const;

/** One expert of the panel under a practice. */
export const ExpertItem = ({expert}: {expert: CourseExpert}) => (
  <View style={styles.card}>
    <Text style={styles.tag}>{getUserLabel(expert.type ?? undefined)}</Text>
    <View>
      <Avatar source={{uri: expert.avatar ?? ''}} size={scale(50)} disabled />
      {expert.status === 'online' && <View role="img" aria-label="Trực tuyến" style={styles.dot} />}
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {expert.name}
      </Text>
      {expert.desc ? (
        <Text numberOfLines={2} style={styles.small}>
          {expert.desc}
        </Text>
      ) : null}
    </View>
    {FIGURES.map(({field, icon, word}) => (
      <View key={field} style={styles.figure}>
        <FontIcon name={icon} size={12} color={Colors.primaryB300} />
        <Text style={styles.small}>
          {`${formatNumberInSingleLetterNotation(expert[field] ?? 0)} ${word}`}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The card never gets narrower than 104: if scale(108) gives 97 the width is 104, and if it gives
 * 120 it is 120. Hidden overflow lets the rounded border clip the square corner of the tag. The
 * dot is placed against the view around the avatar, not against the card, and the growing texts
 * push the figures to the bottom when there is height to spare.
 */
const styles = StyleSheet.create({
  card: {
    width: Math.max(scale(108), 104),
    alignItems: 'center',
    gap: 4,
    paddingBottom: 10,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.ink50,
  },
  tag: {
    ...Typography['10m'],
    alignSelf: 'flex-start',
    minHeight: 18,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderBottomRightRadius: 10,
    color: Colors.primaryB500,
    backgroundColor: Colors.primaryB50,
  },
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 14,
    height: 14,
    borderWidth: 2,
    borderRadius: 7,
    borderColor: Colors.white500,
    backgroundColor: Colors.green700,
  },
  texts: {flexGrow: 1, paddingHorizontal: 4},
  name: {...Typography['12b'], textAlign: 'center', color: Colors.ink900},
  small: {...Typography['10r'], textAlign: 'center', color: Colors.ink400},
  figure: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
