// Lessons: their content, their videos, and how far a user has come in them.
import {answer, notFound, refuse} from '../../envelope';
import type {Domain} from '../../service';
import {STATUS, vemaloIdOf} from './data/courses';
import {findLesson, type Lesson, lessons, lessonsOf} from './data/units';
import {learningOf} from './learning';
import {readsOfCourse} from './reads';
import {courseReaderOf, LESSON_CLIP} from './records';

type One = {Params: {id: string}};

const NEXT_LESSONS = 5;

/**
 * Relies on the statuses being ordered: anything below own, a trial included, opens only the
 * lessons that are open to everybody.
 */
const mayOpen = (lesson: Lesson, status = STATUS.none) => lesson.isOpen || status >= STATUS.own;

const notOwned = ({course}: Lesson) =>
  refuse('Bạn chưa có khoá học này', {productId: course.productId});

export const addLessons: Domain = service => {
  const {api, accounts} = service;
  const learning = learningOf(service);

  api.get<One>('/api/lessons/:id', async request => {
    const lesson = findLesson(request.params.id);
    if (!lesson) return notFound;
    const reader = courseReaderOf(service, request);
    if (!mayOpen(lesson, reader.statusIn(lesson.course))) return notOwned(lesson);
    return answer(reader.lesson(lesson));
  });

  // Gives up to five lessons that follow the one in the query: after 903 come 904 to 908, if the
  // course has them. Without a lessonId the comparison is with NaN, so the list is empty.
  readsOfCourse(service)('/api/courses/:id/lessons', (course, request) => {
    const reader = courseReaderOf(service, request);
    return lessonsOf(course)
      .filter(({id}) => id > Number(request.query.lessonId))
      .slice(0, NEXT_LESSONS)
      .map(lesson => ({...reader.lesson(lesson), unitId: lesson.unitId}));
  });

  api.post<One>('/api/lessons/:id/complete', async request => {
    const user = accounts.require(request);
    const lesson = findLesson(request.params.id);
    if (!lesson) return notFound;
    // Stricter than reading: an open lesson can be read without owning the course, but not
    // completed.
    if ((user.courses.get(lesson.course.id) ?? STATUS.none) < STATUS.own) return notOwned(lesson);
    // doneBy returns the stored set itself, so adding to it is what saves the progress. Completing
    // a lesson twice changes nothing.
    learning.doneBy(user.id, lesson.course.id, 'video').add(lesson.id);
    return answer(null);
  });

  /** It refuses with codes, which the application words itself. Practices play through it too. */
  api.post<{Params: {courseId: string; postId: string}}>(
    '/api/users/courses/:courseId/posts/:postId/play',
    async request => {
      const {user, origin, statusIn} = courseReaderOf(service, request);
      if (!user) return refuse('Fatal 1');
      // Lessons are looked up by post here, not by their own id. For the post of a practice this
      // stays undefined, so the two checks below concern lessons alone.
      const lesson = lessons.find(({postId}) => postId === Number(request.params.postId));
      if (lesson && vemaloIdOf(lesson.course) !== Number(request.params.courseId)) {
        return refuse('Invalid Video ID');
      }
      if (lesson && !mayOpen(lesson, statusIn(lesson.course))) {
        // The lesson is already known to be closed to this user. Any status other than none then
        // means a trial, and no status means that the course was never taken up.
        return refuse(statusIn(lesson.course) ? 'Trial' : 'Payment code not found');
      }
      return answer({cdn: origin + LESSON_CLIP.path});
    },
  );

  api.post<{Body: {postId?: number; lastPosition?: number}}>(
    '/api/courseWatchingVideoTimes/update',
    async request => {
      const user = accounts.require(request);
      const {postId, lastPosition = 0} = request.body;
      // Post ids start far above 0, so a 0 counts as missing as well. The position may be left out
      // and is then stored as 0, the start of the video.
      if (!postId) return refuse('Thiếu bài học');
      learning.setPosition(user.id, postId, lastPosition);
      return answer(null);
    },
  );
};
