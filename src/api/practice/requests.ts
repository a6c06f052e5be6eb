// Requests of the daily practices. Each resolves to the envelope and rejects as `request` does.
import {EVENT} from '@/config/constants/events';
import {crashReporter} from '@/platform/crashReporter';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import type {ApiResponse} from '../config';
import type {WatchingVideoTimes} from '../courses/records';
import {url} from '../endpoints';
import {accepted} from '../envelope';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import {sendOrFind} from '../sendOrFind';
import type {
  AssistantCourse,
  CourseSalesInfo,
  PracticeDetailRecord,
  PracticeFolderRecord,
  PracticeVerdict,
  PregnancyPracticeProgress,
  RecommendedPractice,
} from './records';

const call = <Data>(address: string, method?: string, body?: unknown) =>
  request<ApiResponse<Data> | undefined>(address, method, body);

const ofPractice = (practiceId?: Id, action?: string, query?: Query | null) =>
  getRequestUrl(url.practices, {parentId: practiceId, action}, query);

const ofCourse = (courseId: Id | undefined, action: string, query: Query) =>
  getRequestUrl(url.courses, {parentId: courseId, action}, query);

/**
 * Being done says little of a practice that was done before, so its mark has to be the one that was sent.
 * A record may lack it.
 */
async function findMark(practiceId: Id | undefined, mark: number, doneFrom: number) {
  const record = accepted(await call<PracticeDetailRecord>(ofPractice(practiceId)));
  const mayBeTaken = record && (record.isComplete || mark < doneFrom);
  const isTaken = mayBeTaken && Number(record.mark ?? mark) === mark;
  return isTaken ? {status: 1, data: {}} : undefined;
}

/** Every list that shows the practice hears of an accepted completion, unless it left it undone. */
async function complete(
  practiceId: Id | undefined,
  mark: number,
  doneFrom: number,
  query?: Query,
  body?: unknown,
) {
  const address = ofPractice(practiceId, url.complete, query);
  const answer = await sendOrFind(
    () => call<PracticeVerdict>(address, 'POST', body),
    () => findMark(practiceId, mark, doneFrom),
  );
  try {
    if (answer?.status === 1 && (mark >= doneFrom || answer.data?.passed))
      Services.EventEmitter.emit(EVENT.completeDailyPractice, Number(practiceId), mark);
  } catch (error) {
    // It is completed, whatever a list makes of it.
    crashReporter.recordError(error);
  }
  return answer;
}

/** The mark goes from 0 to 100. Below `doneFrom` the practice is done only if the service says so. */
export const postPracticeComplete = (practiceId: Id | undefined, mark: number, doneFrom = 0) =>
  complete(practiceId, mark, doneFrom, {mark});

/** The practices of a school lesson send their mark in the body. */
export const postLessonPracticeComplete = (practiceId: Id, mark: number) =>
  complete(practiceId, mark, 0, undefined, {mark});

export const postWatchingTime = (report: WatchingVideoTimes) =>
  call(getRequestUrl(url.updateWatchingVideoTimes), 'POST', report);

/** The service picks the content's media by the device. */
export function fetchPracticeForDevice<Practice>(practiceId: Id) {
  const {deviceName, osName} = Storage.deviceInfo;
  return call<Practice>(ofPractice(practiceId, undefined, {deviceName, osName}));
}

export const fetchPracticePost = <Post>(practiceId?: Id) =>
  call<Post>(ofPractice(practiceId, url.practicePost));

export const fetchPracticeSuggestions = (practiceId?: Id) =>
  call<RecommendedPractice[]>(ofPractice(practiceId, url.suggest));

export function fetchVideoLink(vemaloCourseId?: Id | null, postId?: Id | null) {
  const parts = {
    parentId: vemaloCourseId ?? undefined,
    partial: url.post,
    subId: postId ?? undefined,
    action: 'play',
  };
  return call<{cdn?: string | null}>(getRequestUrl(url.course, parts, {isLock: false}), 'POST');
}

export const fetchPracticeProgress = (courseId: Id | undefined, viewWeek: number) =>
  call<PregnancyPracticeProgress>(ofCourse(courseId, url.practiceProgress, {viewWeek}));

export const fetchInstructions = (courseId?: Id) =>
  call<unknown>(ofCourse(courseId, url.instructions, {story: 1}));

type AssistantAnswer = Omit<AssistantCourse, 'id' | 'name' | 'type'> & {
  course?: AssistantCourse | null;
};

export const fetchAssistantCourse = () =>
  call<AssistantAnswer>(getRequestUrl(url.assistance, {action: url.pregnant}));

export const fetchPracticeFolder = (folderId?: Id) =>
  call<PracticeFolderRecord>(getRequestUrl(url.courseFolders, {parentId: folderId}));

export const fetchCourseSalesInfo = (courseId: Id) =>
  call<CourseSalesInfo>(getRequestUrl(url.course31, {parentId: courseId, action: 'info'}));
