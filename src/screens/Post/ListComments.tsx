import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {useCallback, useRef} from 'react';
import {Keyboard, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {getPostContent} from '@/analytics';
import {type CommentRecord, type NewComment, type PostRecord, sendComment} from '@/api/posts';
import {
  CommentForm,
  type CommentFormHandle,
  Comments,
  useCommentCount,
  useCommentList,
  usePages,
} from '@/components/comments';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {requireLogin, type ScreenProps} from '@/navigation';
import {Navigation} from '@/navigation/Navigation';
import type {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {getPostComments} from '@/store/postDetail/actions';
import {Colors, Typography} from '@/theme';

const PAGE_SIZE = 10;

/** The comments of a video, in a sheet over it. */
export function ListComments({
  componentId,
  post,
  onPressClose,
  analyticsTraits,
  isValidLocationToAnswerStudentQuestion,
}: ScreenProps<typeof Screens.ListCommentsVideo>) {
  const dispatch = useDispatch();
  const window = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  const postId = post?.id ?? 0;
  const {comments, actions} = useCommentList(postId);
  const [count, addToCount] = useCommentCount(post);
  const list = useRef<FlashListRef<CommentRecord>>(null);
  const form = useRef<CommentFormHandle>(null);
  const answered = useRef(0);

  const {isLoading, loadNext, stepBack} = usePages<CommentRecord>({
    size: PAGE_SIZE,
    load: offset =>
      new Promise((resolve, reject) => {
        dispatch(getPostComments(postId, offset, resolve, reject, 'newest'));
      }),
    onPage: actions.addPage,
  });

  const dismiss = useCallback(() => {
    Keyboard.dismiss();
    Navigation.dismissModal(componentId).catch(() => {});
  }, [componentId]);
  const close = usePressDebounce(() => {
    dismiss();
    onPressClose?.();
  });
  useAndroidBackHandler(() => {
    close();
    return true;
  }, componentId);

  const store = (written: NewComment, parentId: number) =>
    sendComment(written, postId, parentId, isValidLocationToAnswerStudentQuestion);
  const send = (written: NewComment) =>
    requireLogin(async () => {
      const parentId = answered.current;
      answered.current = 0;
      addToCount(1);
      requestAnimationFrame(() => list.current?.scrollToOffset({offset: 0, animated: true}));
      if (await actions.write(written, parentId, store)) {
        const action = parentId > 0 ? 'Reply comment' : 'Comment';
        logEvent(FIREBASE_LOG_EVENT.postEngage, {...analyticsTraits, action, ...traitsOf(post)});
      } else {
        addToCount(-1);
      }
    });

  const answer = useCallback(({id, user}: CommentRecord) => {
    answered.current = id;
    form.current?.replaceReplyTo({id: String(user?.id ?? 0), name: user?.name ?? ''});
  }, []);
  const forget = useCallback(
    (deleted: number) => {
      stepBack();
      addToCount(-deleted);
    },
    [stepBack, addToCount],
  );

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
          <Text role="heading" style={styles.title}>{`Bình luận (${count})`}</Text>
          <Button icon="ic-close" iconSize={16} onPress={() => close()} style={styles.close} />
        </View>
        {isLoading && comments.length === 0 ? (
          <ProgressBar style={styles.list} />
        ) : (
          <View style={styles.list}>
            <FlashList
              ref={list}
              data={comments}
              keyExtractor={({id}) => String(id)}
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
              ListFooterComponent={<ProgressBar loading={isLoading} style={styles.footer} />}
              onEndReached={loadNext}
              onEndReachedThreshold={0.5}
              // A new comment comes first, and the list moves up to it.
              maintainVisibleContentPosition={{disabled: true}}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode="on-drag"
            />
          </View>
        )}
        <CommentForm
          ref={form}
          onSendComment={send}
          onClearComment={() => {
            answered.current = 0;
          }}
        />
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
  footer: {height: 48},
});
