// What stands above and below the lines of a dialogue.
import {StyleSheet, Text, View} from 'react-native';
import {ProgressTrack} from '@/components/course/coursePractice/ProgressTrack';
import {ActionButton} from '@/components/elements/ActionButton';
import {Colors, Typography, theme} from '@/theme';

export const DialogueProgress = ({percent}: {percent: number}) => (
  <ProgressTrack
    ratio={percent / 100}
    colors={['#7DD9FF', theme.PRIMARY_COLOR]}
    label="Tiến độ"
    style={styles.track}
  />
);

/** The prompt of the line that the learner is to speak. */
export const QuestionJoinWords = ({askProblem}: {askProblem?: string | null}) => (
  <View style={styles.question}>
    <Text style={styles.task}>Hoàn thiện và ghi âm câu trả lời:</Text>
    <View style={styles.box}>
      <Text style={styles.prompt}>{askProblem}</Text>
    </View>
  </View>
);

export const ListeningAgain = ({onPressEnd}: {onPressEnd: () => void}) => (
  <View style={styles.end}>
    <ActionButton
      title="KẾT THÚC"
      onPress={onPressEnd}
      enabledColor={theme.PRIMARY_COLOR}
      style={styles.endButton}
      textStyle={Typography['14b']}
    />
  </View>
);

const styles = StyleSheet.create({
  track: {height: 8, marginHorizontal: 16, marginBottom: 8},
  question: {paddingTop: 12, paddingHorizontal: 16, gap: 8},
  task: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR},
  box: {padding: 16, borderRadius: 12, backgroundColor: theme.BORDER_COLOR},
  prompt: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  end: {padding: 16},
  endButton: {marginTop: 0},
});
