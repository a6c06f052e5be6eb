// The cards of the history: a post or a comment in short, with the points that it has earned.
import {memo, type ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {RewardedComment, RewardedPost} from '@/api/loyalty/records';
import {Mentions} from '@/components/comments/mentions/Mentions';
import {TapArea} from '@/components/elements/TapArea';
import {Picture} from '@/components/images/Picture';
import {Thumbnail} from '@/components/images/Thumbnail';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {CONTENT_TYPES} from '@/config/constants/content';
import {pushToPostDetail} from '@/navigation';
import {Colors, Typography, theme} from '@/theme';
import {isLink} from '@/utils/validators';
import {Coin} from '../shared/look';

/**
 * The type promises an entry for any number, but a content type outside these three gives
 * undefined, so the result must be checked before use.
 */
const KINDS: Record<number, {name: string; icon: number}> = {
  [CONTENT_TYPES.question]: {name: 'Hỏi đáp', icon: require('@assets/imgs/loyalty/question.webp')},
  [CONTENT_TYPES.article]: {
    name: 'Chia sẻ kinh nghiệm',
    icon: require('@assets/imgs/loyalty/article.webp'),
  },
  [CONTENT_TYPES.confide]: {name: 'Tâm sự', icon: require('@assets/imgs/loyalty/confide.webp')},
};

/**
 * Kept outside the component so that Mentions receives the same object on each render.
 */
const TWO_LINES = {numberOfLines: 2};
const FAINT = '#A5ADBB';

const Excerpt = ({text}: {text?: string | null}) => (
  <Mentions value={text} textStyle={styles.text} textProps={TWO_LINES} />
);

/**
 * What the two kinds of card have in common. Each caller maps its own record to these props, so
 * Card needs to know nothing of how posts and comments name their counts.
 */
type CardProps = {
  /** What a tap opens. */
  post: RewardedComment['post'];
  /**
   * Drawn only when it is a link; otherwise the words take the full width.
   */
  picture?: string | null;
  /**
   * Marks the picture as a video, and so has no effect without one.
   */
  showsVideo?: boolean;
  likes?: number | null;
  /** The number of comments or replies, with its word. */
  responses: string;
  /**
   * Null and undefined are shown as 0, the same as for likes.
   */
  points?: number | null;
  children: ReactNode;
};

/**
 * A tap opens the post and also tells whether its first video has an address. That is worked out
 * from the post and not from showsVideo, so a video without a usable preview still counts when the
 * post is opened. A missing post is opened with the id 0.
 */
const Card = ({post, picture, showsVideo, likes, responses, points, children}: CardProps) => (
  <TapArea
    activeOpacity={0.85}
    onPress={() => pushToPostDetail(post?.id ?? 0, Boolean(post?.videos?.[0]?.url))}
    style={styles.card}
  >
    <View style={styles.upper}>
      <View style={styles.words}>{children}</View>
      {isLink(picture) && (
        <View>
          <Thumbnail uri={picture} size={48} />
          {showsVideo && <VideoIndicator size={16} />}
        </View>
      )}
    </View>
    <View style={styles.line}>
      <Text style={styles.counts}>{`${likes ?? 0} thích  •  ${responses}`}</Text>
      <Coin size={18} />
      <Text style={styles.points}>{points ?? 0} điểm</Text>
    </View>
  </TapArea>
);

export const PointHistoryPostItem = memo(function PointHistoryPostItem({
  post,
}: {
  post: RewardedPost;
}) {
  // A missing content type is looked up as 0. When nothing is found, the line with the icon and
  // name is left out and the text moves up.
  const kind = KINDS[post.contentType ?? 0];
  const video = post.videos?.[0];
  // Both the video and a link to its moving preview are needed. With both, the preview is the
  // card's picture and gets the video mark; with a video alone, the card falls back to the first
  // image, unmarked.
  const showsVideo = Boolean(video?.url) && isLink(video?.gifUrl);
  return (
    <Card
      post={post}
      picture={showsVideo ? video?.gifUrl : post.images?.[0]?.url}
      showsVideo={showsVideo}
      likes={post.numberLike}
      responses={`${post.numberComment ?? 0} bình luận`}
      points={post.communityPointByQuestion}
    >
      {kind && (
        <View style={styles.line}>
          <Picture source={kind.icon} style={styles.icon} />
          <Text style={styles.kind}>{kind.name}</Text>
        </View>
      )}
      <Excerpt text={post.content} />
    </Card>
  );
});

export const PointHistoryCommentItem = memo(function PointHistoryCommentItem({
  comment,
}: {
  comment: RewardedComment;
}) {
  // The card shows the comment's picture and counts, but a tap opens the post that it belongs to.
  // An empty text is treated like a missing one, so a comment made of a picture alone gets the
  // italic note and not a blank space.
  return (
    <Card
      post={comment.post}
      picture={comment.image}
      likes={comment.numberLike}
      responses={`${comment.numberReply ?? 0} trả lời`}
      points={comment.communityPointByAnswer}
    >
      {comment.content ? (
        <Excerpt text={comment.content} />
      ) : (
        <Text style={styles.noText}>Bình luận không chứa văn bản</Text>
      )}
    </Card>
  );
});

/**
 * The words and the counts take the free width of their rows, which pushes the picture, and the
 * coin with its points, to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginHorizontal: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: theme.BORDER_COLOR,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  upper: {flexDirection: 'row', alignItems: 'flex-start', gap: 12},
  words: {flex: 1, gap: 4},
  line: {flexDirection: 'row', alignItems: 'center', gap: 4},
  icon: {width: 16, height: 16},
  kind: {...Typography['12m'], color: theme.SECONDARY_TEXT_COLOR},
  text: {...Typography['14r'], color: theme.PRIMARY_TEXT_COLOR},
  noText: {...Typography['14r'], fontStyle: 'italic', color: FAINT},
  counts: {...Typography['12r'], flex: 1, color: FAINT},
  points: {...Typography['12b'], color: theme.PRIMARY_TEXT_COLOR},
});
