import {memo, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PracticeDetailRecord} from '@/api/practice/records';
import {
  PracticePostDetailQnA,
  type PracticePostDetailQnAHandle,
} from '@/components/course/commentary/PracticePostDetailQnA';
import {PracticePostExperts} from '@/components/DailyPracticePost/Experts/PracticePostExperts';
import {PracticeReviewBox} from '@/components/products/reviews/PracticeReviewBox';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {Colors} from '@/theme';
import {LectureAdsBanner, type OpenedFrom} from './LectureAdsBanner';
import {PopupBanner, type PopupBannerHandle} from './PopupBanner';
import type {useCompletion} from './useCompletion';

type PracticeExchangeProps = OpenedFrom &
  Omit<ReturnType<typeof useCompletion>, 'leave'> & {
    componentId: string;
    practice: PracticeDetailRecord;
    showReviewBox: boolean;
  };

/** Under a practice the user has her say: she rates it, and asks about it. */
export const PracticeExchange = memo(function PracticeExchange({
  componentId,
  practice,
  showReviewBox,
  log,
  advertise,
  getReward,
  ...openedFrom
}: PracticeExchangeProps) {
  const questions = useRef<PracticePostDetailQnAHandle>(null);
  const popup = useRef<PopupBannerHandle>(null);
  const practiceId = practice.id ?? 0;
  const course = practice.practicable?.data;
  const courseId = course?.courseId ?? 0;

  function askQuestion() {
    log('practice_engage', {action: 'qna_button_click'});
    questions.current?.pushToCreateCourseQnAPost();
    getReward();
  }

  const thankForReview = () =>
    showWhenFree(componentId, Screens.ModalReviewSuccess, {
      title: 'Đánh giá của bạn đã được ghi nhận',
      content:
        'Chúng tôi sẽ không ngừng cải tiến sản phẩm để cho khách hàng có trải nghiệm hoàn hảo nhất!',
      btnTitle: 'TRỞ LẠI',
      onBack: advertise,
    });

  return (
    <>
      <PracticeReviewBox
        practiceId={practiceId}
        isShowBoxReview={showReviewBox}
        onCreateReviewSuccess={thankForReview}
      />
      <View style={styles.separator} />
      <LectureAdsBanner {...openedFrom} practiceData={practice} />
      <PracticePostExperts
        practice={practice}
        onNavigateToCreateQuestion={askQuestion}
        onPressCreateQuestionAds={() => popup.current?.show()}
      />
      <PracticePostDetailQnA
        ref={questions}
        practiceId={practiceId}
        practiceName={practice.name}
        practiceParentInfo={course}
        courseStatus={practice.courseStatus}
        enableRequestQnaData
        disableNavigateProfile
        passScreenGetReward={getReward}
      />
      <PopupBanner
        ref={popup}
        courseId={courseId}
        onPressBanner={() => log('ask_expert_CTA_click', {action: 'ask_expert_CTA_click'})}
      />
    </>
  );
});

const styles = StyleSheet.create({
  separator: {height: 8, marginTop: 12, marginBottom: 16, backgroundColor: Colors.ink50},
});
