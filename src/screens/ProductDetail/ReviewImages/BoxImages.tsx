import {memo} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {Id} from '@/api/records';
import type {ReviewImage} from '@/api/reviews/records';
import {PressableScale} from '@/components/elements/PressableScale';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {openBare, openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {section} from '../ProductPage/section';

type BoxImagesProps = {
  images?: ReviewImage[];
  productId?: Id;
  onPressImage?: (action: string) => void;
};

const LAST = 4;
const MORE = 'Xem thêm ảnh';

/** The first photos of a product's reviews. The fifth leads to all of them. */
export const BoxImages = memo(function BoxImages({
  images = [],
  productId,
  onPressImage,
}: BoxImagesProps) {
  const room = useWindowDimensions().width - 52;
  const tile = {width: room / 5, height: room / 4, borderRadius: 6};
  const open = usePressDebounce((index: number) => {
    onPressImage?.('Click view rating images');
    if (index === LAST) openTitled(Screens.ListImageReview, 'Hình ảnh', {images, productId});
    else openBare(Screens.DetailListImage, {images, productId, idxSelected: index});
  });
  if (images.length === 0) return null;
  return (
    <View style={styles.row}>
      {images.slice(0, LAST + 1).map(({url}, index) => (
        <PressableScale
          // biome-ignore lint/suspicious/noArrayIndexKey: a photo is its place in the row
          key={index}
          aria-label={index === LAST ? MORE : `Ảnh đánh giá ${index + 1}`}
          onPress={() => open(index)}
          style={tile}
        >
          <LinkedPicture url={url} style={tile} />
          {index === LAST && (
            <View style={[section.veil, styles.veil]}>
              <Text style={section.veilText}>{MORE}</Text>
            </View>
          )}
        </PressableScale>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 7, paddingHorizontal: 12, paddingBottom: 8},
  veil: {padding: 4, backgroundColor: 'rgba(0, 0, 0, 0.8)'},
});
