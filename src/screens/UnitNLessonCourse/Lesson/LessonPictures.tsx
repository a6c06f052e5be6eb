/*
 * Shows the pictures in a pager and opens the full set in a viewer when one is pressed.
 */
import {StyleSheet} from 'react-native';
import {largestUrlOf} from '@/api/posts/largestUrlOf';
import type {PostImage} from '@/api/posts/records';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {PicturePager} from '@/components/images/PicturePager';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Dimens} from '@/utils/scaling';

/**
 * The 32 is the margin of 16 on both sides of a picture; change it together with the style.
 */
const WIDTH = Dimens.width - 32;

/**
 * The ratio is width over height: at a width of 343, a ratio of 2 gives 171.5. A missing or zero
 * ratio counts as 1, a square, which also avoids dividing by zero.
 */
const heightOf = (image?: PostImage) => WIDTH / (image?.ratio || 1);

/** The pictures above an article. The first one decides how high they stand. */
export function LessonPictures({images}: {images: PostImage[]}) {
  if (images.length === 0) return null;
  // The list keeps its order, so the pressed index finds the same picture in the viewer, now at
  // its largest address.
  const view = (index: number) =>
    pushModal(Screens.ImageViewModal, {
      images: images.map(image => ({url: largestUrlOf(image)})),
      index,
    }).catch(() => {});
  return (
    <PicturePager
      pictures={images}
      width={Dimens.width}
      height={heightOf(images[0])}
      dots="over"
      renderPicture={(image, index) => (
        <TapArea aria-label={`Xem ảnh ${index + 1}`} activeOpacity={1} onPress={() => view(index)}>
          <Image source={image?.url} style={[styles.picture, {height: heightOf(image)}]} />
        </TapArea>
      )}
    />
  );
}

const styles = StyleSheet.create({picture: {width: WIDTH, marginHorizontal: 16, borderRadius: 6}});
