// The exercises and tests of all courses. Exercises are numbered on from the id of their course
// times 100, and tests from 50 above that.
import {type Course, courses, findCourse} from '../../courses/data/courses';
import {finals} from '../../courses/data/outlines';
import {lessonsOf, unitsOf} from '../../courses/data/units';
import {lessonPractices} from './lessonPractices';
import {newborn, pregnancy, recovery, solids} from './parenting';
import type {Question} from './questions';
import {ascending, counting, english, shapes, sums} from './school';

export const EXERCISE_TYPE = {exercise: 1, test: 2, placement: 3};

export type Exercise = {
  id: number;
  name: string;
  type: number;
  /** In minutes. */
  timeLimit: number;
  course: Course;
  /** What it belongs to. Only those of a course, a unit or a lesson are listed. */
  owner: {type: 'course' | 'unit' | 'lesson' | 'practice'; id: number; unitId?: number};
  items: Question[];
};

/** The questions of each course. What is asked about a shared one goes to the first course. */
const BANKS = new Map([
  [9, newborn],
  [13, solids],
  [31, pregnancy],
  [41, newborn],
  [46, solids],
  [52, english.flat()],
  [63, recovery],
  [71, [...counting, ...ascending, ...shapes, ...sums]],
]);

/** The school courses have questions of their own for each unit. */
const BY_UNIT = new Map([
  [52, english],
  [71, [counting, sums.slice(0, 10)]],
]);

const QUESTIONS_OF_AN_EXERCISE = 4;

function listedIn(course: Course): Exercise[] {
  const bank = BANKS.get(course.id) ?? [];
  const places = [
    ...unitsOf(course).map(({id, name, ...counts}, place) => ({
      ...counts,
      name,
      owner: {type: 'unit', id} as const,
      own: BY_UNIT.get(course.id)?.[place],
    })),
    ...lessonsOf(course).map(({id, unitId, title, ...counts}) => ({
      ...counts,
      name: title,
      owner: {type: 'lesson', id, unitId} as const,
      own: undefined,
    })),
    {
      exercises: 0,
      tests: 0,
      ...finals[course.id],
      name: 'Ôn tập cuối khoá',
      owner: {type: 'course', id: course.id} as const,
      own: undefined,
    },
  ];
  const allOf = (kind: 'exercises' | 'tests') =>
    places.flatMap(({name, owner, own, [kind]: count}) =>
      Array.from({length: count}, (_, index) => ({
        name: count > 1 ? `${name} (${index + 1})` : name,
        course,
        owner,
        own,
      })),
    );

  const exercises = allOf('exercises').map(({own, ...rest}, index) => ({
    ...rest,
    id: course.id * 100 + index + 1,
    type: EXERCISE_TYPE.exercise,
    timeLimit: 0,
    items:
      own ?? [...bank, ...bank].slice((index * 3) % bank.length).slice(0, QUESTIONS_OF_AN_EXERCISE),
  }));
  const tests = allOf('tests').map(({own, name, ...rest}, index) => {
    const items = own ?? bank.slice(-40);
    const id = course.id * 100 + index + 51;
    const timeLimit = Math.ceil(items.length / 5) * 5;
    return {...rest, id, name: `Kiểm tra: ${name}`, type: EXERCISE_TYPE.test, timeLimit, items};
  });
  return [...exercises, ...tests];
}

const ofPractice = (id: number, name: string, course: Course, items: Question[]): Exercise => ({
  id,
  name,
  type: EXERCISE_TYPE.exercise,
  timeLimit: 0,
  course,
  owner: {type: 'practice', id},
  items,
});

const dailyQuizzes = courses
  .filter(({id}) => [31, 41, 46, 63].includes(id))
  .map(course => {
    const items = BANKS.get(course.id)?.slice(0, 3) ?? [];
    return ofPractice(course.id * 100 + 51, 'Trả lời ba câu hỏi', course, items);
  });

const placement: Exercise = {
  ...ofPractice(
    5290,
    'Kiểm tra đầu vào',
    findCourse(52) as Course,
    english.flatMap(questions => questions.slice(0, 1)),
  ),
  type: EXERCISE_TYPE.placement,
};

export const exercises: Exercise[] = [
  ...courses.flatMap(listedIn),
  ...dailyQuizzes,
  placement,
  ...lessonPractices.flatMap(({id, name, lesson, question}) =>
    question ? [ofPractice(id, name, lesson.course, [question])] : [],
  ),
];

export const findExercise = (id: unknown) => exercises.find(exercise => exercise.id === Number(id));

/** A question, with the course that it was written for. */
export function findQuestion(id: unknown) {
  for (const [courseId, bank] of BANKS) {
    const question = bank.find(one => one.id === Number(id));
    if (question) return {question, course: findCourse(courseId)};
  }
}
