import {type ReactElement, useEffect, useRef, useState} from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {Navigation} from '@/navigation/Navigation';
import {Typography} from '@/theme';

export const DURATION = {LENGTH_SHORT: 2000};

export type ToastOptions = {
  message: string | ReactElement;
  position?: 'top' | 'center' | 'bottom';
  /** Distance from the top or the bottom of what the keyboard leaves of the window. */
  positionValue?: number;
  fadeInDuration?: number;
  fadeOutDuration?: number;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The upper edge of the text box. */
function topOf(position: string, distance: number, height: number) {
  if (position === 'top') return distance;
  if (position === 'center') return height / 2;
  if (position === 'bottom') return height - distance;
  return 0;
}

/** The newest toast of each place. An older one would shine through it, so it gives way. */
const newest = new Map<number, SharedValue<number>>();
const GIVING_WAY = {duration: 100};

function useWayFor(top: number, shown: SharedValue<number>) {
  useEffect(() => {
    const older = newest.get(top);
    if (older) older.value = withTiming(0, GIVING_WAY);
    newest.set(top, shown);
    return () => {
      if (newest.get(top) === shown) newest.delete(top);
    };
  }, [top, shown]);
}

/** A phone draws the keyboard over the application. */
function useRoomAboveKeyboard() {
  const {height} = useWindowDimensions();
  const [keyboard, setKeyboard] = useState(() =>
    Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined,
  );
  useEffect(() => {
    const opening = Keyboard.addListener('keyboardDidShow', ({endCoordinates}) =>
      setKeyboard(endCoordinates.screenY),
    );
    const closing = Keyboard.addListener('keyboardDidHide', () => setKeyboard(undefined));
    return () => {
      opening.remove();
      closing.remove();
    };
  }, []);
  return keyboard ?? height;
}

const close = (componentId: string) => Navigation.dismissOverlay(componentId).catch(() => {});

/** A short text over everything else, which closes itself. */
export function Toast({
  componentId,
  message,
  position = 'bottom',
  positionValue = 120,
  fadeInDuration = 500,
  fadeOutDuration = 500,
  opacity = 0.8,
  style,
  textStyle,
}: ToastOptions & {componentId: string}) {
  const height = useRoomAboveKeyboard();
  const shown = useSharedValue(opacity);
  const fading = useAnimatedStyle(() => ({opacity: shown.value}));
  const top = topOf(position, positionValue, height);
  useWayFor(top, shown);

  // The box stands at its full opacity from the first frame, through the opening too.
  const times = useRef({display: fadeInDuration + DURATION.LENGTH_SHORT, fade: fadeOutDuration});
  useEffect(() => {
    const {display, fade} = times.current;
    let timer = setTimeout(() => {
      shown.value = withTiming(0, {duration: fade});
      timer = setTimeout(() => close(componentId), fade);
    }, display);
    return () => clearTimeout(timer);
  }, [componentId, shown]);

  return (
    <View style={[styles.place, {top}]}>
      <Animated.View role="status" aria-live="polite" style={[styles.box, style, fading]}>
        {typeof message === 'string' ? (
          <Text style={[styles.text, textStyle]}>{message}</Text>
        ) : (
          message
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: 16,
    elevation: 999,
    zIndex: 999,
    pointerEvents: 'none',
  },
  box: {backgroundColor: 'black', borderRadius: 4},
  text: {
    ...Typography['14r'],
    color: 'white',
    textAlign: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
});
