// All photos of a product's reviews, in a grid.
import {StyleSheet, useWindowDimensions} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {FlashList} from '@/components/lists/FlashList';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {Navigation, type ScreenProps, singleScreen} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme';
import {useReviewImages} from './useReviewImages';

const WITHOUT_STATUS_BAR = {statusBar: {visible: false, backgroundColor: Colors.black}};

export function ListImageReview({
  productId,
  ...props
}: ScreenProps<typeof Screens.ListImageReview>) {
  const side = (useWindowDimensions().width - 10) / 3;
  const {images, isLoading, hasFailed, loadMore, replace} = useReviewImages(
    productId,
    props.images,
  );
  const open = usePressDebounce((idxSelected: number) => {
    const pager = {images, idxSelected, productId, callback: replace};
    Navigation.push(
      Storage.currentScreenStackId,
      singleScreen(Screens.DetailListImage, pager, WITHOUT_STATUS_BAR),
    ).catch(() => {});
  });

  return (
    <FlashList
      data={images}
      numColumns={3}
      bounces={false}
      showsVerticalScrollIndicator={false}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={
        hasFailed ? (
          <LoadFailedRow onRetry={loadMore} />
        ) : (
          <ProgressBar loading={isLoading} style={styles.footer} />
        )
      }
      renderItem={({item, index}) => (
        <Touchable
          aria-label={`Ảnh đánh giá ${index + 1}`}
          onPress={() => open(index)}
          style={styles.cell}
        >
          <LinkedPicture url={item?.url} style={{width: side, height: side, borderRadius: 6}} />
        </Touchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  cell: {alignItems: 'center', paddingTop: 3},
  footer: {height: 50},
});
