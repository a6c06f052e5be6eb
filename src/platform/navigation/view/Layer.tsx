// The layer in which a phone shows a screen, a stack or a modal; `LayerProps` says what it does.
import {useEffectEvent, useImperativeHandle, useLayoutEffect, useRef} from 'react';
import {
  AccessibilityInfo,
  Animated,
  Easing,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import {Screen, ScreenContainer} from 'react-native-screens';
import type {Presence} from '../state/presence';
import {useIsSecondTap} from './doubleTap';
import type {LayerProps} from './motion';
import {noteTouch} from './showFocusedField';

/** Native code takes a layer with state 0 out of the window and keeps its views. */
const ACTIVITY: Record<Presence, 0 | 1 | 2> = {hidden: 0, behind: 1, active: 2};

let wantsNoMotion = false;
AccessibilityInfo.isReduceMotionEnabled().then(isOn => {
  wantsNoMotion = isOn;
});
AccessibilityInfo.addEventListener('reduceMotionChanged', isOn => {
  wantsNoMotion = isOn;
});

export function Layer({presence, effect, motion, onMoved, handle, children}: LayerProps) {
  const {width} = useWindowDimensions();
  const isSecondTap = useIsSecondTap(presence);
  const inPlace = effect === 'fade' ? 1 : 0;
  const position = useRef(new Animated.Value(motion?.from ?? inPlace)).current;
  const arrive = useEffectEvent(onMoved);
  useImperativeHandle(handle, () => ({drag: to => position.setValue(to)}));

  useLayoutEffect(() => {
    if (!motion) return position.setValue(inPlace);
    const animation = Animated.timing(position, {
      toValue: motion.to,
      duration: wantsNoMotion ? 0 : motion.duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    animation.start(({finished}) => finished && arrive());
    return () => animation.stop();
  }, [motion, position, inPlace]);

  const place: Animated.WithAnimatedObject<ViewStyle> =
    effect === 'fade'
      ? {opacity: position}
      : {
          transform: [
            {translateX: position.interpolate({inputRange: [0, 1], outputRange: [0, width]})},
          ],
        };
  const isActive = presence === 'active';
  return (
    <Screen
      activityState={motion && !isActive ? 1 : ACTIVITY[presence]}
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
      accessibilityElementsHidden={!isActive}
      importantForAccessibility={isActive ? 'auto' : 'no-hide-descendants'}
    >
      <Animated.View
        // A finger on a layer that is leaving must not reach the one below, as it would with "none".
        pointerEvents={isActive ? 'auto' : 'box-only'}
        onStartShouldSetResponderCapture={({nativeEvent: {timestamp, pageX, pageY}}) =>
          isSecondTap({time: timestamp, x: pageX, y: pageY})
        }
        onTouchStart={noteTouch}
        style={[styles.fill, place]}
      >
        {children}
      </Animated.View>
    </Screen>
  );
}

/** Siblings that are layers stand together in one group. */
export function LayerGroup({children}: {children: React.ReactNode}) {
  return <ScreenContainer style={styles.group}>{children}</ScreenContainer>;
}

const styles = StyleSheet.create({
  // The shadow is seen only while the layer is beside its place.
  fill: {flex: 1, boxShadow: '0 0 24px rgba(23, 43, 77, 0.16)'},
  group: {flex: 1},
});
