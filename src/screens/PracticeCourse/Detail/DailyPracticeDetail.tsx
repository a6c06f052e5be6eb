import {Keyboard} from 'react-native';
import {useDispatch} from 'react-redux';
import {requestCourseAdConfigs} from '@/api/feed/requests';
import {openPractice} from '@/components/course/coursePractice/openPractice';
import {hasFullAccess} from '@/components/course/coursePractice/rules';
import {useLoaded} from '@/components/hooks/useLoaded';
import {Deleted} from '@/components/placeholders/Deleted';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Loading} from '@/components/placeholders/Loading';
import {hasOwnScreen} from '@/config/constants/practices';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {useSignIns} from '@/session/endedSignIn';
import type {AppDispatch} from '@/store';
import {Instead} from '../Instead';
import {readPractice} from '../readPractice';
import {PracticeView} from './PracticeView';

/** One practice that is watched, listened to or read. Links lead here with any other one too. */
export function DailyPracticeDetail({
  componentId,
  ...opened
}: ScreenProps<typeof Screens.DailyPracticeDetail>) {
  const {practiceId, currentWeek, pregDate, pregDateActive, onSubmitCallback} = opened;
  const dispatch = useDispatch<AppDispatch>();
  const {data, hasFailed, retry} = useLoaded(async () => {
    // A link or a notification may open the practice before the feed has read what may be offered.
    const offers = requestCourseAdConfigs().catch(() => {});
    const [found] = await Promise.all([readPractice(dispatch, practiceId), offers]);
    return found;
  }, useSignIns());

  function close() {
    Keyboard.dismiss();
    goBack(componentId);
  }

  if (!data)
    return hasFailed ? <LoadFailed onRetry={retry} onBack={close} /> : <Loading onBack={close} />;
  const {practice, ratings} = data;
  if (!practice) {
    return (
      <Deleted
        title="Không tìm thấy nội dung bài học"
        content="Bài học không tồn tại hoặc đã bị xoá!"
        onPressBack={close}
      />
    );
  }
  if (hasOwnScreen(practice.type ?? opened.announced?.type)) {
    const open = () => openPractice(practice, opened);
    return <Instead componentId={componentId} open={open} onBack={close} />;
  }
  return (
    <PracticeView
      componentId={componentId}
      loaded={practice}
      showReviewBox={hasFullAccess(practice.courseStatus) && Boolean(ratings?.isShowBoxReview)}
      currentWeek={currentWeek}
      pregDate={pregDate}
      pregDateActive={pregDateActive}
      onSubmitCallback={onSubmitCallback}
    />
  );
}
