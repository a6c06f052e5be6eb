// Calls about courses for which the application has workers, though no screen makes them now.
import {topics} from '../../data/topics';
import {answer} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import type {Domain} from '../../service';
import {courses, findCourse} from './data/courses';
import {findUnit, lessonsOf, unitsOf} from './data/units';
import {learningOf} from './learning';
import {readsOfCourse, unknownCourse} from './reads';
import {courseReaderOf, marketPriceOf} from './records';

export const addOlderCalls: Domain = service => {
  const {api, accounts, community} = service;
  // Positions are read and written through this, under the same user and post keys that lessons.ts
  // uses.
  const learning = learningOf(service);
  const onCourse = readsOfCourse(service);

  onCourse('/api/course/:id/sale', course => ({
    productId: course.productId,
    originalPrice: marketPriceOf(course),
    salePrice: course.price,
    gift: [],
  }));

  // The reader is made once for the request, and its method is then applied to every course.
  api.get('/api/feeds/courseV2', async request =>
    answer(courses.map(courseReaderOf(service, request).inventoryCourse)),
  );

  // Marks as active the unit holding the lesson whose post is in the query. Without a postId the
  // comparison is with NaN, so no unit is active.
  onCourse('/api/course/:id/unit', (course, {query}) =>
    unitsOf(course).map(({id, name, lessons}) => ({
      id,
      name,
      active: lessons.some(({postId}) => postId === Number(query.postId)),
    })),
  );

  api.get<{Params: {id: string; unitId: string}}>(
    '/api/course/:id/unit/:unitId/lesson',
    async request => {
      const unit = findUnit(request.params.unitId);
      // One comparison covers two cases: an unknown unit, whose course id is undefined, and a unit
      // that belongs to a course other than the one in the address.
      if (unit?.course.id !== Number(request.params.id)) return unknownCourse;
      return answer(unit.lessons.map(courseReaderOf(service, request).lesson));
    },
  );

  onCourse('/api/users/courses/:id/lessons', (course, request) =>
    lessonsOf(course).map(courseReaderOf(service, request).lesson),
  );

  api.get<{Params: {id: string}; Querystring: PageQuery}>('/api/clubs/:id/posts', async request => {
    const reader = readerOf(service, request);
    // Both filters run before the paging, so hidden posts don't leave gaps in a page. Posts
    // without a topic are dropped first, as they have no entry in topics to compare.
    const posts = community
      .posts()
      .filter(({topic}) => topic && topics[topic].id === Number(request.params.id))
      .filter(reader.isShown);
    return answer(pageOf(posts, request.query).map(reader.post));
  });

  api.get<{Querystring: {courseId?: string}}>('/api/courseWatchingVideoTimes', async request => {
    const user = accounts.require(request);
    const course = findCourse(request.query.courseId);
    if (!course) return unknownCourse;
    // Lists every lesson of the course, including those never watched, whose position is 0.
    return answer(
      lessonsOf(course).map(({postId}) => ({
        postId,
        lastPosition: learning.position(user.id, postId),
      })),
    );
  });

  api.post<{Body: {videoId?: number; duaration?: number}}>(
    '/api/users/courses/logTime',
    async request => {
      // The spelling 'duaration' is the name of the field in the request's body. With any other
      // spelling here, the default of 0 would be stored instead.
      const {videoId = 0, duaration = 0} = request.body;
      // Writes to the same place as the update call in lessons.ts, with the video's id as the
      // post's id, so whichever call comes last decides the position.
      learning.setPosition(accounts.require(request).id, videoId, duaration);
      return answer(null);
    },
  );
};
