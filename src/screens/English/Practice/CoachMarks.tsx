// The guide that lies over a practice at its first opening: a step of the practice's own, then the
// record button, then the way out. A tap anywhere leads to the next step.
import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Button} from '@/components/elements/Button';
import {Colors} from '@/theme';
import {Hint} from './Hint';
import {Recording} from './Recording';

type CoachMarksProps = {
  /** `onDone` is for the learner who has done what the step asks. */
  renderFirstStep: (onDone: () => void) => ReactNode;
  /** The owner takes the guide away. */
  onEnd: () => void;
};

export function CoachMarks({renderFirstStep, onEnd}: CoachMarksProps) {
  const {top, bottom} = useSafeAreaInsets();
  const [turn, setTurn] = useState(1);
  const [recording, setRecording] = useState(false);
  const next = () => (turn < 3 ? setTurn(turn + 1) : onEnd());

  return (
    <View role="dialog" aria-modal aria-label="Hướng dẫn" style={styles.layer}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={next}
        style={[styles.steps, {paddingTop: top, paddingBottom: bottom}]}
      >
        {turn === 1 && renderFirstStep(() => setTurn(current => Math.max(current, 2)))}
        {turn === 2 && (
          <View style={styles.record}>
            <Hint text={'Bấm lần 1 để thu âm\nBấm lần 2 để gửi đáp án'} pointsTo="bottom" />
            <Recording
              recording={recording}
              handlePress={recording ? next : () => setRecording(true)}
            />
          </View>
        )}
        {turn === 3 && (
          <View style={styles.leave}>
            <Button
              icon="ic-chevron-left"
              aria-label="Đã hiểu"
              onPress={next}
              style={styles.back}
            />
            <Hint text={'Bấm để nộp bài\nhoặc thoát'} pointsTo="topLeft" />
          </View>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: 'rgba(0, 0, 0, 0.7)'},
  steps: {flex: 1},
  record: {marginTop: 'auto', marginBottom: 16, alignItems: 'center', gap: 16},
  leave: {marginTop: 2, marginLeft: 6, alignItems: 'flex-start', gap: 16},
  back: {width: 44, height: 44, borderRadius: 22, backgroundColor: Colors.white500},
});
