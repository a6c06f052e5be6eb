import type {FlashListRef} from '@shopify/flash-list';
import {useCallback, useRef} from 'react';
import {Keyboard, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {getPostContent} from '@/analytics';
import {type CommentRecord, type NewComment, type PostRecord, sendComment} from '@/api/posts';
import {
  CommentForm,
  type CommentFormHandle,
  Comments,
  useCommentCount,
  useCommentList,
} from '@/components/comments';
import {useCommentPages, useDeletedComments} from '@/components/comments/useCommentPages';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {useBackKey} from '@/components/hooks/useBackKey';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PagedList} from '@/components/lists/PagedList';
import {closeModal} from '@/components/modals/closeModal';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {requireLogin, type ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Colors, Typography} from '@/theme';

/** The comments of a video, in a sheet over it. */
export function ListComments({
  componentId,
  post,
  onPressClose,
  analyticsTraits,
  isValidLocationToAnswerStudentQuestion,
}: ScreenProps<typeof Screens.ListCommentsVideo>) {
  const window = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  const postId = post?.id ?? 0;
  const {comments, actions} = useCommentList(postId, [], post?.comments);
  const [title, addToCount] = useCommentCount(post);
  const list = useRef<FlashListRef<CommentRecord>>(null);
  const form = useRef<CommentFormHandle>(null);

  const pages = useCommentPages(postId, actions.addPage, {offsetBy: 'received'});

  const dismiss = useCallback(() => {
    Keyboard.dismiss();
    closeModal(componentId);
  }, [componentId]);
  const close = usePressDebounce(() => {
    dismiss();
    onPressClose?.();
  });
  useBackKey(close);

  const store = (written: NewComment, parentId: number) =>
    sendComment(written, postId, parentId, isValidLocationToAnswerStudentQuestion);
  const send = (written: NewComment) =>
    requireLogin(async () => {
      const parentId = written.replyTo?.commentId ?? 0;
      addToCount(1);
      requestAnimationFrame(() => list.current?.scrollToOffset({offset: 0, animated: true}));
      if (await actions.write(written, parentId, store)) {
        const action = parentId > 0 ? 'Reply comment' : 'Comment';
        logEvent(FIREBASE_LOG_EVENT.postEngage, {...analyticsTraits, action, ...traitsOf(post)});
      } else {
        addToCount(-1);
      }
    });

  const answer = useCallback((comment: CommentRecord) => form.current?.answer(comment), []);
  const forget = useDeletedComments(pages.stepBack, addToCount);

  return (
    <View style={styles.screen}>
      <Touchable
        aria-label="Đóng bình luận"
        activeOpacity={1}
        onPress={() => close()}
        style={styles.outside}
      />
      <View style={[styles.sheet, {height: window.height * 0.73}]}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Button icon="ic-close" iconSize={16} onPress={() => close()} style={styles.close} />
        </View>
        <View style={styles.list}>
          <PagedList
            list={pages}
            ref={list}
            data={comments}
            renderItem={({item}) => (
              <Comments
                comment={item}
                postId={postId}
                actions={actions}
                onPressItem={dismiss}
                onPressReply={answer}
                onDeleteComment={forget}
              />
            )}
            empty={null}
            canRefresh={false}
            // A new comment comes first, and the list moves up to it.
            maintainVisibleContentPosition={{disabled: true}}
            {...dragHidesKeyboard}
          />
        </View>
        <CommentForm ref={form} form={`comment ${postId}`} onSendComment={send} />
        <View style={{height: bottom}} />
      </View>
    </View>
  );
}

const traitsOf = (post?: Partial<PostRecord>) => ({
  post_id: String(post?.id),
  ad_type: String(post?.ads?.type),
  ad_id: Number(post?.ads?.id) > 0 ? String(post?.ads?.id) : 'null',
  ...getPostContent(post),
});

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end'},
  outside: {flex: 1},
  sheet: {
    // Above the keyboard there may be less room than its height asks for.
    maxHeight: '100%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.white500,
  },
  header: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.ink100,
  },
  title: {...Typography['16b'], color: Colors.ink900},
  close: {position: 'absolute', right: 0, width: 48, height: 48},
  list: {flex: 1},
});
