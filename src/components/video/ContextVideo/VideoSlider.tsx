// The control bar of a video: a seek bar over a row of buttons.
import {StyleSheet, Text, View} from 'react-native';
import {PressableScale} from '@/components/elements/PressableScale';
import {useLastCall} from '@/components/hooks/useLastCall';
import {PRESS_WINDOW, usePressDebounce} from '@/components/hooks/usePressDebounce';
import {SeekBar} from '@/components/video/SeekBar';
import {Colors, Constants, Typography} from '@/theme';
import {convertLabelTimePlayer} from '@/utils/timing';
import {ControlIcon, type ControlIconName} from './ControlIcon';

/**
 * The owner keeps the position and the paused state. The bar only shows them and reports what the
 * user does.
 */
export type VideoSliderProps = {
  /** Seconds, like the current time. */
  duration: number;
  currentTime: number;
  paused: boolean;
  /** Chooses the icon of the full-screen button, which shows only with its handler. */
  fullscreen?: boolean;
  /**
   * Without it a narrow margin stands at the end of the row.
   */
  handleFullscreen?: () => void;
  /** Each new value, in seconds. */
  onSlideCapture: (seconds: number) => void;
  /**
   * Called when a slide starts, before the values it brings; `onSlideComplete` follows at its end.
   */
  onSlideStart?: () => void;
  onSlideComplete?: () => void;
  onPressBackward?: () => void;
  onPressForward?: () => void;
  /**
   * One handler for both faces of the button, play and pause.
   */
  onPressPause?: () => void;
  /**
   * While this is false, an empty view keeps some room at the button's place.
   */
  showSkipBackward?: boolean;
  showSkipForward?: boolean;
};

/**
 * Made once outside the component, so every render passes the same objects to the seek bar.
 */
const COLORS = {played: Colors.primaryA500, remaining: '#FFFFFF'};
const REACH = {top: 14, bottom: 6};

/**
 * The time label shows `currentTime`, so it follows a slide only if the owner puts the seconds
 * from `onSlideCapture` back into that prop. The bar moves in steps of one second.
 */
export function VideoSlider({
  duration,
  currentTime,
  paused,
  fullscreen = false,
  handleFullscreen,
  onSlideCapture,
  onSlideStart,
  onSlideComplete,
  onPressBackward,
  onPressForward,
  onPressPause,
  showSkipBackward = false,
  showSkipForward = false,
}: VideoSliderProps) {
  // All four handlers are wrapped here, even those whose button is not drawn, because hooks must
  // run in the same order on every render.
  const pressPause = usePressDebounce(onPressPause);
  const pressBackward = useLastCall(onPressBackward, PRESS_WINDOW);
  const pressForward = useLastCall(onPressForward, PRESS_WINDOW);
  const pressFullscreen = useLastCall(handleFullscreen, PRESS_WINDOW);

  return (
    <View>
      <SeekBar
        value={currentTime}
        maximum={duration}
        step={1}
        height={10}
        describe={convertLabelTimePlayer}
        colors={COLORS}
        reach={REACH}
        onStart={onSlideStart}
        onChange={onSlideCapture}
        onEnd={onSlideComplete}
        style={styles.slider}
      />
      <View style={styles.row}>
        {showSkipBackward ? (
          <ControlButton icon="skipBackward" label="Tua lại" onPress={pressBackward} />
        ) : (
          <View style={styles.blank} />
        )}
        <ControlButton
          icon={paused ? 'play' : 'pause'}
          label={paused ? 'Phát' : 'Tạm dừng'}
          onPress={pressPause}
        />
        {showSkipForward ? (
          <ControlButton icon="skipForward" label="Tua tới" onPress={pressForward} />
        ) : (
          <View style={styles.blank} />
        )}
        <View style={styles.space} />
        <Text style={styles.time}>
          {convertLabelTimePlayer(currentTime)}/{convertLabelTimePlayer(duration)}
        </Text>
        {handleFullscreen ? (
          <ControlButton
            icon={fullscreen ? 'exitFullscreen' : 'enterFullscreen'}
            label={fullscreen ? 'Thoát toàn màn hình' : 'Toàn màn hình'}
            hitSlop={10}
            onPress={pressFullscreen}
          />
        ) : (
          <View style={styles.end} />
        )}
      </View>
    </View>
  );
}

type ControlButtonProps = {
  icon: ControlIconName;
  label: string;
  /**
   * Widens the touch area on each side: 10 makes a button of 48 react over 68.
   */
  hitSlop?: number;
  onPress: () => void;
};

/**
 * Also used for the centre button of the controls. The button has only an icon, so its label is
 * the one name that a screen reader or a test can find. The handler is called without arguments,
 * which keeps the press event from reaching it as a parameter.
 */
export const ControlButton = ({icon, label, hitSlop, onPress}: ControlButtonProps) => (
  <PressableScale
    aria-label={label}
    hitSlop={hitSlop}
    onPress={() => onPress()}
    style={styles.button}
  >
    <ControlIcon name={icon} />
  </PressableScale>
);

/**
 * The seek bar stays at least 16 from the edges, and further in where `backZone` is larger: 24
 * there gives a margin of 24.
 */
const styles = StyleSheet.create({
  slider: {marginHorizontal: Math.max(16, Constants.backZone)},
  row: {height: 48, flexDirection: 'row', alignItems: 'center'},
  blank: {width: 24, height: 24},
  end: {width: 16},
  space: {flex: 1},
  time: {...Typography['16r'], color: '#FFFFFF'},
  button: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
});
