import type {FlashListRef} from '@shopify/flash-list';
import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import type {CommentRecord, NewComment} from '@/api/posts';
import {listOf} from '@/api/records';
import {
  CommentForm,
  type CommentFormHandle,
  ItemComment,
  useCommentList,
  useRefreshedThread,
} from '@/components/comments';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PagedList} from '@/components/lists/PagedList';
import {usePagedList} from '@/components/lists/usePagedList';
import {requireLogin, type ScreenProps, showToast} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {askWorker} from '@/store/askWorker';
import {getCommentReplies} from '@/store/postDetail/actions';
import {useUserActions} from '@/store/users/useUserActions';
import {Colors} from '@/theme';

const PAGE_SIZE = 20;

/** One comment with all its replies. What is written here answers that comment. */
export function DetailComment({
  componentId,
  postId,
  comment,
  answered,
}: ScreenProps<typeof Screens.DetailComment>) {
  const dispatch = useDispatch();
  const userActions = useUserActions();
  const {bottom} = useSafeAreaInsets();
  const headId = comment?.id ?? 0;
  const {comments, actions} = useCommentList(postId, comment && [{...comment, replies: []}]);
  const [head] = comments;
  const replies = head?.replies ?? [];
  const list = useRef<FlashListRef<CommentRecord>>(null);
  const form = useRef<CommentFormHandle>(null);
  const noteChange = useRefreshedThread(postId);

  // The new reply stays on view while the older ones are still being loaded in front of it.
  const isFollowingEnd = useRef(false);
  const showEnd = () => requestAnimationFrame(() => list.current?.scrollToEnd({animated: true}));

  const pages = usePagedList({
    pageSize: PAGE_SIZE,
    offsetBy: 'received',
    async load({offset, isLoadMore}) {
      const thread = await askWorker<Pick<CommentRecord, 'replies'>>(
        ({callbackSuccess, callbackError}) =>
          dispatch(
            getCommentReplies(postId, headId, callbackSuccess, callbackError, offset, isLoadMore),
          ),
      );
      const page = listOf(thread.replies);
      actions.addPage(page, headId);
      if (isFollowingEnd.current) showEnd();
      isFollowingEnd.current &&= page.length === PAGE_SIZE;
      return page;
    },
  });

  const store = (written: NewComment, parentId: number) =>
    askWorker<CommentRecord | null | undefined>(({callbackSuccess, callbackError}) =>
      userActions.sendComment(postId, written, parentId, callbackSuccess, callbackError),
    );
  const send = (written: NewComment) => {
    if (!written.content && !written.image?.uri) return;
    requireLogin(() => {
      noteChange();
      actions.write(written, headId, store).then(noteChange);
      isFollowingEnd.current = true;
      showEnd();
    });
  };
  const like = (liked: CommentRecord, parentId?: number) => {
    noteChange();
    actions.toggleLiked(liked, parentId, noteChange);
  };
  const answer = (one: CommentRecord) => form.current?.answer(one);
  useEffect(() => {
    if (answered) form.current?.answer(answered);
  }, [answered]);

  return (
    <View style={styles.screen}>
      <PagedList
        list={pages}
        ref={list}
        data={replies}
        renderItem={({item: reply}) => (
          <ItemComment
            {...reply}
            forceShowTime
            showUserLabel
            isLiked={reply.isLike === 1}
            onPressLike={() => like(reply, headId)}
            onPressReplyComment={() => answer(reply)}
            onPressDelete={() => {
              noteChange();
              pages.stepBack();
              actions.remove(reply.id, headId, {onGone: noteChange});
            }}
            style={styles.reply}
          />
        )}
        ListHeaderComponent={
          head && (
            <ItemComment
              {...head}
              forceShowTime
              showUserLabel
              isLiked={head.isLike === 1}
              onPressLike={() => like(head)}
              onPressReplyComment={() => answer(head)}
              onPressDelete={() => {
                noteChange();
                userActions.deleteComment(
                  headId,
                  () => {
                    noteChange();
                    showToast({message: 'Đã xóa bình luận!'});
                    // Its replies went with it, and nothing can be answered here any more.
                    popScreen(componentId);
                  },
                  () => showToast({message: 'Đã xảy ra lỗi khi xóa bình luận!'}),
                  {postId},
                );
              }}
            />
          )
        }
        empty={null}
        canRefresh={false}
        onScrollBeginDrag={() => {
          isFollowingEnd.current = false;
        }}
        bounces={false}
        {...dragHidesKeyboard}
      />
      <CommentForm ref={form} form={`reply ${headId}`} onSendComment={send} />
      <View style={{height: bottom}} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  reply: {marginLeft: 56},
});
