/*
 * Turns a post into a square tile with a caption and opens the post on a tap. The first video
 * decides the kind: it chooses the picture, the play mark and the screen that opens. Sizes are
 * exported so that the strip around the tiles can match them.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {readableText} from '@/components/comments/mentions/markup';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {pushToVideoPosts} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';

const placeholder = require('@assets/imgs/image-placeholder.webp');

export const TILE_GAP = 16;
/**
 * On a width of 360 a tile is about 109 wide. With the strip's margin of 16 and two gaps, three
 * tiles end at 376, so the third is cut off and shows that the strip scrolls.
 */
export const TILE_SIZE = (Dimens.width - 32) / 3;

/** A post as a tile: its picture with a line of text under it. */
export const SuggestUserPost = memo(function SuggestUserPost({data}: {data: PostRecord}) {
  const video = data.videos?.[0];
  // A video without an address counts as none, and the post is then treated as a picture post.
  const isVideo = Boolean(video?.url);
  // A video without a `gifUrl` gets the placeholder, not the post's first image.
  const picture = isVideo ? video?.gifUrl : data.images?.[0]?.full_url;
  // The text 'none' stands for no title, so the caption falls back to the content.
  const title = data.title === 'none' ? '' : data.title;
  const caption = title || readableText(data.content ?? '');

  const press = usePressDebounce(() => {
    // Written as a negation so that `NaN` is caught too: a missing or non-numeric id fails `> 0`
    // just as 0 does.
    if (!(Number(data.id) > 0)) {
      showAlert({title: 'Thông báo', message: 'Bài đăng này hiện không khả dụng!'});
    } else if (isVideo) {
      // A failed opening is dropped here, as it would otherwise be an unhandled rejection.
      pushToVideoPosts({initialItem: data, shouldLoadPost: true}).catch(() => {});
    } else {
      openBare(Screens.PostDetail, {postId: data.id}, 'Bài viết');
    }
  });

  // The strip keys its tiles by index, so a tile can pass to another post; `recyclingKey` follows
  // the post's id for that reason.
  return (
    <Touchable
      role="link"
      aria-label={caption || 'Xem bài viết'}
      onPress={() => press()}
      style={styles.tile}
    >
      <View>
        <Image
          source={picture ? {uri: picture} : placeholder}
          recyclingKey={String(data.id)}
          style={styles.picture}
        />
        {isVideo && <VideoIndicator size={24} />}
      </View>
      <Text numberOfLines={1} style={styles.caption}>
        {caption}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tile: {width: TILE_SIZE},
  picture: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    borderRadius: 8,
    backgroundColor: Colors.ink50,
  },
  caption: {...Typography['12r'], marginTop: 4, color: Colors.ink900},
});
