// Completes the open practice when the user leaves it, or goes on from it to a question.
import {type RefObject, useState} from 'react';
import {Keyboard} from 'react-native';
import {useStore} from 'react-redux';
import {fieldsOf, type OnPracticeSubmit, type PracticeDetailRecord} from '@/api/practice/records';
import {postPracticeComplete, postWatchingTime} from '@/api/practice/requests';
import {practiceTraits} from '@/components/course/coursePractice/rules';
import {useTimeRead} from '@/components/course/useWatched';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {claimPoints, keepClaim, releaseClaim} from '@/components/loyalty/claimPoints';
import type {PracticeVideoHandle} from '@/components/VideoPlayer';
import type {WatchClock} from '@/components/video/ContextVideo/WatchClock';
import {FULL_PREGNANCY_COURSE_ID, PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {EVENT} from '@/config/constants/events';
import {goBack} from '@/navigation/goBack';
import {showToast} from '@/navigation/modals';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {logEvent} from '@/platform/analytics';
import {crashReporter} from '@/platform/crashReporter';
import {host} from '@/platform/navigation';
import type {RootState} from '@/store';
import {openPracticeSuccessPopup} from '@/store/english/actions';
import {selectWasSuccessPopupShownToday} from '@/store/english/slices';
import {
  type Effort,
  isEligible,
  isVideo,
  isWatchTimeAllowed,
  leavingTraits,
  markOf,
  PASSING_MARK,
  SUBMIT_FAILED,
} from './completion';

const TIME_EVENT = 'practice_video_update_time';

type Visit = {
  practice: PracticeDetailRecord;
  componentId: string;
  video: RefObject<PracticeVideoHandle | null>;
  /** The clock of that player. It counts on when a film that broke off has taken the player along. */
  clock: Pick<WatchClock, 'readAll'>;
  onSubmitCallback?: OnPracticeSubmit;
};

type Outcome = 'accepted' | 'refused' | 'failed';

export function useCompletion({practice, componentId, video, clock, onSubmitCallback}: Visit) {
  const store = useStore<RootState>();
  const practiceId = practice.id ?? 0;
  const secondsOpen = useTimeRead(isVideo(practice) ? undefined : `practice ${practiceId}`);
  /** On all visits. */
  const secondsSpent = () => (isVideo(practice) ? clock.readAll().duration : secondsOpen());
  const [visit] = useState(() => ({
    /** How many of them `TIME_EVENT` has told of. */
    secondsTold: secondsSpent(),
    isComplete: false,
    isLeaving: false,
    hasLeft: false,
    /** A completion has had no answer, and the user knows it. */
    hasFailed: false,
    sending: undefined as Promise<void> | undefined,
  }));
  const {courseStatus} = practice;
  const {courseId, courseName, unitId} = practice.practicable?.data ?? {};

  const log = useLatestCallback((event: string, fields: Record<string, string>) =>
    logEvent(event, {...practiceTraits(practiceId, courseId, courseStatus), ...fields}),
  );

  // The same practice may be open on another screen.
  useAppEvent(EVENT.completeDailyPractice, (completedId: number) => {
    if (completedId === Number(practiceId)) visit.isComplete = true;
  });

  function readEffort(): Effort {
    const played = video.current?.getPlayableParams();
    const watched = clock.readAll();
    return {
      elapsed: secondsOpen(),
      video: played || watched.duration > 0 ? {...played, ...watched} : undefined,
    };
  }

  /** The seconds that the event has not told of yet. */
  function takeSeconds() {
    const spent = secondsSpent();
    const seconds = spent - visit.secondsTold;
    visit.secondsTold = spent;
    return seconds;
  }

  /** At most once a day, and only to those who don't own the pregnancy course. */
  const advertise = useLatestCallback((place: string = componentId) => {
    if (courseStatus === PRACTICE_COURSE_STATUS.own || courseId !== FULL_PREGNANCY_COURSE_ID)
      return;
    if (selectWasSuccessPopupShownToday(store.getState())) return;
    const vemaloProductId = practice.registerAdvertise?.vemaloProductId;
    const course = {courseId, courseName, courseStatus, vemaloProductId};
    showWhenFree(place, Screens.ModalPracticeSuccessAd, {practiceId, ...course});
    store.dispatch(openPracticeSuccessPopup());
  });

  async function send(mark: number): Promise<Outcome> {
    keepClaim({practiceId});
    const answer = await postPracticeComplete(practiceId, mark, PASSING_MARK).catch(
      () => 'failed' as const,
    );
    if (answer === 'failed' || answer?.status !== 1) {
      releaseClaim({practiceId}, {isRefused: answer !== 'failed'});
      showToast({message: SUBMIT_FAILED});
      visit.hasFailed ||= answer === 'failed';
      return answer === 'failed' ? answer : 'refused';
    }
    visit.isComplete = true;
    try {
      onSubmitCallback?.(mark, answer.data?.passed);
    } catch (error) {
      crashReporter.recordError(error);
    }
    return 'accepted';
  }

  async function reward(place = componentId) {
    await claimPoints({practiceId}, place);
    advertise(place);
  }

  const isDue = () => isEligible(practice) && !visit.isComplete;

  async function completeInPlace(mark: number) {
    const outcome = await send(mark);
    visit.sending = undefined;
    if (outcome === 'accepted') reward();
  }

  function reportWatching() {
    const {postId} = fieldsOf(practice.content);
    const played = video.current?.getPlayableParams();
    if (!postId || !played || played.duration <= 0 || played.videoDuration <= 0) return;
    log(TIME_EVENT, {
      duration: String(takeSeconds()),
      last_position: String(played.lastPosition),
      video_duration: String(played.videoDuration),
      post_id: String(postId),
    });
    const course = {courseId: courseId ?? undefined, unitId: unitId ?? undefined};
    postWatchingTime({...played, ...course, postId, practiceId}).catch(() => {});
    video.current?.resetPlayableTimer();
  }

  /** The user goes to another screen, and the practice stays open under it. */
  const getReward = useLatestCallback(() => {
    const mark = markOf(practice, readEffort());
    if (isDue() && mark >= PASSING_MARK && !visit.isLeaving)
      visit.sending ??= completeInPlace(mark);
    if (isWatchTimeAllowed(practice)) reportWatching();
  });

  async function close() {
    if (visit.hasLeft) return;
    visit.hasLeft = true;
    await goBack(componentId);
  }

  /**
   * Leaving is the completion: the screen closes once the service has answered. After a failure the
   * next try doesn't hold her any more, and neither does a silent service when she presses again.
   */
  const leave = useLatestCallback(async () => {
    if (visit.isLeaving) return close();
    visit.isLeaving = true;
    Keyboard.dismiss();
    await visit.sending;
    if (visit.hasLeft || !isDue()) return close();
    const effort = readEffort();
    log(TIME_EVENT, leavingTraits(practice, takeSeconds(), effort.video));
    const mayLeave = visit.hasFailed;
    const opener = host.openerOf(componentId);
    const sending = send(markOf(practice, effort));
    if (!mayLeave && (await sending) === 'failed') {
      visit.isLeaving = false;
      return;
    }
    await close();
    if ((await sending) === 'accepted') reward(opener);
  });

  return {log, advertise, getReward, leave};
}
