/*
 * Lays a post out as a list of fixed rows between a header and a comment form, and ties these
 * together. Much of the code keeps the list at the right place: it can open at the comments, hold
 * them there while attachments load, and return to them after a comment is sent. Refs carry that
 * state, because it steers scrolling and needs no redraw. The form is also driven through a ref,
 * when the user wants to comment or to reply.
 */
import {type ReactNode, useCallback, useRef} from 'react';
import {FlatList, Keyboard, StyleSheet, View, type ViewToken} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {CommentRecord, NewComment, PostRecord} from '@/api/posts';
import {
  CommentForm,
  type CommentFormHandle,
  PostDetailComments,
  useSendComment,
} from '@/components/comments';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {PostHeader, usePostDirection, usePostOptions} from '@/components/PostCards';
import {PostStatistic} from '@/components/PostCards/PostStatistic';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ParamsOf} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Constants} from '@/theme';
import {PostAttachment} from './PostAttachment';
import {PostBody} from './PostBody';
import type {SourceTraits} from './reports';
import {usePostReports} from './usePostReports';

/**
 * Top to bottom order on the screen. 'attachmentEnd' draws nothing; it marks the place whose
 * coming into view tells that the products above it were reached.
 */
const ROWS = ['body', 'attachment', 'attachmentEnd', 'statistic', 'comments', 'end'] as const;
type Row = (typeof ROWS)[number];

/** Stays visible above the comments that the screen opened at. */
const ABOVE_COMMENTS = 16;
const SPACE_AT_END = 56;
/**
 * Milliseconds after sending during which a change of size still brings the comments back into
 * view.
 */
const SENT_SHOWS_WITHIN = 1500;

/** What the list's type leaves out. */
type Scroller = {getInnerViewRef(): View | null; scrollToEnd(): void};
/**
 * The cast goes through unknown because the declared type lacks these two methods. Gives undefined
 * while the list isn't mounted.
 */
const scrollerOf = (list: FlatList<Row> | null) =>
  list?.getScrollResponder() as unknown as Scroller | undefined;

type PostViewProps = {
  post: PostRecord;
  params: ParamsOf<typeof Screens.PostDetail>;
  /** The traits of the list that the post was opened from. */
  source?: SourceTraits;
  engagement: Record<string, unknown>;
  onPressBack: () => void;
  onRefresh: () => void;
};

