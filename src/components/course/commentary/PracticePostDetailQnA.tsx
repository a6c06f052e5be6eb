import {type Ref, useImperativeHandle} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAnalytics} from '@/analytics';
import {logUserInfo} from '@/analytics/events';
import type {PostRecord} from '@/api/posts/records';
import type {PracticeParentInfo} from '@/api/practice/records';
import type {Id} from '@/api/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {MoreQuestions, openAnswers, QuestionList} from './QuestionList';
import type {QuestionSubject} from './types';
import {useQuestions} from './useQuestions';

export type PracticePostDetailQnAHandle = {pushToCreateCourseQnAPost(): void};

type PracticePostDetailQnAProps = {
  ref?: Ref<PracticePostDetailQnAHandle>;
  practiceId: Id;
  practiceName?: string | null;
  practiceParentInfo?: PracticeParentInfo | null;
  courseStatus?: number | null;
  qnaLimit?: number;
  /** The section loads its questions itself; otherwise it starts from `qnaPosts`. */
  enableRequestQnaData?: boolean;
  qnaPosts?: PostRecord[] | null;
  qnaPostsCount?: number | null;
  disableNavigateProfile?: boolean;
  /** Called before the user leaves the practice for another screen. */
  passScreenGetReward?: () => void;
};

/** The questions under a practice. Each practice starts a section of its own. */
export const PracticePostDetailQnA = (props: PracticePostDetailQnAProps) => (
  <Section key={props.practiceId} {...props} />
);

function Section({
  ref,
  practiceId,
  practiceName,
  practiceParentInfo: course,
  courseStatus,
  qnaLimit = 6,
  enableRequestQnaData,
  qnaPosts,
  qnaPostsCount,
  disableNavigateProfile,
  passScreenGetReward,
}: PracticePostDetailQnAProps) {
  const analytics = useAnalytics();
  const subject: QuestionSubject = {
    objectId: practiceId,
    objectType: 'practice',
    objectDesc: course?.courseName ?? undefined,
    objectTitle: practiceName ?? undefined,
    objectImage: course?.courseBanner ?? '',
    courseVemaloId: course?.vemaloId ?? undefined,
    courseId: course?.courseId ?? undefined,
    unitId: course?.unitId ?? undefined,
  };
  const {posts, othersCount, isLoading, ask, remove} = useQuestions(subject, {
    limit: qnaLimit,
    given: enableRequestQnaData ? undefined : {posts: qnaPosts, numberPost: qnaPostsCount},
  });
  useImperativeHandle(ref, () => ({pushToCreateCourseQnAPost: ask}));

  const log = (action: string) =>
    logUserInfo('practice_engage', {
      practice_id: String(practiceId),
      course_id: String(course?.courseId),
      status: String(courseStatus),
      ...analytics.properties?.(),
      action,
    });

  function openListing() {
    passScreenGetReward?.();
    log('see_more_qna_posts');
    openBare(Screens.CommentaryPostShowcase, {...subject, courseStatus});
  }

  if (isLoading) return <ProgressBar style={styles.loading} />;
  return (
    <View>
      <QuestionList
        posts={posts}
        disableNavigateProfile={disableNavigateProfile}
        passScreenGetReward={passScreenGetReward}
        onOpenAnswers={post => {
          log('reply_qna_post_button_click');
          openAnswers(post);
        }}
        onDeletePost={postId => {
          log('delete_qna_post');
          remove(postId);
        }}
      />
      {othersCount > 0 && <MoreQuestions count={othersCount} onPress={openListing} />}
    </View>
  );
}

const styles = StyleSheet.create({loading: {height: 114}});
