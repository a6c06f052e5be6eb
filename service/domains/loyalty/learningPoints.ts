// Learning points: a lesson or practice earns them once, and the lucky wheel takes them.
import {demoAccount} from '../../data/people';
import {answer, refuse} from '../../envelope';
import {pageOf} from '../../paging';
import {ratioOf} from '../../pictures';
import {pictureUrl} from '../../records';
import {type Domain, originOf, statePerService} from '../../service';
import {findLesson} from '../courses/data/units';
import {learningOf} from '../courses/learning';
import {findPractice} from '../practice/data/practices';
import {progressOf} from '../practice/progress';
import {winners} from './data/winners';

/**
 * Used for every practice, and for lessons of courses that the table below doesn't name.
 */
const USUAL_POINTS = 10;
/** By course: the lessons for which the client's reminder promises more. */
const LESSON_POINTS: Record<number, number> = {13: 200, 45: 150, 64: 200};

/** By the place where the client shows them: the course list and the rewards page. */
const BANNERS: Record<string, string[]> = {
  2: ['graduation-cap+star+open-book', 'wrapped-gift+star+party-popper'],
  3: ['wrapped-gift+teddy-bear+star'],
};

/**
 * A valid request carries exactly one of the two ids.
 */
type Completion = {lessonId?: number; practiceId?: number};

/**
 * Totals and winners of one service, shared by the routes here and the wheel. The list of winners
 * is copied because the wheel appends to it, and the imported array must stay as it was.
 */
export const learningPointsOf = statePerService(() => {
  const totals = new Map([[demoAccount.id, 1240]]);
  const totalOf = (accountId: number) => totals.get(accountId) ?? 0;
  return {
    totalOf,
    /** Takes points away when `change` is negative. Returns the new total. */
    add(accountId: number, change: number) {
      // There is no lower limit here, so a caller that takes points away must check the total
      // first, as the wheel does.
      totals.set(accountId, totalOf(accountId) + change);
      return totalOf(accountId);
    },
    winners: [...winners],
  };
});

export const addLearningPoints: Domain = service => {
  const {api, accounts} = service;
  const points = learningPointsOf(service);
  // Keys of what has already been paid out. They live in memory, as the totals do.
  const rewarded = new Set<string>();

  // Asks the progress of the practice or lesson itself, so the client's word isn't enough. The
  // practice is looked up first; an id that matches neither counts as not done.
  function isDone(userId: number, {lessonId, practiceId}: Completion) {
    const practice = findPractice(practiceId);
    if (practice) return progressOf(service).isDone(userId, practice);
    const lesson = findLesson(lessonId);
    if (!lesson) return false;
    return learningOf(service).doneBy(userId, lesson.course.id, 'video').has(lesson.id);
  }

  api.get<{Querystring: {location?: string}}>('/api/v1/loyalty/points', async request => {
    const banners = BANNERS[request.query.location ?? ''] ?? [];
    return answer({
      banner: banners.map(icons => pictureUrl(originOf(request), icons, 'wide')),
      banner_ratio: ratioOf('wide'),
      totalPoints: points.totalOf(accounts.signedIn(request)?.id ?? 0),
    });
  });

  api.post<{Body?: Completion}>('/api/v1/loyalty/complete', async request => {
    const {id} = accounts.require(request);
    const {lessonId, practiceId} = request.body ?? {};
    // Both sides are equal when both ids are missing and also when both are given, so one test
    // refuses both cases.
    if (!lessonId === !practiceId) return refuse('Bài học không hợp lệ');
    if (!isDone(id, {lessonId, practiceId})) return refuse('Bạn chưa hoàn thành bài học này');
    const kind = lessonId ? 'lessons' : 'practices';
    const itemId = Number(lessonId ?? practiceId);
    // The kind keeps lesson 31 and practice 31 apart, and Number() makes "31" and 31 the same
    // item.
    const key = `${id}/${kind}/${itemId}`;
    if (rewarded.has(key)) return refuse('Bạn đã nhận điểm của bài học này');
    // Marked right after the check, with no await between, so two simultaneous requests can't both
    // earn.
    rewarded.add(key);
    // A lesson of course 13 earns 200. One of an unlisted course finds undefined and falls back to
    // 10, and a practice skips the table because lessonId is empty.
    const earned = (lessonId && LESSON_POINTS[findLesson(itemId)?.course.id ?? 0]) || USUAL_POINTS;
    return answer({points: earned, totalPoints: points.add(id, earned)});
  });

  api.get<{Querystring: {offset?: string; limit?: string}}>(
    '/api/v1/loyalty/listUser',
    async request =>
      answer(
        pageOf(points.winners, request.query).map(({picture, ...winner}) => ({
          ...winner,
          avatar: pictureUrl(originOf(request), picture),
        })),
      ),
  );

  api.get('/api/v1/loyalty/logCouponId', async () => answer(null));
};
