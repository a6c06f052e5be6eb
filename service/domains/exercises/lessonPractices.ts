// The pages of a lesson in a school subject.
import type {FastifyRequest} from 'fastify';
import {answer} from '../../envelope';
import {lessonSummaryPage} from '../../pages/lessonSummary';
import {pictureUrl} from '../../records';
import {type Domain, originOf, type Service} from '../../service';
import {vemaloIdOf} from '../courses/data/courses';
import {courseReaderOf} from '../courses/records';
import {
  findLessonPractice,
  type LessonPractice,
  lessonPractices,
  PAGE_TYPE,
} from './data/lessonPractices';

type One = {Params: {id: string}};

/** The lesson whose video a knowledge page plays. */
export function lessonOfPractice(
  service: Service,
  request: FastifyRequest,
  {lesson}: LessonPractice,
) {
  const {course} = lesson;
  const record = courseReaderOf(service, request).lesson(lesson);
  // The order of the spreads matters: the lesson's record comes first, and the fields after it
  // replace its own. The post and its video are spread again inside, so that only the content and
  // the video's id change and the rest is kept.
  return {
    ...record,
    unitId: lesson.unitId,
    post: {
      ...record.post,
      content: `Cô giáo hướng dẫn từng bước bài "${lesson.title}". Mẹ xem cùng con, rồi để con tự làm ba câu hỏi ở các trang sau.`,
      video: {...record.post.video, id: lesson.postId},
    },
    course: {
      id: course.id,
      name: course.name,
      banner: pictureUrl(originOf(request), course.icons, 'wide'),
      vemaloId: vemaloIdOf(course),
    },
  };
}

/**
 * What a page carries depends on its kind. The reading page has an address, which leads to the
 * route below with the same id; a page with a question names an exercise under its own id, so page
 * 12001 opens exercise 12001. Elsewhere these are an empty text and null.
 */
export const recordOfPage = (
  {id, type, name, lesson, question}: LessonPractice,
  origin: string,
) => ({
  id,
  type,
  name,
  url: type === PAGE_TYPE.articleAudio ? `${origin}/on-tap/${id}` : '',
  content: question ? {exerciseId: id} : null,
  practicable: {data: {unitId: lesson.unitId}},
});

export const addLessonPractices: Domain = ({api, accounts}) => {
  // A lesson without pages, or an id that isn't a number, gets an empty list and not an error.
  api.get<One>('/api/lessons/:id/practices', async request =>
    answer(
      lessonPractices
        .filter(({lesson}) => lesson.id === Number(request.params.id))
        .map(page => recordOfPage(page, originOf(request))),
    ),
  );

  // Answers with HTML instead of the usual envelope. The id of any page of the lesson works, since
  // only its lesson is used.
  api.get<One>('/on-tap/:id', async (request, reply) => {
    const practice = findLessonPractice(request.params.id);
    if (!practice) return reply.callNotFound();
    // The name is written into the page, which is why the reply must not be stored: a cached copy
    // could greet the next reader by it.
    const reader = accounts.signedInOnWeb(request)?.name;
    return reply
      .type('text/html')
      .header('Cache-Control', 'no-store')
      .send(lessonSummaryPage(practice.lesson, originOf(request), reader));
  });
};
