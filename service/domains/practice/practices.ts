// One practice: its content, what goes with it, and its completion.

import {answer, refuse} from '../../envelope';
import {narratedStoryPage} from '../../pages/narratedStory';
import {type Domain, originOf, type Service} from '../../service';
import {learningOf} from '../courses/learning';
import {findLessonPractice} from '../exercises/data/lessonPractices';
import {lessonOfPractice, recordOfPage} from '../exercises/lessonPractices';
import {practiceReviewsOf} from '../products/state';
import {findPractice, type Practice, practicesOf} from './data/practices';
import {PASSING_MARK, progressOf} from './progress';
import {practiceReaderOf} from './records';

type OfPractice = {Params: {id: string}};
type Marked = OfPractice & {Querystring: {mark?: string}; Body?: {mark?: number}};

const unknownPractice = refuse('Không tìm thấy bài thực hành này');

const othersOfDay = ({course, day, id}: Practice) =>
  practicesOf(course, day).filter(other => other.id !== id);

/** Adds a route that tells something about the practice with the `:id` of its path. */
const readsOfPractice =
  (service: Service) =>
  (
    path: string,
    read: (practice: Practice, reader: ReturnType<typeof practiceReaderOf>) => unknown,
  ) =>
    service.api.get<OfPractice>(path, async request => {
      const practice = findPractice(request.params.id);
      return practice
        ? answer(read(practice, practiceReaderOf(service, request)))
        : unknownPractice;
    });

export const addPractices: Domain = service => {
  const {api, accounts} = service;
  const onPractice = readsOfPractice(service);

  api.get<OfPractice>('/api/practices/:id', async request => {
    const reader = practiceReaderOf(service, request);
    const practice = findPractice(request.params.id);
    if (practice) return answer(reader.detail(practice));
    const page = findLessonPractice(request.params.id);
    if (!page?.question) return unknownPractice;
    const mark = progressOf(service).markOf(reader.user?.id, page);
    const result = {isComplete: mark !== undefined, mark: mark ?? 0};
    return answer({...recordOfPage(page, reader.origin), ...result});
  });

  api.get<OfPractice>('/api/practices/:id/getPost', async request => {
    const lessonPage = findLessonPractice(request.params.id);
    if (lessonPage) return answer(lessonOfPractice(service, request, lessonPage));
    const practice = findPractice(request.params.id);
    if (!practice) return unknownPractice;
    const reader = practiceReaderOf(service, request);
    const id = (reader.row(practice).content as {postId?: number} | null)?.postId;
    return answer({id, ...reader.post(practice)});
  });

  onPractice('/api/practices/:id/suggest', (practice, reader) =>
    othersOfDay(practice).map(reader.suggestion),
  );

  // A practice may be reviewed once, when it is done.
  onPractice('/api/practices/:id/ratings', (practice, reader) => ({
    isShowBoxReview:
      reader.isDone(practice) && !practiceReviewsOf(service, reader.user?.id).has(practice.id),
  }));

  for (const root of ['/api/v1/practices', '/api/practices']) {
    onPractice(`${root}/:id/recommendPractices`, (practice, reader) => ({
      position: practice.day + 1,
      title: 'Thực hành cùng con',
      numberPracticeCompleted: practicesOf(practice.course, practice.day).filter(reader.isDone)
        .length,
      practices: othersOfDay(practice).map(reader.suggestion),
    }));
  }

  api.post<Marked>('/api/practices/:id/complete', async request => {
    const user = accounts.require(request);
    const practice = findPractice(request.params.id);
    const page = findLessonPractice(request.params.id);
    const {course} = practice ?? page?.lesson ?? {};
    if (!course) return unknownPractice;
    const mark = Number(request.query.mark ?? request.body?.mark ?? 100);
    if (!(mark >= 0 && mark <= 100)) return refuse('Điểm không hợp lệ');
    progressOf(service).complete(user.id, {id: Number(request.params.id), course}, mark);
    // A school lesson counts as studied once one of its questions is answered.
    if (page) learningOf(service).doneBy(user.id, course.id, 'video').add(page.lesson.id);
    return answer({passed: mark >= PASSING_MARK});
  });

  api.get<OfPractice>('/thuc-hanh/:id', async (request, reply) => {
    const practice = findPractice(request.params.id);
    if (!practice) return reply.callNotFound();
    return reply.type('text/html').send(narratedStoryPage(practice, originOf(request)));
  });
};
