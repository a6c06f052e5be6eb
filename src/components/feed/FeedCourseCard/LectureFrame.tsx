import {type ReactNode, useEffect, useRef} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {
  LoadingIndicator,
  type LoadingIndicatorHandle,
} from '@/components/elements/LoadingIndicator';
import {Colors} from '@/theme';
import {ItemSeparator} from '../ItemSeparator';

type LectureFrameProps = {
  isLoading: boolean;
  /** The room that is kept for what is still to come. */
  room?: number;
  onPress: () => void;
  children: ReactNode;
};

/** A block that is pressed as a whole and covered while it loads, with the feed's separator below. */
export function LectureFrame({isLoading, room, onPress, children}: LectureFrameProps) {
  const cover = useRef<LoadingIndicatorHandle>(null);
  useEffect(() => {
    if (isLoading) cover.current?.show();
    else cover.current?.dismiss();
  }, [isLoading]);
  return (
    <>
      {/* Screen readers and the keyboard have the picture in it to press. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={isLoading}
        onPress={() => onPress()}
        style={[styles.block, room !== undefined && {minHeight: room}]}
      >
        {children}
        <LoadingIndicator ref={cover} style={styles.cover} bodyStyle={styles.sign} />
      </Pressable>
      <ItemSeparator />
    </>
  );
}

const SMALLEST = 300;

const styles = StyleSheet.create({
  block: {minHeight: SMALLEST, backgroundColor: Colors.white500},
  cover: {backgroundColor: Colors.white500},
  // In view however long the block is.
  sign: {maxHeight: SMALLEST},
});
