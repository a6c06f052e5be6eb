/*
 * Draws one post of a list with its header, text, media, one attachment, counts and comments.
 * `PostCard` takes the current record from `usePostCard` and picks either the full card or the
 * notice of a deleted post. In `ShownPost`, hooks supply the navigation, the menu and the
 * comments; the record goes down to the parts, and their presses come back to handlers that
 * navigate and tell the list. The analytics traits are worked out from the post and its place.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {shallowEqual} from 'react-redux';
import type {AdRecord} from '@/api/feed/records';
import {type NewComment, type PostRecord, usePostCard} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {PostStatistic} from '@/components/PostCards/PostStatistic';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {isLogin, pushModal, requireLogin} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {keepUnsent} from '@/session/unsent';
import {Colors, Typography} from '@/theme';
import {CardFooter} from './CardFooter';
import {CommentaryContent} from './CommentaryContent';
import {Comments} from './Comments';
import {isSponsoredArticle, summaryOf, titleOf} from './cardText';
import {type CardPlace, engageTraits, productTraits, sponsoredTraits} from './cardTraits';
import {ListProduct} from './ListProduct';
import {PostCardMedia} from './PostCardMedia';
import {PostCardTextColor} from './PostCardTextColor';
import {PostDeleted} from './PostDeleted';
import {PostHeader} from './PostHeader';
import {TextAdsArticle} from './TextAdsArticle';
import {TopicLine} from './TopicLine';
import type {CardTraits} from './types';
import {usePostComments} from './usePostComments';
import {usePostDirection} from './usePostDirection';
import {usePostOptions} from './usePostOptions';

/**
 * A change of props other than `post` doesn't draw the card again, and it goes on with those of
 * its last render. Callbacks should therefore not depend on values that change while the post
 * stays the same.
 */
