/*
 * Draws the counts of likes and comments over a row of two or three buttons. The like and its
 * number come from useLikePost, which also sends a change and reports it; nothing is kept in a
 * state here. Presses pass through usePressDebounce before they reach the hook or the caller. The
 * heart of a liked post is drawn by LikedHeart, which animates it, while the other icons stand
 * still.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {Button} from '@/components/elements/Button';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {CONTENT_TYPES} from '@/config/constants/content';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {LikedHeart} from './LikedHeart';
import {useLikePost} from './useLikePost';

const LIKED = '#CE395F';
const ICON = '#656766';

type PostStatisticProps = {
  post: PostRecord;
  onPressComment: (target: {action: 'view-comments'}) => void;
  /** Without it there is nothing to share with. */
  onPressShare?: () => void;
  /** What the caller adds to the events of likes. */
  traits?: Record<string, unknown>;
  /**
   * Decides the name of the like event and nothing in the drawing.
   */
  currentView: 'post_detail' | 'post_card' | 'video_card';
  style?: StyleProp<ViewStyle>;
};

/** How a post was received, and the buttons to like it, comment on it and share it. */
export const PostStatistic = memo(function PostStatistic({
  post,
  onPressComment,
  onPressShare,
  traits,
  currentView,
  style,
}: PostStatisticProps) {
  // Both kinds of card share one event name; the detail screen has its own.
  const eventName =
    currentView === 'post_detail' ? FIREBASE_LOG_EVENT.postLike : 'post_instant_like';
  const {isLiked, numberLiked, toggleLiked} = useLikePost(post, eventName, traits);
  const like = usePressDebounce(toggleLiked);
  const comment = usePressDebounce(() => onPressComment({action: 'view-comments'}));
  const share = usePressDebounce(onPressShare);
  const numberComment = post.numberComment ?? 0;
  const isQuestion = post.contentType === CONTENT_TYPES.question;
  // Without counts the row remains as a strip at least 10 high; with either of them it is at least
  // 35. A count of 0 is not drawn, so 3 likes and no comments show the likes alone.
  const hasCounts = numberLiked > 0 || numberComment > 0;

  return (
    <View style={style}>
      <View style={[styles.counts, hasCounts && styles.shownCounts]}>
        {numberLiked > 0 && (
          <View role="img" aria-label={`${numberLiked} lượt thích`} style={styles.likes}>
            <Icon source={IconAssets.heart3} width={18} height={18} fill={LIKED} />
            <Text style={[styles.label, styles.liked]}>
              {formatNumberInSingleLetterNotation(numberLiked)}
            </Text>
          </View>
        )}
        {numberComment > 0 && (
          <Text style={[styles.label, styles.comments]}>
            {`${formatNumberInSingleLetterNotation(numberComment)} bình luận`}
          </Text>
        )}
      </View>
      <View style={styles.buttons}>
        <StatisticButton
          icon={isLiked ? 'heart3' : 'heart4'}
          label="Thích"
          likedPost={isLiked ? post.id : undefined}
          isPressed={isLiked}
          onPress={like}
        />
        <StatisticButton
          icon={isQuestion ? 'reply' : 'cmt'}
          label={isQuestion ? 'Trả lời' : 'Bình luận'}
          onPress={comment}
        />
        {onPressShare && <StatisticButton icon="share2" label="Chia sẻ" onPress={share} />}
      </View>
    </View>
  );
});

type StatisticButtonProps = {
  icon: 'heart3' | 'heart4' | 'reply' | 'cmt' | 'share2';
  label: string;
  onPress: () => void;
  /**
   * Left out for the buttons that are no toggles, so that aria-pressed stays unset on them.
   */
  isPressed?: boolean;
  /** Its heart swings when it comes into view. */
  likedPost?: number;
};

/** Most cards differ only in what the buttons do, and that is no reason to draw them again. */
const StatisticButton = memo(function StatisticButton({
  icon,
  label,
  onPress,
  isPressed,
  likedPost,
}: StatisticButtonProps) {
  // The id of the post is the key of the heart: when the same card is given another liked post,
  // LikedHeart mounts anew and swings again. While the id is unchanged, a redraw does not repeat
  // the swing. A post that is not liked passes undefined and gets the plain icon.
  return (
    <Button
      aria-label={label}
      aria-pressed={isPressed}
      hitSlop={noReach}
      onPress={onPress}
      style={styles.button}
    >
      {likedPost ? (
        <LikedHeart key={likedPost} size={22} color={LIKED} />
      ) : (
        <Icon source={IconAssets[icon]} width={22} height={22} fill={ICON} />
      )}
      <Text numberOfLines={1} style={[styles.label, isPressed && styles.liked]}>
        {label}
      </Text>
    </Button>
  );
});

/** The buttons fill the row: reaching further would take taps from what lies around it. */
const noReach = {};

/**
 * The automatic margin keeps the comments at the right edge even when no likes stand beside them.
 * The liked colour has to come after label in a style list, since the later style wins.
 */
const styles = StyleSheet.create({
  counts: {minHeight: 10, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  shownCounts: {minHeight: 35},
  likes: {flexDirection: 'row', alignItems: 'center'},
  comments: {marginLeft: 'auto'},
  buttons: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.black200,
  },
  button: {flex: 1, minHeight: 40},
  label: {...Typography['14m'], color: '#636365', marginLeft: 6, flexShrink: 1},
  liked: {color: LIKED},
});
