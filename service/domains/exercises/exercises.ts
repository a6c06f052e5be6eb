// Exercises and their questions, and the lists of them in a course, a unit or a lesson.
import type {FastifyRequest} from 'fastify';
import {answer, notFound} from '../../envelope';
import type {Domain} from '../../service';
import {unitsOf} from '../courses/data/units';
import {readsOfCourse} from '../courses/reads';
import {attemptsOf} from './attempts';
import {
  EXERCISE_TYPE,
  type Exercise,
  exercises,
  findExercise,
  findQuestion,
} from './data/exercises';
import {addressed, exerciseRecord} from './records';

type One = {Params: {id: string}; Querystring: {type?: string}};

/**
 * The names serve twice: with an "s" in the paths, and unchanged against the type of an exercise's
 * owner. They have to be spelled as the owners are.
 */
const LEVELS = ['course', 'unit', 'lesson'] as const;
type Level = (typeof LEVELS)[number];

/**
 * The id may come straight from a path as text. One that isn't a number becomes NaN, which equals
 * nothing, and the list is empty.
 */
const ownedBy = (level: Level, id: unknown) =>
  exercises.filter(({owner}) => owner.type === level && owner.id === Number(id));

/** With those of its units and lessons. */
const within = (level: Level, id: number) =>
  level === 'course'
    ? exercises.filter(({course, owner}) => course.id === id && owner.type !== 'practice')
    : [
        ...ownedBy(level, id),
        ...exercises.filter(({owner}) => level === 'unit' && owner.unitId === id),
      ];

export const addExercises: Domain = service => {
  const {api, accounts} = service;

  // The logs are the ids of the reader's own attempts, so the same exercise gives different rows
  // to different users. A guest isn't refused but compared by an undefined id.
  const rowsFor = (request: FastifyRequest, listed: Exercise[]) =>
    listed.map(exercise => ({
      id: exercise.id,
      type: exercise.type,
      name: exercise.name,
      logs: attemptsOf(service)
        .at(exercise)
        .filter(({userId}) => userId === accounts.signedIn(request)?.id)
        .map(({id}) => id),
    }));

  api.get<One>('/api/exercises/:id', async request => {
    const exercise = findExercise(request.params.id);
    // The question data holds "{origin}" in its addresses, so a record has to pass through
    // addressed() before it leaves.
    return exercise ? answer(addressed(exerciseRecord(exercise), request)) : notFound;
  });

  api.get<One>('/api/exerciseItems/:id', async request => {
    const found = findQuestion(request.params.id);
    return found ? answer(addressed(found.question, request)) : notFound;
  });

  for (const level of LEVELS) {
    // Lists what belongs to the level itself, without the exercises further down. Without a type
    // in the query the comparison is with NaN and nothing is listed.
    api.get<One>(`/api/${level}s/:id/exercises`, async request => {
      const rows = rowsFor(request, ownedBy(level, request.params.id));
      return answer(rows.filter(({type}) => type === Number(request.query.type)));
    });

    // Unlike the list above, this counts the exercises of the levels below too.
    api.get<One>(`/api/${level}s/:id/exerciseStats`, async request => {
      const rows = rowsFor(request, within(level, Number(request.params.id)));
      const tallyOf = (type: number) => {
        const own = rows.filter(row => row.type === type);
        // An exercise is done after one attempt, whatever its marks, and counts once: logs of [4,
        // 9], [] and [7] give a total of 3 with 2 done.
        return {total: own.length, done: own.filter(({logs}) => logs.length > 0).length};
      };
      return answer({exercise: tallyOf(EXERCISE_TYPE.exercise), test: tallyOf(EXERCISE_TYPE.test)});
    });
  }

  // Rows of both types stand together here, as no type is asked for. Each exercise appears under
  // its direct owner, so those of a lesson aren't repeated under the unit.
  readsOfCourse(service)('/api/courses/:id/allExercises', (course, request) => ({
    units: unitsOf(course).map(unit => ({
      id: unit.id,
      name: unit.name,
      lessons: unit.lessons.map(({id, title}) => ({
        id,
        post: {title},
        exercises: rowsFor(request, ownedBy('lesson', id)),
      })),
      exercises: rowsFor(request, ownedBy('unit', unit.id)),
    })),
    lessons: [],
    exercises: rowsFor(request, ownedBy('course', course.id)),
  }));
};
