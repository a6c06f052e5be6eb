/*
 * Shows a row with a camera, a grey field and a send icon that together form one button. The outer
 * component wraps the press in a debounce and passes it to a memoised bar, which holds the whole
 * drawing. The bar is skipped on a redraw only while the wrapped press and the container styles
 * keep their identity, so a style object built on each render defeats the memo.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {PressableScale} from '@/components/elements';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {scale} from '@/utils/scaling';

type CardFooterProps = {onPress?: () => void; containerStyles?: StyleProp<ViewStyle>};

/** Looks like a comment field; a tap anywhere on it opens the real one. */
export function CardFooter({onPress, containerStyles}: CardFooterProps) {
  // The hook has to stay out here: inside the bar, the memo would compare the caller's own
  // onPress, which may be a new function on each render.
  const press = usePressDebounce(onPress);
  return <FooterBar onPress={press} containerStyles={containerStyles} />;
}

/** The same under every post: a card that gets another one to show doesn't draw it again. */
const FooterBar = memo(function FooterBar({onPress, containerStyles}: CardFooterProps) {
  // The icons have no press of their own, so tapping the camera or the send icon does the same as
  // tapping the text.
  return (
    <PressableScale
      aria-label="Viết bình luận"
      onPress={() => onPress?.()}
      style={[styles.row, containerStyles]}
    >
      <Icon source={IconAssets.camera} width={25} height={25} fill={Colors.ink400} />
      <View style={styles.field}>
        <Text style={styles.text}>Viết bình luận</Text>
      </View>
      <Icon source={IconAssets.send} width={25} height={25} fill={Colors.ink400} />
    </PressableScale>
  );
});

/**
 * The scaled font size comes after the spread, so it replaces the one from the typography.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8},
  field: {
    flex: 1,
    marginHorizontal: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: Colors.ink50,
  },
  text: {...Typography['14r'], fontSize: scale(14), color: Colors.ink400},
});
