/*
 * Shows at most one thumbnail, a quarter of the screen wide. A press on a picture opens it in a
 * modal from here, while a press on a video is left to the caller.
 */
import {StyleSheet} from 'react-native';
import {largestUrlOf} from '@/api/posts/largestUrlOf';
import type {PostRecord} from '@/api/posts/records';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';

const WIDTH = Dimens.width / 4;

/** The first picture of a question, or else a preview of its video. */
export function QuestionMedia({post, onPressVideo}: {post: PostRecord; onPressVideo: () => void}) {
  const image = post.images?.[0];
  const video = post.videos?.[0];
  const url = image?.url;
  // A picture wins over a video. Its height is WIDTH divided by the ratio: a WIDTH of 90 and a
  // ratio of 1.5 give 60, and a missing or zero ratio gives a square.
  if (url) {
    const images = [{url: largestUrlOf(image)}];
    const view = () => pushModal(Screens.ImageViewModal, {images}).catch(() => {});
    return (
      <TapArea aria-label="Xem ảnh" onPress={view} style={styles.frame}>
        <Image source={url} recyclingKey={url} style={{height: WIDTH / (image.ratio || 1)}} />
      </TapArea>
    );
  }
  // Without a url the video gets no preview, even if it has a gifUrl.
  if (!video?.url) return null;
  return (
    <TapArea aria-label="Xem video" onPress={onPressVideo} style={styles.frame}>
      <Image source={video.gifUrl} recyclingKey={video.gifUrl} style={{height: WIDTH}} />
      <VideoIndicator size={24} />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: WIDTH,
    marginTop: 6,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.placeholder,
  },
});
