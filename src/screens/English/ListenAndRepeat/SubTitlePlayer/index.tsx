// The video of a listening practice, with the screen's back and complete buttons among its controls.
import {Pressable, StyleSheet, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useBackKey} from '@/components/hooks/useBackKey';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Video} from '@/platform/video';
import {Colors, Typography, theme} from '@/theme';
import {PlayerButton} from './PlayerButton';
import {Progress} from './Progress';
import type {SubTitlePlayerProps} from './types';
import {usePlayback} from './usePlayback';

export const VIDEO_RATIO = 16 / 9;

export function SubTitlePlayer(props: SubTitlePlayerProps) {
  const {source, rate, breakPoints, onPressBack, onPressSubmit} = props;
  const playback = usePlayback(props);
  const {status, isPaused, showsControls} = playback;
  const toggleControls = usePressDebounce(playback.toggleControls);
  useBackKey(onPressBack);

  function renderControl() {
    if (status === 'loading') return <ProgressBar color={Colors.white500} style={styles.spinner} />;
    if (status === 'finished') return <PlayerButton icon="reload" onPress={playback.replay} />;
    if (isPaused) return <PlayerButton icon="play" onPress={playback.play} />;
    return <PlayerButton icon="pause" onPress={playback.pause} />;
  }

  return (
    <View style={styles.player}>
      <View style={styles.box}>
        {source ? (
          <>
            <Video
              ref={playback.video}
              uri={source}
              paused={isPaused}
              rate={rate}
              progressInterval={0.2}
              allowsExternalPlayback
              style={StyleSheet.absoluteFill}
              {...playback.reports}
            />
            <Pressable
              role="button"
              aria-label={showsControls ? 'Ẩn nút điều khiển' : 'Hiện nút điều khiển'}
              onPress={() => toggleControls()}
              style={StyleSheet.absoluteFill}
            />
          </>
        ) : null}
        {(showsControls || !source) && (
          <View style={styles.veil}>
            {source ? renderControl() : null}
            <View style={styles.bar}>
              <Button
                icon="ic-chevron-left"
                iconColor={Colors.white500}
                aria-label="Quay lại"
                onPress={onPressBack}
                style={styles.back}
              />
              <Button
                label="Hoàn thành"
                labelStyle={styles.submitText}
                onPress={onPressSubmit}
                style={styles.submit}
              />
            </View>
          </View>
        )}
      </View>
      <Progress
        time={playback.animatedTime}
        duration={playback.duration}
        breakPoints={breakPoints}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  player: {overflow: 'hidden'},
  box: {width: '100%', aspectRatio: VIDEO_RATIO, backgroundColor: Colors.black},
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT,
    pointerEvents: 'box-none',
  },
  spinner: {width: 56, height: 56},
  bar: {
    position: 'absolute',
    top: 0,
    left: 4,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  back: {width: 48, height: 48},
  submit: {
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: theme.PRIMARY_COLOR,
  },
  submitText: {...Typography['14b'], color: Colors.white500},
});
