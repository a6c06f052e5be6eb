import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {BottomInset} from '@/components/elements/BottomInset';
import {Button} from '@/components/elements/Button';
import {closeModal} from '@/components/modals/closeModal';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography, theme} from '@/theme';

const SLIDE = {duration: 250};
const START_BELOW = 109;
const OUT_OF_SIGHT = 19;

/** A sheet of options. A drag down the dark layer beside it pulls it away. */
export function Picker({
  componentId,
  listOptions = [],
  image,
  onModalSelected,
}: ScreenProps<typeof Screens.Picker>) {
  const offset = useSharedValue(START_BELOW);
  const height = useSharedValue(0);
  const sliding = useAnimatedStyle(() => ({transform: [{translateY: offset.value}]}));
  useEffect(() => {
    offset.value = withTiming(0, SLIDE);
  }, [offset]);

  const close = () => void closeModal(componentId);
  // Given to the gesture by name, `close` would become code of the animation's thread.
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onStart(() => close());
  const drag = Gesture.Pan()
    .onUpdate(({translationY}) => {
      if (translationY >= 0 && translationY <= height.value) offset.value = translationY;
    })
    .onEnd(({translationY}) => {
      offset.value =
        Math.floor(translationY) >= height.value / 3
          ? withTiming(height.value + OUT_OF_SIGHT, SLIDE, () => scheduleOnRN(close))
          : withTiming(0, SLIDE);
    });

  return (
    <View style={styles.screen}>
      <GestureDetector gesture={Gesture.Exclusive(drag, tap)}>
        <View style={styles.layer} />
      </GestureDetector>
      <Animated.View
        onLayout={({nativeEvent}) => {
          height.value = Math.floor(nativeEvent.layout.height);
        }}
        style={[styles.sheet, sliding]}
      >
        <View style={styles.group}>
          {listOptions.map(({key, name, color = Colors.ink900}) => (
            <Button
              key={key}
              label={name}
              hitSlop={{}}
              labelStyle={[Typography['16b'], {color}]}
              onPress={() => closeModal(componentId, () => onModalSelected?.(key, image))}
              style={styles.row}
            />
          ))}
        </View>
        <Button
          label="Hủy"
          hitSlop={{}}
          labelStyle={Typography['16b']}
          onPress={close}
          style={[styles.group, styles.row]}
        />
        <BottomInset />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end', overflow: 'hidden'},
  layer: {...StyleSheet.absoluteFill, backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT},
  sheet: {gap: 10, margin: 10},
  group: {gap: 1, overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.black200},
  row: {height: 50, backgroundColor: Colors.white500},
});
