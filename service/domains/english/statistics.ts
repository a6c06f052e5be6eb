// How far a user has come in an English course, by skill and by unit.
import type {FastifyRequest} from 'fastify';
import {pictureUrl} from '../../records';
import type {Service} from '../../service';
import type {Course} from '../courses/data/courses';
import {unitsOf} from '../courses/data/units';
import {type Practice, practicesOf, TYPE} from '../practice/data/practices';
import {progressOf} from '../practice/progress';
import {practiceReaderOf} from '../practice/records';

/**
 * Skills sort practices by type alone. A type listed in two skills would be counted in both, and
 * one listed in none would still count for its unit and lesson.
 */
const SKILLS = [
  {name: 'Từ vựng', icon: 'open-book', types: [TYPE.vocabulary, TYPE.exercise]},
  {name: 'Nghe hiểu', icon: 'musical-keyboard', types: [TYPE.listen]},
  {name: 'Giao tiếp', icon: 'woman-teacher-light', types: [TYPE.speakAlong, TYPE.reflex]},
];

/**
 * Counts the same practices three ways: by skill over the whole course, by unit, and by lesson
 * within a unit. The reader is made for the user of the request, so its `isDone` decides what is
 * completed in all three.
 */
export function englishStatistics(service: Service, course: Course, request: FastifyRequest) {
  const {origin, user, isDone, statusIn} = practiceReaderOf(service, request);
  const counts = (practices: Practice[]) => ({
    totalPractice: practices.length,
    totalPracticeCompleted: practices.filter(isDone).length,
  });
  const units = unitsOf(course);
  // The index of a unit serves as the day of its practices, here and in the units below, so both
  // totals cover the same ones.
  const all = units.flatMap((_, day) => practicesOf(course, day));

  // `unitId` is undefined when today's index points at no unit, for instance in a course without
  // units.
  return {
    status: statusIn(course),
    course: {name: course.name, banner: pictureUrl(origin, course.icons, 'tile')},
    progress: {
      current: {unitId: units[progressOf(service).todayOf(course, user)]?.id},
      benefits: SKILLS.map(({name, icon, types}) => ({
        name,
        image: pictureUrl(origin, icon),
        ...counts(all.filter(({type}) => types.includes(type))),
      })),
      units: units.map(({id, name, lessons}, day) => {
        // Practices are dealt to lessons by index modulo the number of lessons: with two lessons
        // and five practices, the first lesson counts those at 0, 2 and 4, the second those at 1
        // and 3. Lesson totals thus add up to that of the unit.
        const practices = practicesOf(course, day);
        return {
          id,
          name,
          ...counts(practices),
          // The lessons of a unit take its practices in turn.
          lessons: lessons.map((lesson, place) => ({
            id: lesson.id,
            name: lesson.title,
            image: [{bigger_url: pictureUrl(origin, lesson.icons)}],
            ...counts(practices.filter((_, index) => index % lessons.length === place)),
          })),
        };
      }),
    },
  };
}
