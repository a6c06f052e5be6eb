/*
 * Lays an optional promotion mark over the foot of a product picture, inside a box sized by the
 * caller.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Picture} from '@/components/images/Picture';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';

type ImageWithBadgeProps = {
  imgUrl?: string | null;
  /** The mark of a promotion, laid across the foot of the picture. */
  imgFlashSale?: string | null;
  /** Gives the size. */
  style?: StyleProp<ViewStyle>;
};

export const ImageWithBadge = memo(function ImageWithBadge({
  imgUrl,
  imgFlashSale,
  style,
}: ImageWithBadgeProps) {
  // Without a valid picture link the whole box goes, its size and the mark included, so the
  // content below moves up. A bad mark link drops only the mark.
  if (!isLink(imgUrl)) return null;
  return (
    <View style={style}>
      <Picture source={{uri: imgUrl}} contentFit="contain" style={styles.picture} />
      {isLink(imgFlashSale) && <Picture source={{uri: imgFlashSale}} style={styles.mark} />}
    </View>
  );
});

const styles = StyleSheet.create({
  picture: {width: '100%', height: '100%'},
  mark: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: scale(28),
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
});
