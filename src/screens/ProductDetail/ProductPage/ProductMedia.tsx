// The video and the pictures of a product, one at a time.
import {memo, useRef, useState} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {imagesOf, type ProductRecord} from '@/api/shop/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {TapArea} from '@/components/elements/TapArea';
import {LazyImage} from '@/components/images/LazyImage';
import {PicturePager} from '@/components/images/PicturePager';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {YouTuComponent, type YouTuHandle} from '@/components/video/YouTuComponent';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';
import type {Engaging} from './section';

/**
 * Takes the fields it needs and not the whole product, so memo can skip a render when another
 * product object carries the same images and video.
 */
type ProductMediaProps = Engaging &
  Pick<ProductRecord, 'images' | 'video'> & {waterMark?: string | null; componentId: string};

/** A number is the place of a picture. */
type Page = 'video' | 'noPictures' | number;

export const ProductMedia = memo(function ProductMedia({
  images,
  video,
  waterMark,
  componentId,
  logEngagementEvent,
}: ProductMediaProps) {
  const {width} = useWindowDimensions();
  const player = useRef<YouTuHandle>(null);
  // The page at which the pager last came to rest; only the counter in the corner reads it.
  const [current, setCurrent] = useState(0);
  const urls = imagesOf({images});
  // The video, if it has an id, comes first, and then the places of the pictures in urls. A video
  // and three pictures give 'video', 0, 1, 2, so page 1 of the pager holds picture 0.
  const media: Page[] = [...(video?.videoId ? ['video' as const] : []), ...urls.keys()];

  // The index is that of the pager, where a video can stand only at 0. Coming back to it plays the
  // video and leaving it stops it; without a video the ref is null and neither call happens.
  function onRest(index: number) {
    if (index === 0) player.current?.playVideo();
    else player.current?.stopVideo();
    setCurrent(index);
    logEngagementEvent('View product media');
  }

  // The index counts pictures, not pages, and so fits the urls handed to the modal, which leave
  // out the video. A rejected push is swallowed, and the page stays as it is.
  function enlarge(index: number) {
    pushModal(Screens.ImageViewModal, {images: urls.map(url => ({url})), index}).catch(() => {});
  }

  // The two words are dealt with first, which leaves a number for the last case. The spoken label
  // adds 1, as places start at 0.
  function renderPage(page: Page) {
    if (page === 'noPictures') {
      return (
        <EmptyList
          type="product"
          label="Sản phẩm này không có hình ảnh nào!"
          style={styles.empty}
        />
      );
    }
    if (page === 'video') {
      return (
        <View style={styles.page}>
          <YouTuComponent
            ref={player}
            componentId={componentId}
            videoId={video?.videoId ?? ''}
            thumbnail={video?.thumb ?? ''}
          />
        </View>
      );
    }
    return (
      <TapArea
        aria-label={`Xem ảnh ${page + 1}`}
        activeOpacity={1}
        onPress={() => enlarge(page)}
        style={styles.page}
      >
        <LazyImage source={{uri: urls[page] ?? ''}} resizeMode="contain" style={styles.picture} />
      </TapArea>
    );
  }

  // The empty page is added for the pager but not to media, so the counter ignores it. With a
  // video and no pictures it reads 1/1 on the video and vanishes on the next page, where 1 is not
  // below 1. The watermark is a third of the width at 6.25 to 1: 125 by 20 on a width of 375.
  return (
    <View>
      <PicturePager
        pictures={urls.length > 0 ? media : [...media, 'noPictures' as const]}
        width={width}
        height={width}
        dots="none"
        renderPicture={renderPage}
        onRest={onRest}
      />
      {isLink(waterMark) && (
        <View style={styles.waterMark}>
          <LinkedPicture
            url={waterMark}
            contentFit="contain"
            style={{width: width / 3, height: width / 3 / 6.25}}
          />
        </View>
      )}
      {current < media.length && (
        <View style={styles.pill}>
          <Text style={styles.counter}>{`${current + 1}/${media.length}`}</Text>
        </View>
      )}
    </View>
  );
});

/**
 * The watermark and the counter ignore touches, so a tap or a swipe that starts on them reaches
 * the picture below.
 */
const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'center', backgroundColor: Colors.black},
  picture: {flex: 1},
  empty: {flex: 1, justifyContent: 'center', backgroundColor: Colors.white500},
  waterMark: {position: 'absolute', left: 0, bottom: 16, pointerEvents: 'none'},
  pill: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 11,
    backgroundColor: 'rgba(38, 50, 56, 0.5)',
    pointerEvents: 'none',
  },
  counter: {...Typography['12m'], color: Colors.white500},
});
