import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {Button} from '@/components/elements/Button';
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
  /** Of the caller, for the events of likes. */
  traits?: Record<string, unknown>;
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
  const eventName =
    currentView === 'post_detail' ? FIREBASE_LOG_EVENT.postLike : 'post_instant_like';
  const {isLiked, numberLiked, toggleLiked} = useLikePost(post, eventName, traits);
  const numberComment = post.numberComment ?? 0;
  const isQuestion = post.contentType === CONTENT_TYPES.question;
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
        <Button
          aria-label="Thích"
          aria-pressed={isLiked}
          hitSlop={noReach}
          onPress={toggleLiked}
          style={styles.button}
        >
          {isLiked ? (
            <LikedHeart key={post.id} size={22} color={LIKED} />
          ) : (
            <Icon source={IconAssets.heart4} width={22} height={22} fill={ICON} />
          )}
          <Text numberOfLines={1} style={[styles.label, isLiked && styles.liked]}>
            Thích
          </Text>
        </Button>
        <Button
          aria-label={isQuestion ? 'Trả lời' : 'Bình luận'}
          hitSlop={noReach}
          onPress={() => onPressComment({action: 'view-comments'})}
          style={styles.button}
        >
          <Icon
            source={isQuestion ? IconAssets.reply : IconAssets.cmt}
            width={21}
            height={21}
            fill={ICON}
          />
          <Text numberOfLines={1} style={styles.label}>
            {isQuestion ? 'Trả lời' : 'Bình luận'}
          </Text>
        </Button>
        {onPressShare && (
          <Button
            aria-label="Chia sẻ"
            hitSlop={noReach}
            onPress={onPressShare}
            style={styles.button}
          >
            <Icon source={IconAssets.share2} width={21} height={21} fill={ICON} />
            <Text numberOfLines={1} style={styles.label}>
              Chia sẻ
            </Text>
          </Button>
        )}
      </View>
    </View>
  );
});

/** The buttons fill the row: reaching further would take taps from what lies around it. */
const noReach = {};

const styles = StyleSheet.create({
  counts: {height: 10, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  shownCounts: {height: 35},
  likes: {flexDirection: 'row', alignItems: 'center'},
  comments: {marginLeft: 'auto'},
  buttons: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.black200,
  },
  button: {flex: 1, height: 40},
  label: {...Typography['14m'], color: '#636365', marginLeft: 6, flexShrink: 1},
  liked: {color: LIKED},
});
