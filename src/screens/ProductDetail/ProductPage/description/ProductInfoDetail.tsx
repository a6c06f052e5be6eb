// The description of a product. A long one starts folded, and then loads only the pictures that show.
import {LinearGradient} from 'expo-linear-gradient';
import {memo, useState} from 'react';
import {type LayoutChangeEvent, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {ProductRecord} from '@/api/shop/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {PressableScale} from '@/components/elements/PressableScale';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isLink, isNullOrEmpty} from '@/utils/validators';
import {type Engaging, section} from '../section';
import {DescriptionBody} from './DescriptionBody';
import {upToPictures} from './upToPictures';

type ProductInfoDetailProps = Engaging & {
  title: string;
  content: ProductRecord['content'];
  /** Called before the section folds. */
  onCollapse: () => void;
};

/**
 * Both the greatest height of a folded body and the mark above which a body counts as tall.
 */
const FOLD_HEIGHT = scale(420);
/**
 * Also the distance by which the button is pulled up over the fade, so the two must stay equal.
 */
const BUTTON_HEIGHT = 44;

export const ProductInfoDetail = memo(function ProductInfoDetail({
  title,
  content,
  onCollapse,
  logEngagementEvent,
}: ProductInfoDetailProps) {
  const {width} = useWindowDimensions();
  const [isExpanded, setIsExpanded] = useState(false);
  // Only ever set to true. Once the body has been measured as tall, it stays foldable.
  const [isBodyTall, setIsBodyTall] = useState(false);
  /** How many pictures it takes to fill the folded section. */
  const [pictures, setPictures] = useState(1);
  // `onCollapse` runs first, while the section still has its full height. The same event is logged
  // for opening and folding.
  const toggle = usePressDebounce(() => {
    if (isExpanded) onCollapse();
    logEngagementEvent('Click view detail product description');
    setIsExpanded(!isExpanded);
  });

  const {hook, image, desc, typeData} = content ?? {};
  const [hasHook, hasPicture, hasBody] = [
    !isNullOrEmpty(hook),
    isLink(image),
    !isNullOrEmpty(desc),
  ];
  // With a hook or a picture as lead, a folded body is not rendered at all, so it is neither
  // measured nor loads its pictures until it is opened.
  const hasLead = hasHook || hasPicture;
  if (!hasLead && !hasBody) return null;

  // Cuts the text just before the picture that follows the first `pictures` ones. When there are
  // no more, the whole text comes back and `hasMore` turns false.
  const start = upToPictures(pictures, desc ?? '', typeData);
  const hasMore = start !== desc;
  // A body waits whole behind a lead. Without a lead it shows, and is cut only when it is tall.
  const canFold = hasBody && (hasLead || isBodyTall || hasMore);
  const isFolded = canFold && !isExpanded;
  // The fade lies over a lead picture or over the cut end of a tall body. A hook without a picture
  // stays clear, as its text is shown whole.
  const fades = isFolded && (hasPicture || (!hasHook && isBodyTall));
  // Keeps the picture at 375 to 220: a window 750 wide gives a height of 440.
  const pictureHeight = (width * 220) / 375;

  // Measures the inner view, since the outer one is clipped and could not be found taller than the
  // fold. A body that is still too short gets one more picture and is laid out again. With three
  // short pictures the count goes 1, 2, 3, and then the text is whole and the growth ends.
  function measure({nativeEvent}: LayoutChangeEvent) {
    if (nativeEvent.layout.height > FOLD_HEIGHT) setIsBodyTall(true);
    else if (hasMore) setPictures(pictures + 1);
  }

  return (
    <View style={section.box}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {hasHook && <Text style={styles.hook}>{hook}</Text>}
      {hasPicture && (
        <LinkedPicture
          url={image}
          contentFit={hasBody ? 'contain' : 'cover'}
          style={{width, height: pictureHeight}}
        />
      )}
      {hasBody && !(hasLead && isFolded) && (
        <View style={isFolded && styles.cut}>
          <View onLayout={measure} style={styles.body}>
            <DescriptionBody text={isFolded ? start : (desc ?? '')} format={typeData} />
          </View>
        </View>
      )}
      {fades && (
        <LinearGradient
          colors={['#FFFFFF00', Colors.white500]}
          locations={[0.1, 0.9]}
          style={[styles.fade, {height: pictureHeight}]}
        />
      )}
      {canFold && (
        <View style={fades && styles.overFade}>
          <PressableScale aria-expanded={isExpanded} onPress={() => toggle()} style={styles.button}>
            <Text style={styles.label}>{isExpanded ? 'Thu gọn' : 'Xem chi tiết'}</Text>
            <FontIcon
              name={isExpanded ? 'ic-chevron-up' : 'ic-chevron-down'}
              size={16}
              color={Colors.brandB}
            />
          </PressableScale>
        </View>
      )}
    </View>
  );
});

/**
 * The fade ignores taps and `overFade` moves the button up onto it, so the button takes no height
 * of its own below the picture or text.
 */
const styles = StyleSheet.create({
  title: {...Typography['16b'], padding: 12, color: Colors.ink900},
  hook: {...Typography['14r'], paddingHorizontal: 12, paddingBottom: 12, color: Colors.ink900},
  cut: {maxHeight: FOLD_HEIGHT, overflow: 'hidden'},
  body: {paddingHorizontal: 12, paddingBottom: 8},
  fade: {position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none'},
  overFade: {marginTop: -BUTTON_HEIGHT},
  button: {
    height: BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  label: {...Typography['14m'], color: Colors.brandB},
});
