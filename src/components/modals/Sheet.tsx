/*
 * Puts a handle and a white panel around the children and leaves dragging, the back key and
 * closing to CloseOnDragModal. Both are part of its scrolled content, so they are measured
 * together and move as one.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {CloseOnDragModal} from '@/components/modals/CloseOnDragModal';
import {Colors} from '@/theme';

type SheetProps = {
  /** Closes the screen that shows the sheet. */
  dismissModal: () => void;
  children: ReactNode;
};

/** A white bottom sheet with a bar to drag it down by. */
export function Sheet({dismissModal, children}: SheetProps) {
  // Added inside the panel, so the white reaches the screen's edge: an inset of 34 gives 50 of
  // padding.
  const {bottom} = useSafeAreaInsets();
  return (
    <CloseOnDragModal dismissModal={dismissModal}>
      <View style={styles.handle} />
      <View style={[styles.panel, {paddingBottom: bottom + 16}]}>{children}</View>
    </CloseOnDragModal>
  );
}

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: 64,
    height: 5,
    marginBottom: 8,
    borderRadius: 3,
    backgroundColor: Colors.white500,
  },
  panel: {
    paddingTop: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white500,
  },
});
