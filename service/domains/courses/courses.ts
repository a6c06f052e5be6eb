// Courses: which ones a user has, and what can be tried of the others.
import type {FastifyRequest} from 'fastify';
import {answer, refuse} from '../../envelope';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {type Course, courses} from './data/courses';

type OfCourse = {Params: {id: string}};

const TRIAL = 1;
const OWN = 2;
const READING = 7;
const UNKNOWN = 'Không tìm thấy khoá học này';

export const addCourses: Domain = ({api, accounts}) => {
  const onCourse = (path: string, read: (course: Course, request: FastifyRequest) => unknown) =>
    api.get<OfCourse>(path, async request => {
      const course = courses.find(({id}) => id === Number(request.params.id));
      return course ? answer(read(course, request)) : refuse(UNKNOWN);
    });

  /** A visitor wants to be called about a course. */
  api.get('/api/order/add', async () => answer(null));

  api.get('/api/courses/inventoryV3', async request => {
    const enrolled = accounts.signedIn(request)?.courses ?? new Map<number, number>();
    const owned = courses.filter(({id}) => enrolled.has(id));
    return answer({
      courses: owned.map(({id, name, type, productId, icons}) => ({
        id,
        name,
        type,
        productId,
        status: enrolled.get(id),
        banner: pictureUrl(originOf(request), icons, 'wide'),
      })),
      stickyCourse: null,
    });
  });

  api.post<OfCourse>('/api/courses/:id/requestTrial', async request => {
    const enrolled = accounts.require(request).courses;
    const course = courses.find(({id}) => id === Number(request.params.id));
    if (!course) return refuse(UNKNOWN);
    if (enrolled.get(course.id) !== OWN) enrolled.set(course.id, TRIAL);
    return answer({product: {id: course.productId}, status: {status: enrolled.get(course.id)}});
  });

  onCourse('/api/v1/courses/:id/info', ({icons}, request) => {
    const image = pictureUrl(originOf(request), icons, 'banner');
    const banner = {image, urlLandingPage: `${originOf(request)}/cham-soc-thai-ky`};
    return {heroBanner: [banner], secondBanner: []};
  });

  onCourse('/api/v1/courses/:id/trialExercises', ({trials}, request) =>
    trials.map(({id, title, description, icon}, index) => ({
      id,
      title,
      description,
      status: 0,
      isActive: index === 0,
      thumbnailType: 'image',
      thumbnail: pictureUrl(originOf(request), icon, 'square'),
    })),
  );

  onCourse('/api/v1/courses/:id/list-lessons', ({id, lessons}) =>
    lessons.map(({title, practices}, lesson) => ({
      title,
      practices: practices.map((name, index) => ({id: id * 1000 + lesson * 10 + index, name})),
    })),
  );

  api.get<OfCourse>('/api/v1/trialExercises/:id', async request => {
    const trials = courses.flatMap(course => course.trials);
    const index = trials.findIndex(({id}) => id === Number(request.params.id));
    const trial = trials[index];
    if (!trial) return refuse('Không tìm thấy bài học này');
    const {id, title, text} = trial;
    return answer({
      exercise: {id, type: READING, title, nextExercise: trials[index + 1]?.id ?? null},
      content: text,
    });
  });
};
