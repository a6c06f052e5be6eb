// The trial of a course: its timeline, its exercises, and the answers that users hand in.
import type {FastifyRequest} from 'fastify';
import {answer, refuse} from '../../envelope';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {readsOfCourse} from '../courses/reads';
import {practicesOf} from '../practice/data/practices';
import {DOCTOR_CHAT, TRIAL_TYPE, type Trial, trials} from './data/trials';
import {createProgress, type Progress, type SurveyAnswer} from './progress';

/**
 * The body stays unknown because its form depends on the trial: a survey posts an array of
 * answers, the other types post a string. The submit route narrows it before use.
 */
type OfTrial = {Params: {id: string}; Body?: {dataAnswer?: unknown}};

const unknownTrial = refuse('Không tìm thấy bài học này');
const invalidAnswer = refuse('Câu trả lời không hợp lệ');

/** The weeks whose practices the landing lists as a sample of the course. */
const SAMPLE_WEEKS = [8, 13, 20, 27, 34];

/**
 * An id that is not a number becomes NaN, which equals no trial, so both routes that use this
 * answer with unknownTrial.
 */
const findTrial = (id: string) => trials.find(trial => trial.id === Number(id));
const timelineOf = (courseId: number) => trials.filter(trial => trial.courseId === courseId);
/**
 * Question ids are derived, not stored: trial 12 has 120, 121, 122 and so on. They stay distinct
 * between neighbouring trials up to ten questions, since an eleventh in trial 12 would get 130,
 * the first id of trial 13. Reordering questions moves their ids.
 */
const questionIdsOf = ({id, questions = []}: Trial) => questions.map((_, index) => id * 10 + index);

/**
 * The form of the content follows the type: a link for the doctor, media with text for a lesson,
 * otherwise the list of questions, or undefined if the trial has none.
 */
function contentOf(trial: Trial, origin: string) {
  // A clip wins over icons. With neither, the result is an image with an empty address.
  const mediaOf = ({clip, icons}: {clip?: string; icons?: string}) =>
    clip
      ? {mediaType: 'video', media: `${origin}/clips/${clip}.mp4`}
      : {mediaType: 'image', media: icons ? pictureUrl(origin, icons, 'wide') : ''};

  if (trial.type === TRIAL_TYPE.doctor) return {link: DOCTOR_CHAT};
  if (trial.type === TRIAL_TYPE.lesson) return {...mediaOf(trial), content: trial.text};
  return trial.questions?.map((question, place) => ({
    id: questionIdsOf(trial)[place],
    title: question.title,
    ...mediaOf(question),
    choices: question.choices.map(({title, icons}, index) => ({
      id: index + 1,
      title,
      image: icons && pictureUrl(origin, icons, 'cover'),
    })),
  }));
}

/**
 * The optional chaining lets null entries fail the id check, so typeof one.answer is reached only
 * for entries that carry a known question id.
 */
const areAnswersTo = (trial: Trial, sent: unknown): sent is SurveyAnswer[] =>
  Array.isArray(sent) &&
  sent.every(
    one =>
      questionIdsOf(trial).includes(one?.surveyQuestionId) &&
      ['number', 'string'].includes(typeof one.answer),
  );

export const addTrials: Domain = service => {
  const {api, accounts} = service;
  const onCourse = readsOfCourse(service);
  // Lives in memory and is shared by the routes below, so a restart of the service forgets all
  // progress.
  const progress = new Map<string, Progress>();

  // Creates the progress at first use and hands out the same object afterwards, so a change made
  // by one route shows in the others. Requests without a user share the key that starts with
  // "undefined".
  function progressIn(trial: Trial, userId?: number) {
    const key = `${userId} ${trial.id}`;
    const own = progress.get(key) ?? createProgress(questionIdsOf(trial).at(-1));
    progress.set(key, own);
    return own;
  }

  // The active trial is the first one of the course that is not done: with the first done and two
  // left, the second is active. Comparing with === works because timelineOf and findTrial hand out
  // the same objects from trials. Once all are done, none is active.
  function recordOf(trial: Trial, request: FastifyRequest) {
    const isDone = (one: Trial) => progressIn(one, accounts.signedIn(request)?.id).isDone();
    const {id, type, title, description, icons, clip, courseId} = trial;
    return {
      id,
      type,
      title,
      description,
      thumbnail: pictureUrl(originOf(request), icons, 'tile'),
      thumbnailType: clip ? 'video' : 'image',
      status: isDone(trial) ? 1 : 0,
      isActive: timelineOf(courseId).find(one => !isDone(one)) === trial,
    };
  }

  onCourse('/api/v1/courses/:id/trialExercises', ({id}, request) =>
    timelineOf(id).map(trial => recordOf(trial, request)),
  );

  // Practices are looked up by week * 7, so week 8 asks for 56. Weeks without practices are
  // dropped.
  onCourse('/api/v1/courses/:id/list-lessons', course =>
    SAMPLE_WEEKS.map(week => ({
      title: `Bài học tuần ${week}`,
      practices: practicesOf(course, week * 7).map(({id, name}) => ({id, name})),
    })).filter(({practices}) => practices.length > 0),
  );

  // Reading an exercise changes state: it starts a new visit, which keeps a completion but clears
  // the answers that record compares with. The next exercise is the first in the timeline with a
  // greater id, so the order of trials matters.
  api.get<OfTrial>('/api/v1/trialExercises/:id', async request => {
    const trial = findTrial(request.params.id);
    if (!trial) return unknownTrial;
    progressIn(trial, accounts.signedIn(request)?.id).beginVisit();
    const next = timelineOf(trial.courseId).find(({id}) => id > trial.id);
    return answer({
      exercise: {...recordOf(trial, request), nextExercise: next && {id: next.id, type: next.type}},
      content: contentOf(trial, originOf(request)),
    });
  });

  api.post<OfTrial>('/api/v1/trialExercises/:id/submitAnswer', async request => {
    const trial = findTrial(request.params.id);
    if (!trial) return unknownTrial;
    const own = progressIn(trial, accounts.require(request).id);
    const sent = request.body?.dataAnswer;

    // Checking first keeps ids of other trials out of the progress. In trial 12 with three
    // questions, single posts for 120 and then 121 leave it open; the closing post with all three
    // completes it.
    if (trial.type === TRIAL_TYPE.survey) {
      if (!areAnswersTo(trial, sent)) return invalidAnswer;
      own.record(sent);
    } else {
      // Any string completes the trial; its text is not kept.
      if (typeof sent !== 'string') return invalidAnswer;
      own.complete();
    }
    return answer({});
  });
};
