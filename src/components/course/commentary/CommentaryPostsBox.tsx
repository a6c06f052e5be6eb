import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import type {QnAGroup} from '@/api/courses/records';
import {type Id, listOf} from '@/api/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {Statistic} from '@/components/PostCards/Statistic';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {EVENT} from '@/config/constants/events';
import {showToast} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {useUserActions} from '@/store/users/useUserActions';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {inviteToRegister} from '../banners/targets';
import {boxTraits} from '../boxTraits';
import {MoreQuestions, QuestionList} from './QuestionList';
import type {QuestionSubject} from './types';
import {useQuestions} from './useQuestions';

type CommentaryPostsBoxProps = QuestionSubject & {
  courseStatus?: number | null;
  configGroup?: QnAGroup | null;
  /** The lesson's own post; with it the box has a bar to like the lesson and to ask. */
  postId?: number | null;
  isLike?: number | null;
  numberLike?: number | null;
};

/** The newest question about a lesson or practice, and the way to all others. */
export function CommentaryPostsBox({
  courseStatus,
  configGroup,
  postId,
  isLike,
  numberLike,
  ...subject
}: CommentaryPostsBoxProps) {
  const userActions = useUserActions();
  const log = (event: string) => logUserInfo(event, boxTraits('qna', {...subject, courseStatus}));
  const {posts, count, othersCount, isLoading, ask, remove} = useQuestions(subject, {
    limit: 1,
    onLoaded: () => log(FIREBASE_LOG_EVENT.itemImpression),
  });

  const bar = useRef<Statistic>(null);
  useEffect(
    () => bar.current?.updateStatistic({...bar.current.state, numberComment: count}),
    [count],
  );

  const hasGroup = Boolean(configGroup?.groupId) && listOf(configGroup?.topics).length > 0;
  function askInGroup() {
    if (hasGroup) ask();
    else showToast({message: 'Hiện chưa thể hỏi dáp trong bài này!'});
  }
  useAppEvent(EVENT.requestCourseCommentary, (id: Id, type: string) => {
    if (Number(id) === Number(subject.objectId) && type === subject.objectType) askInGroup();
  });

  function askAsStudent() {
    if ((courseStatus ?? 0) <= PRACTICE_COURSE_STATUS.trial) {
      return inviteToRegister();
    }
    log(FIREBASE_LOG_EVENT.itemClick);
    askInGroup();
  }
  const openListing = () => openBare(Screens.CommentaryPostShowcase, {...subject, courseStatus});

  if (isLoading && !isNullOrEmpty(configGroup)) return <ProgressBar style={styles.loading} />;
  if (!hasGroup || (!postId && posts.length === 0 && othersCount <= 0)) return null;
  return (
    <View style={styles.box}>
      {postId ? (
        <Statistic
          ref={bar}
          postId={postId}
          isLiked={isLike === 1}
          numberLike={numberLike ?? 0}
          numberComment={count}
          userActions={userActions}
          onPressComment={askAsStudent}
          onPressSeeMoreComments={openListing}
        />
      ) : null}
      <QuestionList posts={posts} listName="" onDeletePost={remove} />
      {othersCount > 0 && <MoreQuestions count={othersCount} onPress={openListing} />}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {height: 114},
  box: {marginTop: 8, backgroundColor: Colors.white500},
});
