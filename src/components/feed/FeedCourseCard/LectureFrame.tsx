import {type ReactNode, useEffect, useRef} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {LoadingIndicator, type LoadingIndicatorHandle} from '@/components/LoadingIndicator';
import {Colors} from '@/theme';
import {ItemSeparator} from '../ItemSeparator';

type LectureFrameProps = {isLoading: boolean; onPress: () => void; children: ReactNode};

/** A block that is pressed as a whole and covered while it loads, with the feed's separator below. */
export function LectureFrame({isLoading, onPress, children}: LectureFrameProps) {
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
        style={styles.block}
      >
        {children}
        <LoadingIndicator ref={cover} style={styles.cover} />
      </Pressable>
      <ItemSeparator />
    </>
  );
}

const styles = StyleSheet.create({
  block: {minHeight: 300, backgroundColor: Colors.white500},
  cover: {backgroundColor: Colors.white500},
});