export function PostView({
  post,
  params,
  source,
  engagement,
  onPressBack,
  onRefresh,
}: PostViewProps) {
  const {color, action, priorityCommentId, post_position: position} = params;
  const list = useRef<FlatList<Row>>(null);
  const form = useRef<CommentFormHandle>(null);
  const commentsBox = useRef<View>(null);
  const insets = useSafeAreaInsets();

  const {directToUserProfile, viewImages} = usePostDirection(0, post, source);
  const {openOptionsMenu, sharePost} = usePostOptions(
    post,
    FIREBASE_LOG_EVENT.postEngage,
    engagement,
  );
  const {onEngage, onProductsSeen} = usePostReports({
    post,
    position,
    source,
    engagement,
  });
  const pressMedia = usePressDebounce(viewImages);

  // Used up by the first layout of the comments. Either a comment to put first or the action
  // 'view-comments' sets it.
  const opensAtComments = useRef(Boolean(priorityCommentId) || action === 'view-comments');
  // True from that opening jump until the user first touches the screen.
  const staysAtComments = useRef(false);
  // Measures the comments against the list's inner content, not the window, so the result is an
  // offset that holds wherever the list stands. Comments at 900 scroll it to 884. Does nothing
  // before the list is mounted.
  const scrollToComments = useCallback(() => {
    const content = scrollerOf(list.current)?.getInnerViewRef();
    if (!content) return;
    commentsBox.current?.measureLayout(content, (_left, top) =>
      list.current?.scrollToOffset({offset: top - ABOVE_COMMENTS, animated: false}),
    );
  }, []);
  // Runs at each layout of the comments, but the cleared flag makes just the first one scroll.
  // Without it, every comment that loads would pull the reader back.
  const showComments = useCallback(() => {
    if (!opensAtComments.current) return;
    opensAtComments.current = false;
    staysAtComments.current = true;
    scrollToComments();
  }, [scrollToComments]);
  // What is attached may load later than the comments, and would push them out of view.
  const onAttachmentGrown = () => {
    if (staysAtComments.current) scrollToComments();
  };
  // Asked before the children get the touch. The false leaves the touch to them, so taps and drags
  // work as usual; the handler merely notes that the user has taken over and that late attachments
  // may no longer move the list.
  const onTouch = () => {
    staysAtComments.current = false;
    return false;
  };

  const writeComment = () => {
    // The list's own way counts on the places that its rows had when they were first drawn.
    scrollerOf(list.current)?.scrollToEnd();
    form.current?.focus();
  };
  // Starting at 0 puts the last sending far in the past, so the layouts of the first draw don't
  // count as following a sent comment.
  const sentAt = useRef(0);
  const send = useSendComment(post, engagement, params.isValidLocationToAnswerStudentQuestion);
  const sendComment = (comment: NewComment) => {
    Keyboard.dismiss();
    const answeredId = comment.replyTo?.commentId;
    send(comment, answeredId);
    // A reply shows where she reads, under the comment that it answers. A new comment comes first.
    if (answeredId) return;
    // Set before the scroll, so that the size changes that follow find it. If one comes 400 ms
    // later, onGrown scrolls again; at 1500 ms or more it leaves the list alone.
    sentAt.current = Date.now();
    scrollToComments();
  };
  // By the sent comment, which is drawn only now, and by the room that the emptied form leaves.
  const onGrown = () => {
    if (Date.now() - sentAt.current < SENT_SHOWS_WITHIN) scrollToComments();
  };
  // Reaches the form through its ref and so depends on nothing; the comments get the same function
  // at each draw.
  const reply = useCallback(
    (comment: CommentRecord, parentId: number) => form.current?.answer(comment, parentId),
    [],
  );

  // React Native refuses a different onViewableItemsChanged once the list is mounted, so this
  // relies on onProductsSeen keeping its identity. The changed rows include those that left the
  // view, so the marker reports at either change.
  const onRowsSeen = useCallback(
    ({changed}: {changed: ViewToken<Row>[]}) => {
      if (changed.some(({item}) => item === 'attachmentEnd')) onProductsSeen();
    },
    [onProductsSeen],
  );

  // Built anew at each draw and picked by name in renderItem. The Record type demands an entry for
  // each name in ROWS, so a new row can't be forgotten. A priorityCommentId that is no number, or
  // is 0, reaches the comments as null.
  const rows: Record<Row, ReactNode> = {
    body: <PostBody post={post} color={color} onPressMedia={pressMedia} onEngage={onEngage} />,
    attachment: (
      <View onLayout={onAttachmentGrown}>
        <PostAttachment post={post} source={source} onEngage={onEngage} />
      </View>
    ),
    attachmentEnd: null,
    statistic: (
      <PostStatistic
        post={post}
        traits={source}
        currentView="post_detail"
        onPressComment={writeComment}
        onPressShare={sharePost}
      />
    ),
    comments: (
      <PostDetailComments
        post={post}
        priorityCommentId={Number(priorityCommentId) || null}
        refContainerView={commentsBox}
        onLayout={showComments}
        onPressReply={reply}
      />
    ),
    end: null,
  };

  // The form stands outside the list, so it stays in place while the post scrolls. Its name holds
  // the post's id, which keeps an unsent text with its own post.
  return (
    <View
      onStartShouldSetResponderCapture={onTouch}
      style={[styles.page, {paddingTop: insets.top}]}
    >
      <PostHeader
        post={post}
        onPressBack={onPressBack}
        onPressWriter={directToUserProfile}
        onPressOption={openOptionsMenu}
      />
      <FlatList
        ref={list}
        data={ROWS}
        renderItem={({item}) => <>{rows[item]}</>}
        keyExtractor={(_row, index) => `${post.id}-${index}`}
        initialNumToRender={2}
        maxToRenderPerBatch={2}
        // What has been drawn stays: a video goes on, and a reply keeps its target.
        windowSize={1000}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
        // Pictures and texts that arrive late don't move what is being read.
        maintainVisibleContentPosition={keepPlace}
        {...dragHidesKeyboard}
        keyboardShouldPersistTaps="handled"
        onViewableItemsChanged={onRowsSeen}
        onContentSizeChange={onGrown}
        onLayout={onGrown}
        contentContainerStyle={styles.content}
      />
      <CommentForm ref={form} form={`comment ${post.id}`} onSendComment={sendComment} />
      <View style={{height: insets.bottom}} />
    </View>
  );
}

/**
 * Index 0 lets any row, from the first on, serve as the one that is held in place.
 */
const keepPlace = {minIndexForVisible: 0};

/**
 * The padding counts towards the minimum height: in a window of 800 the content is at least 744
 * high, with its last 56 left empty.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  content: {
    minHeight: Constants.windowHeight - SPACE_AT_END,
    paddingBottom: SPACE_AT_END,
  },
});
