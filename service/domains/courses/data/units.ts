// The units and lessons of all courses. Both are numbered on from their course's id times 100.
import {COURSE_TYPE, type Course, courses} from './courses';
import {outlines} from './outlines';

/**
 * Added to a lesson's id to get the id of its post: lesson 901 has post 600901.
 */
const FIRST_POST = 600_000;
const OPEN_LESSONS = 2;

/** How many exercises and tests something has. */
type Tasks = {exercises: number; tests: number};

export type Lesson = Tasks & {
  id: number;
  postId: number;
  course: Course;
  unitId: number;
  title: string;
  icons: string;
  text: string;
  isArticle: boolean;
  /** Open to those who don't own the course. */
  isOpen: boolean;
};

export type Unit = Tasks & {id: number; course: Course; name: string; lessons: Lesson[]};

/**
 * Builds a course's units from its outline, or none if it has no outline. In course 9 the units
 * are 901, 902 and so on, and so are the lessons, so an id means little without knowing which of
 * the two it names.
 */
function unitsIn(course: Course): Unit[] {
  // Counts across units, so lesson numbers and the limit of open lessons don't start again in the
  // next unit.
  let count = 0;
  return (outlines[course.id] ?? []).map(({name, lessons, exercises = 0, tests = 0}, index) => {
    const unitId = course.id * 100 + index + 1;
    // Only the first two lessons of such a unit get an exercise, and the first also a test.
    const hasTasks = course.type === COURSE_TYPE.lessons && exercises > 0;
    return {
      id: unitId,
      course,
      name,
      exercises,
      tests,
      lessons: lessons.map(([title, icons, text], place) => {
        const id = course.id * 100 + ++count;
        return {
          id,
          postId: FIRST_POST + id,
          course,
          unitId,
          title,
          icons,
          text,
          isArticle: text.startsWith('#'),
          isOpen: count <= OPEN_LESSONS,
          exercises: hasTasks && place < 2 ? 1 : 0,
          tests: hasTasks && place === 0 ? 1 : 0,
        };
      }),
    };
  });
}

export const units = courses.flatMap(unitsIn);
export const lessons = units.flatMap(unit => unit.lessons);

export const unitsOf = (course: Course) => units.filter(unit => unit.course === course);
export const lessonsOf = (course: Course) => lessons.filter(lesson => lesson.course === course);
/**
 * A missing or non-numeric id becomes NaN, which equals nothing, so the result is undefined.
 */
export const findUnit = (id: unknown) => units.find(unit => unit.id === Number(id));
export const findLesson = (id: unknown) => lessons.find(lesson => lesson.id === Number(id));
