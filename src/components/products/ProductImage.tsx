/*
 * Draws a product's picture and, while a promotion runs, lays a frame, a band, a discount ribbon,
 * the promotion's name and the time left over it. The result of `timeLeftUntil` switches all of
 * these together: undefined hides them. Their measures come mostly from `getProductImageStyle`,
 * which is asked for the card's size. The watermark doesn't depend on the promotion and is drawn
 * last, above the rest.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {BestPrice} from '@/api/shop/records';
import {Picture} from '@/components/images/Picture';
import {useToday} from '@/session/today';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {twoDigits} from '@/utils/timing';
import {isLink} from '@/utils/validators';
import {getProductImageStyle} from './cardSizes';
import {Ribbon} from './Ribbon';

type ProductImageProps = {
  /** The size of the card. */
  size: number;
  url: string;
  /** In percent. */
  discount: number;
  promotion?: BestPrice | null;
  waterMark?: string;
  style?: StyleProp<ViewStyle>;
};

/** The time until a promotion ends, in its largest whole unit; nothing once it has ended. */
export function timeLeftUntil(endTime: number, now = Date.now()) {
  // `endTime` is in seconds and `now` in milliseconds. An end 5,400 seconds ahead gives 90
  // minutes, which is returned as 1 'giờ'.
  const minutes = (endTime * 1000 - now) / 60_000;
  // The negated test also catches NaN, which a missing end time becomes; `minutes <= 0` would let
  // it through.
  if (!(minutes > 0)) return undefined;
  // Units are rounded down: 47 hours are 2,820 minutes and count as 1 'ngày'. In the last minute
  // the count is 0.
  if (minutes >= 24 * 60) return {count: Math.floor(minutes / (24 * 60)), unit: 'ngày'};
  if (minutes >= 60) return {count: Math.floor(minutes / 60), unit: 'giờ'};
  return {count: Math.floor(minutes), unit: 'phút'};
}

/** The square picture of a card, framed while a promotion runs. Its time left changes once a day. */
export const ProductImage = memo(function ProductImage({
  size,
  url,
  discount,
  promotion,
  waterMark,
  style,
}: ProductImageProps) {
  // Called for the redraw when the day changes, which `memo` would otherwise hold back as no prop
  // has changed. It must stay above the early return, since hooks have to run in every render.
  useToday();
  if (!isLink(url)) return null;
  const layout = getProductImageStyle(size);
  // The card's padding is taken off on both sides: a width of 150 with a padding of 5 would leave
  // 140.
  const side = layout.width - 2 * layout.padding;
  const element = promotion?.promotionElement;
  // A missing id becomes NaN and fails the test, as 0 does. The result is an object, so a count of
  // 0 still shows the promotion.
  const left = Number(element?.id) > 0 ? timeLeftUntil(Number(element?.endtAt)) : undefined;
  return (
    <View style={[{width: side, height: side}, styles.box, style]}>
      <Picture source={{uri: url}} style={styles.picture} />
      {left && (
        <>
          <View style={styles.frame} />
          <View
            style={[styles.band, {height: layout.promotion.height + layout.promotion.bottom * 1.5}]}
          />
          <Ribbon>
            <Text numberOfLines={2} allowFontScaling={false} style={styles.discount}>
              Giảm {discount}%
            </Text>
          </Ribbon>
          <View style={[styles.name, layout.promotion]}>
            <Text numberOfLines={layout.lineNumber} style={[layout.promotionName, styles.white]}>
              {element?.name}
            </Text>
          </View>
          <View style={[styles.timer, layout.timer]}>
            <Text style={[layout.textCount, styles.time]}>Còn</Text>
            <Text style={[layout.counter, styles.time]}>{twoDigits(left.count)}</Text>
            <Text style={[layout.textCount, styles.time]}>{left.unit}</Text>
          </View>
        </>
      )}
      {isLink(waterMark) && (
        <Picture source={{uri: waterMark}} contentFit="contain" style={styles.waterMark} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  box: {borderRadius: 6, overflow: 'hidden', backgroundColor: Colors.ink50},
  picture: {width: '100%', height: '100%'},
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: Colors.orange500,
  },
  band: {position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: Colors.orange500},
  discount: {...Typography['8b'], lineHeight: 10, textAlign: 'center', color: Colors.white500},
  name: {position: 'absolute', justifyContent: 'center'},
  white: {color: Colors.white500},
  timer: {
    position: 'absolute',
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: Colors.yellow100,
  },
  time: {textAlign: 'center', color: Colors.ink900},
  waterMark: {position: 'absolute', left: 0, bottom: 0, width: '100%', height: scale(28)},
});
