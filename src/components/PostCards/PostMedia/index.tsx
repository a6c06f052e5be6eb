import {memo, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {PostImage, PostVideo} from '@/api/posts';
import {PicturePager} from '@/components/images/PicturePager';
import {ContextVideo} from '@/components/video/ContextVideo';
import {YouTuComponent} from '@/components/video/YouTuComponent';
import {IMAGE_RATIO} from '@/config/constants/display';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {Colors, Constants} from '@/theme';
import {extractYoutubeVideoId, isLink} from '@/utils/validators';
import {PostImageItem} from './PostImageItem';
import {VideoPreview} from './VideoPreview';

type PostMediaProps = {
  postId?: number;
  images?: readonly PostImage[] | null;
  videos?: readonly PostVideo[] | null;
  /** Plays the video in its place; without it there is a preview to tap. */
  showVideoPlayer?: boolean;
  /** Takes the index of the tapped picture; 0 for the preview of a video. */
  onPressItem?: (index: number) => void;
  mediaWidth?: number;
  isAds?: boolean;
  /** The pictures are still files of this device. */
  isUploadingPost?: boolean;
  /** It names the single picture, or the pager. */
  nativeID?: string;
};

/** The first list that holds anything stays: a newer record must not restart what is playing. */
function useFirstFilled<Item>(given?: readonly Item[] | null): readonly Item[] {
  const [held, setHeld] = useState(given ?? []);
  if (held.length > 0 || !given?.length) return held;
  setHeld(given);
  return given;
}

const ratioOf = (image?: PostImage) =>
  Math.min(Math.max(image?.ratio || 1, IMAGE_RATIO.landscape), IMAGE_RATIO.banner);

/** The address may go on behind the id, with a time to start at or a playlist. */
const youtubeIdOf = (url: string) => /^[\w-]*/.exec(extractYoutubeVideoId(url))?.[0];

/** The video of a post or else its pictures, with what is tagged on them. */
export const PostMedia = memo(function PostMedia({
  postId,
  images,
  videos,
  showVideoPlayer = false,
  onPressItem,
  mediaWidth,
  isAds = false,
  isUploadingPost = false,
  nativeID,
}: PostMediaProps) {
  const window = useWindowDimensions();
  const {componentId} = useNavigationContext();
  const shownImages = useFirstFilled(images);
  const [video] = useFirstFilled(videos);
  const width = mediaWidth ?? window.width;
  const height = width / ratioOf(shownImages[0]);

  if (video) {
    const address = video.url;
    if (showVideoPlayer && isLink(address)) {
      const youtubeId = youtubeIdOf(address);
      if (youtubeId)
        return <YouTuComponent componentId={componentId} videoId={youtubeId} autoPlay />;
      return (
        <ContextVideo
          videoUrl={address}
          showSkipBackward
          showSkipForward
          useAndroidFullscreenModal={Constants.isAndroid}
        />
      );
    }
    const hasPreview = isAds || isLink(video.thumbnail);
    return (
      <VideoPreview
        picture={(hasPreview && (video.gifUrl || video.thumbnail)) || undefined}
        width={width}
        height={height}
        fallback={isAds && isUploadingPost}
        onPress={() => onPressItem?.(0)}
      />
    );
  }

  const draw = (item: PostImage, index: number) => (
    <PostImageItem
      key={`${postId}-${index}`}
      item={item}
      index={index}
      count={shownImages.length}
      width={width}
      height={height}
      fallback={isUploadingPost}
      onPress={onPressItem}
      nativeID={shownImages.length === 1 ? nativeID : undefined}
    />
  );
  const [first, ...others] = shownImages;
  if (!first) return null;
  if (others.length === 0) return draw(first, 0);
  return (
    <View nativeID={nativeID}>
      <PicturePager
        pictures={shownImages}
        renderPicture={draw}
        width={width}
        height={height}
        dots="over"
        style={styles.frame}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.ink100,
  },
});
