// Courses: which ones a user has, the catalogue, and what each is made of.
import {answer, refuse} from '../../envelope';
import type {PageQuery} from '../../paging';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {CATEGORIES, COURSE_TYPE, courses, findCourse, vemaloIdOf} from './data/courses';
import {foldersOf} from './data/folders';
import {finals} from './data/outlines';
import {lessonsOf, unitsOf} from './data/units';
import {learningOf} from './learning';
import {questionsOfCourse} from './questions';
import {readsOfCourse} from './reads';
import {courseReaderOf, landingPageOf, votesOf} from './records';

/**
 * The most questions that a course page shows.
 */
const SHOWN_QUESTIONS = 3;

export const addCourses: Domain = service => {
  const {api, accounts} = service;
  // pins holds one course id for a user's id, so a new pin replaces the old one.
  const {pins, doneBy} = learningOf(service);
  // Handlers registered through onCourse receive the course itself and return bare data, without
  // calling answer.
  const onCourse = readsOfCourse(service);

  api.get('/api/courses/inventoryV3', async request => {
    const {user, inventoryCourse} = courseReaderOf(service, request);
    // The order is that of the user's own map. An id that no longer names a course vanishes here,
    // since flatMap flattens the empty list, and a request without a user gives no courses at all.
    const enrolled = [...(user?.courses.keys() ?? [])].flatMap(id => findCourse(id) ?? []);
    // The pin is looked for among the enrolled courses only, so one on a course outside them has
    // no effect.
    const pinned = enrolled.find(({id}) => id === pins.get(user?.id ?? 0));
    // The pinned course goes out apart and is left out of the list, so that it doesn't show twice.
    // Without a pin, the filter removes nothing.
    return answer({
      courses: enrolled.filter(course => course !== pinned).map(inventoryCourse),
      stickyCourse: pinned ? inventoryCourse(pinned) : null,
    });
  });

  api.post<{Body: {courseId?: number}}>('/api/courses/setStickyCourse', async request => {
    const user = accounts.require(request);
    const courseId = Number(request.body.courseId);
    // Only a course that the user has can be pinned.
    if (!user.courses.has(courseId)) return refuse('Bạn chưa có khoá học này');
    pins.set(user.id, courseId);
    return answer(null);
  });

  api.get<{Querystring: PageQuery}>('/api/v1/courses/categoryProducts', async request => {
    const {origin, statusIn} = courseReaderOf(service, request);
    // The list runs from the offset to the end of the catalogue: with eleven courses, an offset of
    // 8 gives the last three. A missing or unreadable offset starts at 0.
    return answer(
      courses.slice(Number(request.query.offset) || 0).map(course => ({
        productId: course.productId,
        courseId: course.id,
        courseName: course.name,
        courseImage: pictureUrl(origin, course.icons),
        courseType: course.type,
        courseStatus: statusIn(course),
        product_cat_id: CATEGORIES[course.category].cateId,
        ...votesOf(course),
        productBuyed: course.students,
        // A course without a page of its own is sold by the shop alone.
        ...(course.students > 0
          ? {
              landingPageUrl: landingPageOf(course, origin, 'catalogue'),
              productCategoryCTA: 'Học thử',
            }
          : {landingPageUrl: '', productCategoryCTA: 'Mua ngay'}),
      })),
    );
  });

  onCourse('/api/course/:id/unitV2', (course, request) => {
    const reader = courseReaderOf(service, request);
    const shape = course.type === COURSE_TYPE.school ? 'avatar' : 'square';
    // The exercise and test numbers at this level are those of finals, not sums over the units:
    // course 9 shows 2 exercises here, beside the 3 that its units hold. A course without an entry
    // in finals shows 0. Hidden questions are filtered out before the cut, so they don't use up
    // any of the three places.
    return {
      name: course.name,
      status: reader.statusIn(course),
      vemaloId: vemaloIdOf(course),
      image: pictureUrl(reader.origin, course.icons, shape),
      videoCount: lessonsOf(course).length,
      videoCompleted: doneBy(reader.user?.id, course.id, 'video').size,
      numberExercise: finals[course.id]?.exercises ?? 0,
      numberTest: finals[course.id]?.tests ?? 0,
      units: unitsOf(course).map(({id, name, exercises, tests, lessons}) => ({
        id,
        name,
        numberExercise: exercises,
        numberTest: tests,
        lessons: lessons.map(reader.lesson),
      })),
      lecture: reader.experts(course),
      posts: questionsOfCourse(service, course)
        .filter(reader.isShown)
        .slice(0, SHOWN_QUESTIONS)
        .map(reader.post),
    };
  });

  onCourse('/api/courses/:id/experts', (course, request) => ({
    experts: {lectures: courseReaderOf(service, request).experts(course)},
  }));

  // The icon's name is taken out of each folder and replaced by the address of its picture. A
  // course whose type has no folders gives an empty list.
  onCourse('/api/v1/courses/:id/folders', (course, request) =>
    foldersOf(course).map(({icon, ...folder}) => ({
      ...folder,
      image: pictureUrl(originOf(request), icon),
    })),
  );
};
