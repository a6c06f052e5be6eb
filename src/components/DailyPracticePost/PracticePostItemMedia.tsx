// The picture of a practice, chosen by its type, with a play mark where the practice plays.
import {StyleSheet, View} from 'react-native';
import {fieldsOf, type PracticeContent} from '@/api/practice/records';
import {Image} from '@/components/images/Image';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {Colors} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {ArticlePracticePostMedia} from './ArticlePracticePostMedia';

/**
 * The type decides which other props count: article, story and music read the content, while
 * knowledge, light and music draw the thumbnail.
 */
type PracticePostItemMediaProps = {
  /** A code of PRACTICE_TYPE. */
  type?: number | null;
  content?: PracticeContent | null;
  thumbnail?: string | null;
  mediaWidth: number;
  /** Follows from the width when it is not given. */
  mediaHeight?: number;
  /**
   * Diameter of the play mark, which also sets the icon inside the music circle.
   */
  btnPlaySize?: number;
};

export function PracticePostItemMedia({
  type,
  content,
  thumbnail,
  mediaWidth: width,
  mediaHeight,
  btnPlaySize = 56,
}: PracticePostItemMediaProps) {
  // Content comes in two shapes: the article branch needs an array, while story and music read
  // named fields through this.
  const fields = fieldsOf(content);
  // A given height wins over the ratio. Without one, a width of 320 and a ratio of 9 / 16 give a
  // height of 180. Because of the ||, a height of 0 also falls back to the ratio.
  const size = (ratio: number) => ({width, height: mediaHeight || width * ratio});

  switch (type) {
    case PRACTICE_TYPE.article:
      // Any content that is not an array draws nothing. The height is passed on as it came,
      // undefined included, so no ratio is applied here.
      return Array.isArray(content) ? (
        <ArticlePracticePostMedia
          content={content}
          mediaWidth={width}
          mediaHeight={mediaHeight}
          btnPlaySize={btnPlaySize}
        />
      ) : null;
    case PRACTICE_TYPE.story:
      // The picture comes from the content itself; a thumbnail alone does not make a story show.
      return isLink(fields.image) ? (
        <Image source={fields.image} style={[styles.picture, styles.story, size(0.73)]} />
      ) : null;
    case PRACTICE_TYPE.game:
      // The picture is bundled with the app, so a game shows even without content or thumbnail, as
      // a square unless a height is given.
      return (
        <View>
          <Image source={require('@assets/imgs/practice/sudokuThumbnail.webp')} style={size(1)} />
          <VideoIndicator size={btnPlaySize} />
        </View>
      );
    case PRACTICE_TYPE.knowledge:
    case PRACTICE_TYPE.light:
      return isLink(thumbnail) ? (
        <View>
          <Image source={thumbnail} style={[styles.picture, size(9 / 16)]} />
          <VideoIndicator size={btnPlaySize} />
        </View>
      ) : null;
    case PRACTICE_TYPE.music:
      // The first track decides, not the thumbnail: without a link to play there is no picture
      // either.
      return isLink(fields.tracks?.[0]?.url) ? (
        <View style={styles.centred}>
          <Image source={thumbnail} style={[styles.picture, size(0.5)]} />
          <View style={[styles.round, {width: btnPlaySize, height: btnPlaySize}]}>
            <Icon
              source={IconAssets.play2}
              width={btnPlaySize - scale(24)}
              height={btnPlaySize - scale(24)}
              fill={Colors.primaryA500}
            />
          </View>
        </View>
      ) : null;
    // A missing type ends here too, so the caller may pass null or undefined.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  picture: {backgroundColor: Colors.ink50},
  story: {borderTopLeftRadius: 8, borderTopRightRadius: 8},
  centred: {alignItems: 'center', justifyContent: 'center'},
  round: {
    position: 'absolute',
    borderRadius: 999,
    backgroundColor: Colors.white500,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