type PostCardProps = {
  post?: PostRecord | null;
  /** Its place in the list, from 0. */
  index: number;
  /** What the list adds to the card's events. */
  analyticsTraits?: CardTraits;
  /** What pays for the post's place in the feed. */
  advertiseCampaign?: AdRecord | null;
  listName?: string;
  isValidLocationToAnswerStudentQuestion?: boolean;
  /**
   * Its only effect here is a separator under the card.
   */
  isUploadingPost?: boolean;
  /** Without it there are neither comments nor the box of what a question was asked from. */
  showFooter?: boolean;
  /** Hears when the card opens its post. */
  onPress?: (post: PostRecord) => void;
  /** Hears when a comment is on its way. */
  onSendComment?: (post: PostRecord) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * One post of a list. It is drawn again only when its post changes, in the list or by what the user
 * does with it anywhere. It keeps nothing of the post itself, so the card may be recycled.
 */
export const PostCard = memo(
  function PostCard(props: PostCardProps) {
    // The record that comes back replaces the one in the props, as it is spread after them.
    const {post} = usePostCard(props.post);
    if (post && !post.hasDeleted) return <ShownPost {...props} post={post} />;
    // The word "none" stands for a missing title. A deleted post titled "none" with the content
    // "Con" is named by "Con"; with neither, the notice gets an empty string.
    const title = post?.title === 'none' ? '' : post?.title;
    return <PostDeleted content={title || post?.content || ''} />;
  },
  (before, after) => shallowEqual(before.post, after.post),
);

function ShownPost({
  post,
  index,
  analyticsTraits,
  advertiseCampaign,
  listName = '',
  isValidLocationToAnswerStudentQuestion,
  isUploadingPost = false,
  showFooter = true,
  onPress,
  onSendComment,
  style,
}: PostCardProps & {post: PostRecord}) {
  const place: CardPlace = {index, traits: analyticsTraits, campaign: advertiseCampaign};
  // Shared by the menu, the comments and the statistics, so their events describe the post in the
  // same way.
  const engage = engageTraits(post, place);
  const {directToUserProfile, pushToDetailScreen} = usePostDirection(
    index,
    post,
    analyticsTraits,
    advertiseCampaign,
  );
  const {openOptionsMenu, sharePost} = usePostOptions(
    post,
    FIREBASE_LOG_EVENT.postInstantEngage,
    engage,
  );
  const {comments, numberComments, sendNewComment} = usePostComments(
    post,
    'post_instant_comment',
    engage,
    isValidLocationToAnswerStudentQuestion,
  );

  // Serves the text and the media. The place of a tapped photo is dropped, since this takes no
  // argument.
  const open = () => {
    onPress?.(post);
    pushToDetailScreen();
  };
  // What was tapped may add its own fields: `{priorityCommentId: 2}` goes on together with the id
  // of this post, which is set last and can't be overridden.
  const openComments = (target: Record<string, unknown>) => {
    pushToDetailScreen({...target, openCommentPostId: post.id});
    onPress?.(post);
  };
  // One key per post, given both to the form and to `keepUnsent`, so that a kept comment and its
  // form belong together.
  const form = `card ${post.id}`;
  // A comment with neither text nor image ends here, before anything is kept or a login is asked
  // for. The login is checked again because it may have ended while the form was open, and the
  // comment has to be kept before `requireLogin` takes over.
  const send = (comment: NewComment) => {
    if (!comment.content && !comment.image) return;
    // Then it isn't sent, and its form is closing.
    if (!isLogin()) keepUnsent(form, comment);
    requireLogin(() => {
      sendNewComment(comment);
      onSendComment?.(post);
    });
  };
  const writeComment = () =>
    requireLogin(() => {
      // The catch swallows a rejected navigation, which would otherwise surface as an unhandled
      // rejection.
      pushModal(Screens.CommentModal, {form, onSendComment: send}).catch(() => {});
    });

  // The topics are tested with a ternary because a bare length of 0 would be drawn as text, which
  // React Native refuses outside `Text`. A sponsored article goes without comments and their
  // footer even when `showFooter` is set.
  return (
    <View style={[styles.card, style]}>
      <PostHeader post={post} onPressWriter={directToUserProfile} onPressOption={openOptionsMenu} />
      {post.topics?.length ? <TopicLine topics={post.topics} /> : null}
      <CardText post={post} onPress={open} />
      <PostCardMedia images={post.images} videos={post.videos} onPressMedia={open} />
      <Attachment {...{post, place, listName, showFooter}} />
      <PostStatistic
        post={post}
        traits={engage}
        currentView="post_card"
        onPressComment={openComments}
        onPressShare={sharePost}
      />
      {showFooter && !isSponsoredArticle(post) && (
        <>
          <Comments
            postId={post.id}
            comments={comments}
            numberComments={numberComments}
            index={index}
            numberOfLines={2}
            onPressItem={openComments}
          />
          <CardFooter onPress={writeComment} />
        </>
      )}
      {isUploadingPost && <ItemSeparator />}
    </View>
  );
}

/**
 * Beside media the text is a short summary in plain type; without media it is written on a colour
 * by `PostCardTextColor`, which does its own cutting. "Xem thêm" has no handler of its own, as the
 * surrounding `Touchable` takes the press.
 */
function CardText({post, onPress}: {post: PostRecord; onPress: () => void}) {
  const press = usePressDebounce(onPress);
  const title = titleOf(post);
  // A list that isn't empty counts as media, whether or not its entries have a usable address.
  const hasMedia = Boolean(post.images?.length || post.videos?.length);
  const summary = hasMedia ? summaryOf(post) : undefined;
  return (
    <Touchable role="link" activeOpacity={1} onPress={() => press()}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {summary?.text ? (
        <Text style={styles.text}>
          {summary.text}
          {summary.isCut && (
            <>
              {'... '}
              <Text style={styles.more}>Xem thêm</Text>
            </>
          )}
        </Text>
      ) : null}
      {!hasMedia && <PostCardTextColor data={post.content ?? ''} color={post.colorBackground} />}
    </Touchable>
  );
}

type AttachmentProps = {
  post: PostRecord;
  place: CardPlace;
  listName: string;
  showFooter: boolean;
};

/** What the post offers beside itself: one thing at most. */
function Attachment({post, place, listName, showFooter}: AttachmentProps) {
  // The order of the checks is the order of precedence: the ad, then the box of the question's
  // source, then the products. A sponsored article that also has products shows only its ad.
  const {ads, extraData, questionableId, questionableType, products} = post;
  if (ads && isSponsoredArticle(post)) {
    return <TextAdsArticle data={ads} post={post} analyticsTraits={sponsoredTraits(post, place)} />;
  }
  // Both parts of the reference are needed along with the data. When one is missing, or the footer
  // is off, the products get their turn.
  if (extraData && questionableId && questionableType && showFooter) {
    return (
      <CommentaryContent
        data={extraData}
        questionableId={questionableId}
        questionableType={questionableType}
        itemContainer="post_card"
      />
    );
  }
  if (!products?.length) return null;
  // Two sets of traits are in use: the list gets those of products, while a press is logged with
  // those of the post. `action` is spread last and so wins over a trait of that name.
  return (
    <ListProduct
      data={products}
      postId={post.id}
      listName={listName}
      analyticsTraits={productTraits(post, place)}
      onPressItem={action =>
        logEvent(FIREBASE_LOG_EVENT.postInstantEngage, {...engageTraits(post, place), action})
      }
    />
  );
}

const styles = StyleSheet.create({
  card: {backgroundColor: Colors.white500},
  title: {...Typography['16b'], color: Colors.ink900, paddingHorizontal: 16, paddingBottom: 8},
  text: {
    ...Typography['16r'],
    lineHeight: 24,
    color: Colors.ink900,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  more: {...Typography['16r'], color: Colors.ink400},
});
