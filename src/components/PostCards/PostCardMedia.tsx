import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PostImage, PostVideo} from '@/api/posts';
import {FontIcon} from '@/components/elements/FontIcon';
import {PicturePager} from '@/components/images/PicturePager';
import {IMAGE_RATIO} from '@/config/constants/display';
import {Colors, Constants} from '@/theme';
import {isLink} from '@/utils/validators';
import {CardImage} from './CardImage';

const WIDTH = Constants.windowWidth;

type PostCardMediaProps = {
  images?: readonly PostImage[] | null;
  videos?: readonly PostVideo[] | null;
  /** Takes the place of the photo that was tapped, or nothing for a video. */
  onPressMedia: (index?: number) => void;
};

/** The video of a post as a picture, or else its photos to swipe through. */
export const PostCardMedia = memo(function PostCardMedia({
  images,
  videos,
  onPressMedia,
}: PostCardMediaProps) {
  const video = videos?.[0];
  if (isLink(video?.url)) return <VideoCover video={video as PostVideo} onPress={onPressMedia} />;
  const [first] = images ?? [];
  if (!images || !first) return null;
  const ratio = Math.min(Math.max(first.ratio || 1, IMAGE_RATIO.landscape), IMAGE_RATIO.banner);
  const height = ratio <= 1 ? WIDTH : WIDTH / ratio;
  const draw = (image: PostImage, index: number) => (
    <CardImage
      source={{uri: image.url ?? ''}}
      width={WIDTH}
      height={height}
      // A photo that is still on its way to the service lies on the device.
      fallback={!isLink(image.url)}
      onPress={() => onPressMedia(index)}
    />
  );
  if (images.length === 1) return draw(first, 0);
  return (
    <PicturePager
      // Another post starts at its first photo.
      key={first.url}
      pictures={images}
      width={WIDTH}
      height={height}
      renderPicture={draw}
      style={styles.photos}
    />
  );
});

function VideoCover({video, onPress}: {video: PostVideo; onPress: () => void}) {
  const {ratio = 0, gifUrl, thumbnail} = video;
  return (
    <CardImage
      source={{uri: gifUrl || thumbnail || ''}}
      width={WIDTH}
      height={WIDTH / Math.max(ratio || 0, IMAGE_RATIO.landscape)}
      aria-label="Xem video"
      onPress={() => onPress()}
    >
      <View style={styles.badge}>
        <FontIcon name="ic-play" size={16} color={Colors.white500} />
      </View>
    </CardImage>
  );
}

const styles = StyleSheet.create({
  photos: {marginBottom: 5},
  badge: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#00000080',
    pointerEvents: 'none',
  },
});
