// The photos of a product's reviews one at a time, each with its review.
import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Button} from '@/components/elements/Button';
import {EmptyList} from '@/components/elements/EmptyList';
import {useBackKey} from '@/components/hooks/useBackKey';
import {PicturePager} from '@/components/images/PicturePager';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {ReviewItemDetail} from './ReviewItemDetail';
import {useReviewImages} from './useReviewImages';

/** Further photos are asked for this close to the end. */
const LEAD = 10;

export function DetailListImage({
  componentId,
  productId,
  idxSelected = 0,
  callback,
  ...props
}: ScreenProps<typeof Screens.DetailListImage>) {
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const {images, isLoading, loadMore} = useReviewImages(productId, props.images);

  function onRest(index: number) {
    if (index > images.length - LEAD && !isLoading) loadMore();
  }

  async function close() {
    await goBack(componentId);
    callback?.(images);
  }
  useBackKey(close);

  return (
    <View
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height || height)}
      style={styles.screen}
    >
      <PicturePager
        pictures={isLoading ? [...images, null] : images}
        width={window.width}
        height={height}
        dots="none"
        initialIndex={idxSelected}
        onRest={onRest}
        renderPicture={item =>
          item ? (
            <ReviewItemDetail item={item} />
          ) : (
            <EmptyList type="picture" label="" style={styles.waiting} />
          )
        }
      />
      <Button
        icon="ic-close"
        iconColor={Colors.white500}
        onPress={close}
        style={[styles.close, {top: useSafeAreaInsets().top + 16}]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, overflow: 'hidden', backgroundColor: Colors.black},
  waiting: {flex: 1, justifyContent: 'center'},
  close: {position: 'absolute', left: 16},
});
