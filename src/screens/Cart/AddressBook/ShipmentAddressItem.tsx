/*
 * Shows one saved address as a row that can be tapped to choose it, has a button to edit it, and
 * slides aside to reveal a delete button. The row changes no data: each action is handed to the
 * parent's callbacks. A ref shared by the swipe handlers and the press handlers holds back
 * choosing and editing while the row is swiped.
 */
import {Image} from 'expo-image';
import {useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import type {ShipmentAddress} from '@/api/cart/records';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {addressLine} from '../frame/addressLine';
import {Recipient} from '../frame/Recipient';

type ShipmentAddressItemProps = {
  data: ShipmentAddress;
  onPressSelect: () => void;
  onPressEdit: () => void;
  onPressDelete: () => void;
};

/**
 * Shared by the button's width and the label's starting offset, so the label begins exactly one
 * button width to the right.
 */
const DELETE_WIDTH = 64;

/** An entry of the address book. A swipe to the left uncovers its deletion. */
export function ShipmentAddressItem({
  data,
  onPressSelect,
  onPressEdit,
  onPressDelete,
}: ShipmentAddressItemProps) {
  // Gives the delete handler a way to close the row from code.
  const swipe = useRef<SwipeableMethods>(null);
  // A mouse that lets go of the row at the end of a swipe also clicks it.
  const isSwiped = useRef(false);
  // The ref is read at the moment of the press, so a swipe takes effect without a render. While it
  // is true, the press ends here and onPressSelect isn't called.
  const select = usePressDebounce(() => isSwiped.current || onPressSelect());
  // The row closes before the parent is told. If the deletion is then refused, the entry stays in
  // the list as a closed row.
  const remove = usePressDebounce(() => {
    swipe.current?.close();
    onPressDelete();
  });

  // With a friction of 2 the row moves half as far as the finger, and overshootRight={false} stops
  // it at the width of the delete button.
  return (
    <Swipeable
      ref={swipe}
      friction={2}
      rightThreshold={40}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => {
        // Set when the drag starts, not when the row has opened, so a click that comes right at
        // the release already finds it true.
        isSwiped.current = true;
      }}
      onSwipeableClose={() => {
        // Once the row has closed, taps choose and edit again.
        isSwiped.current = false;
      }}
      renderRightActions={progress => (
        <DeleteButton name={data.name} progress={progress} onPress={() => remove()} />
      )}
    >
      <View style={styles.entry}>
        <Touchable activeOpacity={1} onPress={() => select()} style={styles.body}>
          <Image source={require('@assets/imgs/cart/location.webp')} style={styles.pin} />
          <View style={styles.texts}>
            <Recipient name={data.name} phone={data.phone} />
            <Text style={styles.address}>{addressLine(data)}</Text>
          </View>
        </Touchable>
        <Button
          label="Sửa"
          aria-label={`Sửa địa chỉ của ${data.name ?? ''}`}
          labelStyle={styles.edit}
          onPress={() => isSwiped.current || onPressEdit()}
          style={styles.editButton}
        />
      </View>
    </Swipeable>
  );
}

type DeleteButtonProps = {name?: string | null; progress: SharedValue<number>; onPress: () => void};

function DeleteButton({name, progress, onPress}: DeleteButtonProps) {
  // Moves the label in along with the swipe: a progress of 0 puts it 64 to the right, 0.5 puts it
  // 32 to the right, and 1 leaves it in place. The shared value drives this without rendering the
  // row again.
  const slidingIn = useAnimatedStyle(() => ({
    transform: [{translateX: (1 - progress.value) * DELETE_WIDTH}],
  }));
  return (
    <Touchable aria-label={`Xoá địa chỉ của ${name ?? ''}`} onPress={onPress} style={styles.delete}>
      <Animated.Text style={[styles.deleteLabel, slidingIn]}>Xoá</Animated.Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  entry: {flexDirection: 'row', backgroundColor: Colors.white500},
  body: {flex: 1, flexDirection: 'row', gap: 8, paddingVertical: 14, paddingLeft: 12},
  pin: {width: 20, height: 20},
  texts: {flex: 1, gap: 4},
  address: {...Typography['14r'], color: Colors.ink400},
  editButton: {height: 49, paddingHorizontal: 16},
  edit: {...Typography['14m'], color: Colors.primaryA500},
  delete: {
    width: DELETE_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ff6699',
  },
  deleteLabel: {...Typography['14m'], color: Colors.white500},
});
