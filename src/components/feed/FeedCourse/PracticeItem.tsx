/*
 * Draws a practice as a tile, half a row wide, with a picture, a tick box and a name, and decides
 * what a tap leads to. The tap is first passed to the parent and then routed by practice type: to
 * a game, to an exercise, to the general practice page, or to a message asking the user to
 * register. The tile keeps no state of its own; whether it is ticked comes from the parent.
 */
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {RecommendedPractice} from '@/api/practice/records';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {showToast} from '@/navigation';
import {directToCourseExercise} from '@/navigation/routing';
import {Colors, Typography} from '@/theme';
import {openGame, openPractice} from './openPractice';
import {ownsNothing} from './reports';

type PracticeItemProps = {
  data: RecommendedPractice;
  courseStatus?: number | null;
  courseId: number;
  isCompleted: boolean;
  /** Hears of every tap, also when the practice is then refused. */
  onPressItem: (practiceId: number) => void;
};

/** One practice of the checklist, ticked when it is done. */
export function PracticeItem({
  data,
  courseStatus,
  courseId,
  isCompleted,
  onPressItem,
}: PracticeItemProps) {
  const {width} = useWindowDimensions();
  // These defaults replace undefined only; a null would come through unchanged.
  const {practiceId, name = '', image, type, trial, exerciseId = 0, exerciseType = 0} = data;

  const press = usePressDebounce(() => {
    onPressItem(practiceId);
    const target = {practiceId, courseStatus, courseId};
    // The order of the branches matters. Types other than game and exercise open at once, with no
    // check of ownership here. A game or exercise is refused only when trial is exactly 0 and
    // ownsNothing accepts the status, so a game with trial 0 still opens for a status that it
    // rejects. That check has to stay before the two branches that open something.
    if (type !== PRACTICE_TYPE.game && type !== PRACTICE_TYPE.exercise) openPractice(target);
    else if (trial === 0 && ownsNothing(courseStatus)) {
      showToast({message: 'Đăng ký khoá học ngay để mở khoá bài học này!'});
    } else if (type === PRACTICE_TYPE.game) openGame(target);
    else directToCourseExercise(exerciseId, exerciseType, target);
  });

  // The 36 stands for three spaces of 12: the left margin of either tile and the rest at the right
  // edge. A window 390 wide gives tiles of 177, and 2 * (177 + 12) = 378 leaves the last 12. The
  // picture's height keeps it at 16 to 9, here about 99.6.
  const tileWidth = (width - 36) / 2;
  return (
    <Touchable
      aria-label={isCompleted ? `${name}, đã hoàn thành` : name}
      onPress={() => press()}
      style={[styles.tile, {width: tileWidth}]}
    >
      <Image source={image} style={[styles.picture, {height: (tileWidth * 9) / 16}]} />
      <View style={[styles.box, isCompleted && styles.ticked]}>
        {isCompleted && (
          <Image source={require('@assets/icons/ic_checked.webp')} style={styles.tick} />
        )}
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * The upper corners of the picture have a radius of 7, the tile's 8 less its border of 1. The
 * name's minimum height reserves room, so that a short name does not shrink its tile below that.
 */
const styles = StyleSheet.create({
  tile: {
    marginLeft: 12,
    marginVertical: 12,
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    ...Colors.shadow_3,
  },
  picture: {
    width: '100%',
    borderTopLeftRadius: 7,
    borderTopRightRadius: 7,
    backgroundColor: Colors.ink50,
  },
  box: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 20,
    height: 20,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.ink400,
    backgroundColor: Colors.white500,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: {borderColor: Colors.primaryB300, backgroundColor: Colors.primaryB300},
  tick: {width: 14, height: 14},
  name: {...Typography['12m'], color: Colors.ink900, minHeight: 32, margin: 8},
});
