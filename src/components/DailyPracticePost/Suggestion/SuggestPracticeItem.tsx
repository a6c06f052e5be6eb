/*
 * Draws one suggested practice as a card with a picture, a name and a mark for done or not done.
 * The course status and the practice's trial value together decide the lock, and the lock decides
 * whether the middle of the picture can show a play icon. The done mark is independent of both. A
 * locked card can still be tapped: the whole practice goes to the callback, and the owner of the
 * list decides what follows.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {RecommendedPractice} from '@/api/practice/records';
import {isPracticeLocked} from '@/components/course/coursePractice/rules';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

type SuggestPracticeItemProps = {
  data: RecommendedPractice;
  courseStatus?: number;
  onPressItem?: (practice: RecommendedPractice) => void;
};

/**
 * Types outside this list, such as article and story, get no play icon. The element type is
 * unknown so that includes accepts whatever data.type holds without a cast.
 */
const PLAYED: unknown[] = [PRACTICE_TYPE.music, PRACTICE_TYPE.light, PRACTICE_TYPE.knowledge];

export function SuggestPracticeItem({data, courseStatus, onPressItem}: SuggestPracticeItemProps) {
  // The trial value matters as well as the status: in the test beside this folder's parts, status
  // 1 locks one of two practices that differ in trial, and status 3 locks neither.
  const isLocked = isPracticeLocked(courseStatus, data.trial);
  // Only the number 1 counts as done; 0, null and a missing value all show the unchecked mark.
  const isDone = data.isCompleted === 1;
  // The capital letter is needed, since JSX takes a lowercase tag for a built-in element and not
  // for a variable.
  const Mark = isDone ? IconAssets.checked : IconAssets.uncheck;
  return (
    <TapArea onPress={() => onPressItem?.(data)} style={styles.card}>
      <View style={styles.picture}>
        <Image source={data.image} style={StyleSheet.absoluteFill} />
        {isLocked && (
          <View style={[styles.shade, styles.pill]}>
            <IconAssets.lock width={14} height={14} fill={Colors.white500} />
            <Text style={styles.unlock}>Mở khoá</Text>
          </View>
        )}
        {!isLocked && PLAYED.includes(data.type) && (
          <FontIcon name="ic-play" size={16} color={Colors.white500} style={styles.shade} />
        )}
        <View role="img" aria-label={isDone ? 'Đã học' : 'Chưa học'} style={styles.mark}>
          <Mark width={20} height={20} fill={isDone ? Colors.green700 : Colors.white500} />
        </View>
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {data.name}
      </Text>
    </TapArea>
  );
}

/**
 * The lock pill and the play icon share the shade; the pill widens its sides from 8 to 12.
 */
const styles = StyleSheet.create({
  card: {width: 165, gap: 6},
  picture: {
    height: 99,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: Colors.ink50,
  },
  shade: {padding: 8, borderRadius: 16, backgroundColor: 'rgba(0, 0, 0, 0.55)'},
  pill: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12},
  unlock: {...Typography['12m'], color: Colors.white500},
  mark: {position: 'absolute', top: 6, right: 6},
  name: {...Typography['14m'], color: Colors.ink900},
});
