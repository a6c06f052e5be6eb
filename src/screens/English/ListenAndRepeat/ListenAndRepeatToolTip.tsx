import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {firstOpenListenAndRepeat} from '@/store/english/actions';
import {CoachMarks} from '../Practice/CoachMarks';
import {Hint} from '../Practice/Hint';
import {VIDEO_RATIO} from './SubTitlePlayer';
import {PlayerButton} from './SubTitlePlayer/PlayerButton';

/** The coach marks of speaking along. They begin with the play button. */
export function ListenAndRepeatToolTip() {
  const dispatch = useDispatch();
  return (
    <CoachMarks
      onEnd={() => dispatch(firstOpenListenAndRepeat())}
      renderFirstStep={onDone => (
        <View style={styles.video}>
          <PlayerButton icon="play" onPress={onDone} />
          <Hint text="Bấm để play video" pointsTo="top" style={styles.hint} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  video: {width: '100%', aspectRatio: VIDEO_RATIO, alignItems: 'center', justifyContent: 'center'},
  hint: {position: 'absolute', top: '50%', marginTop: 44},
});
