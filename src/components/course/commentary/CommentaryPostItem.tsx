// One question of a course, with its likes, its menu and the way to its answers.
import {memo} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {type ListTraits, useAnalytics} from '@/analytics';
import {followOf} from '@/api/follows';
import type {PostAuthor, PostRecord} from '@/api/posts/records';
import {usePostCard} from '@/api/posts/usePost';
import {useSendLike} from '@/api/posts/useSendLike';
import {menuKey} from '@/components/comments/menuKey';
import {TextButton} from '@/components/comments/TextButton';
import {LikeButton} from '@/components/elements/LikeButton';
import {TapArea} from '@/components/elements/TapArea';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images/Avatar';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {pushToPostDetail, pushToUserProfile, pushToVideoPosts, showToast} from '@/navigation';
import {requireLogin} from '@/navigation/guards';
import {Colors, Typography} from '@/theme';
import {QuestionBubble} from './QuestionBubble';
import {QuestionMedia} from './QuestionMedia';
import type {QuestionPost} from './types';
import {useQuestionMenu} from './useQuestionMenu';

export type CommentaryPostItemProps = {
  post: QuestionPost;
  index: number;
  onPressReply?: (post: PostRecord) => void;
  /** The line that tells of answers was pressed. */
  onPressMore?: (post: PostRecord) => void;
  onDeletePost?: (postId: number) => void;
  analyticsTraits?: ListTraits;
  /** Called before another screen opens. */
  passScreenGetReward?: () => void;
  disableNavigateProfile?: boolean;
};

const LONG_PRESS = 500;

/** The key keeps the state of one question from the next one that a list draws in its place. */
export const CommentaryPostItem = memo((props: CommentaryPostItemProps) => (
  <Question key={props.post.id} {...props} />
));

function openProfile({id, isFollow}: Pick<PostAuthor, 'id' | 'isFollow'> = {}) {
  if (id && id > 0) {
    pushToUserProfile({id}, followOf('user', id, isFollow === 1).updateFollowUser);
  } else showToast({message: 'Không thể truy cập trang cá nhân của người dùng này!'});
}

/** Its likes and answers live in the cached post, so the question and its own screens always agree. */
function useCurrent(question: PostRecord) {
  const {post} = usePostCard(question);
  const send = useSendLike(question);
  const isLiked = post.isLikePost === 1;
  return {
    current: post,
    isLiked,
    numberLike: post.numberLike ?? 0,
    numberComment: post.numberComment ?? 0,
    toggle: () => requireLogin(() => send(!isLiked)),
  };
}

function Question({
  post,
  index,
  onPressReply,
  onPressMore,
  onDeletePost,
  analyticsTraits,
  passScreenGetReward,
  disableNavigateProfile = false,
}: CommentaryPostItemProps) {
  const analytics = useAnalytics();
  const {current, isLiked, numberLike, numberComment, toggle} = useCurrent(post);

  const traits = {...analyticsTraits, position: index + 1};
  const log = (event: string) =>
    analytics.post?.(event, {...traits, post_id: post.id, ad_id: post.ads?.id ?? null});
  const onEngage = () => log(FIREBASE_LOG_EVENT.postInstantEngage);
  const openMenu = useQuestionMenu(post, {
    onEngage,
    onGone: () => onDeletePost?.(post.id),
  });

  const leaving = (go: () => void) => () => {
    passScreenGetReward?.();
    go();
  };
  const openAuthor = disableNavigateProfile
    ? () => {}
    : leaving(() => openProfile(post.user ?? undefined));
  const openPost = usePressDebounce(
    leaving(() => {
      log(FIREBASE_LOG_EVENT.postClick);
      pushToPostDetail(post.id, Boolean(post.videos?.[0]?.url), undefined, traits);
    }),
  );
  function openVideo() {
    log(FIREBASE_LOG_EVENT.postClick);
    const initialItem = {...post, isLikePost: Number(isLiked), numberLike};
    pushToVideoPosts({shouldLoadPost: true, initialItem});
  }

  if (post.isDisable) {
    return (
      <QuestionBubble post={post} onPressAuthor={openAuthor} hasPointer>
        <View style={styles.footer}>
          <Text style={styles.note}>Đang tải lên...</Text>
        </View>
      </QuestionBubble>
    );
  }

  const menu = {onLongPress: openMenu, delayLongPress: LONG_PRESS, ...menuKey(openMenu)};
  const answerer = numberComment > 0 && post.comments?.[0];
  return (
    <Pressable {...menu} accessible={false} tabIndex={-1} onPress={() => openPost()}>
      <QuestionBubble
        post={post}
        onPressAuthor={openAuthor}
        menu={menu}
        media={<QuestionMedia post={post} onPressVideo={openVideo} />}
      >
        <View style={styles.footer}>
          {post.createdAt ? (
            <TimeAgo live hasSuffix={false} date={post.createdAt} style={styles.note} />
          ) : null}
          <TextButton
            label={isLiked ? 'Đã thích' : 'Thích'}
            color={isLiked ? Colors.brandB : Colors.ink400}
            onPress={() => {
              onEngage();
              toggle();
            }}
          />
          <TextButton
            label="Trả lời"
            color={Colors.ink400}
            onPress={leaving(() => onPressReply?.(current))}
          />
          {numberLike > 0 && (
            <LikeButton
              isLike
              disabled
              size={16}
              label={String(numberLike)}
              labelStyle={styles.note}
              style={styles.likes}
            />
          )}
        </View>
        {answerer ? (
          <View style={styles.answers}>
            <Avatar
              source={{uri: answerer.user?.avatar}}
              size={24}
              onPress={() => openProfile(answerer.user ?? undefined)}
              aria-label={`Trang cá nhân của ${answerer.user?.name ?? ''}`}
            />
            <TapArea onPress={leaving(() => onPressMore?.(current))} style={styles.answersLink}>
              <Text numberOfLines={2} style={styles.note}>
                <Text style={styles.answerer}>{answerer.user?.name}</Text>
                {` đã trả lời  •  ${numberComment} câu trả lời`}
              </Text>
            </TapArea>
          </View>
        ) : null}
      </QuestionBubble>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  footer: {minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 16, paddingLeft: 12},
  note: {...Typography['12r'], color: Colors.ink400},
  likes: {marginLeft: 'auto'},
  answers: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 12, paddingBottom: 4},
  answersLink: {flex: 1, minHeight: 32, justifyContent: 'center'},
  answerer: {...Typography['12b'], color: Colors.ink900},
});
