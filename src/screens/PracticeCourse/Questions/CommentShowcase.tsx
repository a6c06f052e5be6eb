/*
 * Shows the answers to one question in a paged list, with a form below for writing another. Pages
 * that the list reads go into the comments through actions.addPage, and a written answer goes
 * through actions.write, which gets a function for storing it. The number for the title is kept
 * apart from the comments, so sending and deleting each have to correct it as well. A press on
 * reply reaches the form through its ref.
 */
import type {FlashListRef} from '@shopify/flash-list';
import {useCallback, useRef} from 'react';
import {useDispatch} from 'react-redux';
import {logPostEvent} from '@/analytics/events';
import type {CommentRecord, NewComment} from '@/api/posts';
import {
  CommentForm,
  type CommentFormHandle,
  Comments,
  useCommentCount,
  useCommentList,
} from '@/components/comments';
import {useCommentPages, useDeletedComments} from '@/components/comments/useCommentPages';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PagedList} from '@/components/lists/PagedList';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {askWorker} from '@/store/askWorker';
import {sendComment} from '@/store/posts/actions';
import {QuestionsScreen} from './QuestionsScreen';

/** The answers to one question, newest first. */
export function CommentShowcase({componentId, post}: ScreenProps<typeof Screens.CommentShowcase>) {
  const dispatch = useDispatch();
  // Without a post the id is 0, and that number goes into the requests, the form's name and the
  // log.
  const postId = post?.id ?? 0;
  const {comments, actions} = useCommentList(postId, [], post?.comments);
  const [title, addToCount] = useCommentCount(post);
  const list = useRef<FlashListRef<CommentRecord>>(null);
  const form = useRef<CommentFormHandle>(null);

  const pages = useCommentPages(postId, actions.addPage);
  const {stepBack} = pages;

  // Turns the two callbacks of the dispatched action into a promise, so that actions.write can
  // wait for the outcome. A parentId of 0 means an answer to the question itself.
  const store = (written: NewComment, parentId: number) =>
    askWorker<CommentRecord | null | undefined>(({callbackSuccess, callbackError}) =>
      dispatch(sendComment(postId, written, parentId, callbackSuccess, callbackError)),
    );

  async function send(written: NewComment) {
    const parentId = written.replyTo?.commentId ?? 0;
    // Counts the answer before the request has ended. With 4 answers the count is 5 at once, and
    // goes back to 4 below if write gives a falsy result.
    addToCount(1);
    // A reply stands under its comment, where the user is looking.
    if (!parentId) requestAnimationFrame(() => list.current?.scrollToTop({animated: true}));
    if (await actions.write(written, parentId, store)) {
      // The id comes after the spread, so it is in the event even when post is undefined, which
      // spreads to nothing.
      return logPostEvent(FIREBASE_LOG_EVENT.postComment, {...post, id: postId});
    }
    addToCount(-1);
  }

  // Reads the ref at the press and not at render, so it needs no dependencies and stays the same
  // function for the items.
  const onPressReply = useCallback((comment: CommentRecord) => form.current?.answer(comment), []);

  const onDeleteComment = useDeletedComments(stepBack, addToCount);

  return (
    <QuestionsScreen
      componentId={componentId}
      title={title}
      footer={<CommentForm ref={form} form={`comment ${postId}`} onSendComment={send} />}
    >
      <PagedList
        ref={list}
        list={pages}
        data={comments}
        renderItem={({item}) => (
          <Comments
            comment={item}
            postId={postId}
            actions={actions}
            onPressReply={onPressReply}
            onDeleteComment={onDeleteComment}
          />
        )}
        empty={null}
        canRefresh={false}
        bounces={false}
        showsVerticalScrollIndicator={false}
        {...dragHidesKeyboard}
        maintainVisibleContentPosition={{disabled: true}}
      />
    </QuestionsScreen>
  );
}
