import {Pressable, StyleSheet, Text, View} from 'react-native';
import type {TrialExercise} from '@/api/survey/records';
import {Picture} from '@/components/images/Picture';
import {closeModal} from '@/components/modals/closeModal';
import {EXERCISE} from '@/config/constants/practices';
import {pushModal, type ScreenProps} from '@/navigation';
import {openBare, openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Pulse} from '../Pulse';
import {TrialCard} from '../TrialCard';
import {BACKDROP} from './SurveyDialog';

function openExercise({id, type, title}: TrialExercise) {
  switch (type) {
    case EXERCISE.SurveyQuestion:
    case EXERCISE.SurveyExercises:
      return openBare(Screens.CheckingExerciseV2, {exerciseId: id});
    case EXERCISE.SurveyGame:
      return openTitled(Screens.SurveyGame, title ?? '', {exerciseId: id, type});
    case EXERCISE.SurveyLinkZalo:
      return pushModal(Screens.ModalSurveyLinkZalo, {id, type});
  }
}

/** Points at the first trial exercise, and opens it. */
export function ModalTooltipSurvey({
  componentId,
  exercisesInfo,
}: ScreenProps<typeof Screens.ModalTooltipSurvey>) {
  return (
    <View style={styles.screen}>
      <Pressable
        role="button"
        aria-label="Đóng"
        onPress={() => closeModal(componentId)}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.decoration}>
        <Picture
          source={require('@assets/imgs/survey/img_tooltip_content.webp')}
          style={styles.bubble}
        />
        <Text style={styles.hint}>Mẹ bấm vào bài học dưới đây để bắt đầu cùng Piko nhé!</Text>
      </View>
      <TrialCard
        exercise={exercisesInfo}
        isLarge
        onPress={() =>
          closeModal(componentId, exercisesInfo && (() => openExercise(exercisesInfo)))
        }
      />
      <View style={styles.decoration}>
        <Pulse>
          <Picture source={require('@assets/imgs/survey/img_hand.webp')} style={styles.hand} />
        </Pulse>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: BACKDROP,
  },
  decoration: {pointerEvents: 'none'},
  bubble: {width: 320, height: 120},
  hint: {
    ...Typography['16b'],
    position: 'absolute',
    top: 16,
    left: 104,
    right: 16,
    color: Colors.ink900,
  },
  hand: {width: 80, height: 94},
});
