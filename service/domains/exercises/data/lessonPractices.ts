// The pages of the lessons in a school subject: the video, three questions and something to read.
import {COURSE_TYPE} from '../../courses/data/courses';
import {type Lesson, lessons, unitsOf} from '../../courses/data/units';
import type {Question} from './questions';
import {ascending, counting, shapes, sums} from './school';

export const PAGE_TYPE = {knowledge: 5, exercise: 6, articleAudio: 25};

export type LessonPractice = {
  id: number;
  lesson: Lesson;
  type: number;
  name: string;
  /** Its exercise has the id of the practice. */
  question?: Question;
};

/**
 * The unit's place in its course picks the set: first counting and ordering, second sums, third
 * shapes. An unknown unit has place -1, which finds nothing, so its lessons get no questions.
 */
function questionsOf({course, unitId, title}: Lesson): Question[] {
  const place = unitsOf(course).findIndex(({id}) => id === unitId);
  const sign = title.includes('trừ') ? '−' : '+';
  // From the sixth sum of either sign this takes 2 + 2, 3 + 2 and 4 + 2, or 4 − 2, 5 − 2 and 6 −
  // 2.
  const ownSums = sums.filter(({problem}) => problem.includes(sign));
  return [[...counting.slice(0, 2), ...ascending], ownSums.slice(5, 8), shapes][place] ?? [];
}

/**
 * Ids follow the place in the list: lesson 12 with three questions has pages 12000 to 12004, the
 * reading last. Putting a page in between shifts the ids after it.
 */
export const lessonPractices: LessonPractice[] = lessons
  .filter(({course}) => course.type === COURSE_TYPE.school)
  .flatMap(lesson =>
    [
      {type: PAGE_TYPE.knowledge, name: lesson.title},
      ...questionsOf(lesson).map(question => ({
        type: PAGE_TYPE.exercise,
        name: `Luyện tập: ${lesson.title}`,
        question,
      })),
      {type: PAGE_TYPE.articleAudio, name: 'Cùng con ôn lại'},
    ].map((page, place) => ({id: lesson.id * 1000 + place, lesson, ...page})),
  );

export const findLessonPractice = (id: unknown) =>
  lessonPractices.find(practice => practice.id === Number(id));
