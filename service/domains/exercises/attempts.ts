// The attempts that users have handed in, and how they are marked.
import {demoAccount, people} from '../../data/people';
import {statePerService} from '../../service';
import {COURSE_TYPE} from '../courses/data/courses';
import {unitsOf} from '../courses/data/units';
import {learningOf} from '../courses/learning';
import {progressOf} from '../practice/progress';
import {EXERCISE_TYPE, type Exercise, exercises, findExercise} from './data/exercises';
import type {Question} from './data/questions';

type Scored = {response?: {textScore?: {qualityScore?: number}}};

export type Answer = {id: number; submit: string; voiceResponse?: Scored};

export type Attempt = {
  id: number;
  userId: number;
  exercise: Exercise;
  /** In seconds. */
  duration: number;
  detail: Answer[];
};

const FIRST_ID = 9001;
/** Of a spoken answer. */
const PASSING_SCORE = 70;
const PASSING_SHARE = 0.7;
const CLASSMATES = 6;

/** An address counts without its origin, which depends on who asks. */
const withoutOrigin = (text: string) => text.replace(/^(\{origin\}|https?:\/\/[^/]+)/, '');

const wordsOf = (text: string) =>
  text
    .normalize()
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\d']+/gu, ' ')
    .trim();

/** A choice has to be the very one. Of a text only the words count. */
function isRight({formatSolution: {answer, choices}}: Question, given: Answer): boolean {
  const score = given.voiceResponse?.response?.textScore?.qualityScore;
  if (score !== undefined) return score >= PASSING_SCORE;
  const essenceOf = choices ? withoutOrigin : wordsOf;
  return essenceOf(given.submit) === essenceOf(answer);
}

export function marksOf({exercise: {items}, detail}: Pick<Attempt, 'exercise' | 'detail'>) {
  const verdicts = items.flatMap(question => {
    const given = detail.find(({id}) => id === question.id);
    return given ? [isRight(question, given)] : [];
  });
  const amountCorrect = verdicts.filter(Boolean).length;
  return {
    amountQuestion: items.length,
    amountCorrect,
    amountWrong: verdicts.length - amountCorrect,
    amountEmpty: items.length - verdicts.length,
    passed: amountCorrect >= items.length * PASSING_SHARE,
  };
}

/** The first answers are right, the next ones wrong, and the rest is left out. */
const answersTo = ({items}: Exercise, right: number, wrong: number): Answer[] =>
  items.slice(0, right + wrong).map(({id, formatSolution: {answer, choices}}, place) => {
    const other = (choices as string[] | undefined)?.find(choice => choice !== answer);
    return {id, submit: place < right ? answer : (other ?? answer.split(' ').reverse().join(' '))};
  });

export const attemptsOf = statePerService(service => {
  const attempts: Attempt[] = [];

  function keep(attempt: Omit<Attempt, 'id'>): Attempt {
    const stored = {...attempt, id: FIRST_ID + attempts.length};
    attempts.push(stored);
    const {id, course, type, owner} = attempt.exercise;
    if (owner.type !== 'practice') {
      const kind = type === EXERCISE_TYPE.test ? 'test' : 'exercise';
      learningOf(service).doneBy(attempt.userId, course.id, kind).add(id);
    }
    return stored;
  }

  /** The test of an English unit opens the next unit. */
  function levelUp({userId, exercise: {course, type, owner}}: Attempt) {
    if (course.type !== COURSE_TYPE.english || type !== EXERCISE_TYPE.test) return;
    const place = unitsOf(course).findIndex(({id}) => owner.type === 'unit' && id === owner.id);
    const progress = progressOf(service);
    if (place >= progress.todayOf(course, service.accounts.get(userId))) {
      progress.skipTo(userId, course, place + 1);
    }
  }

  const seed = (userId: number, exercise: Exercise, right: number, wrong: number, duration = 420) =>
    keep({userId, exercise, duration, detail: answersTo(exercise, right, wrong)});

  // The known account has taken a test and an exercise; others have taken every test.
  seed(demoAccount.id, findExercise(951) as Exercise, 7, 2, 390);
  seed(demoAccount.id, findExercise(901) as Exercise, 3, 1);
  const classmates = people.filter(({id, type}) => type === 0 && id !== demoAccount.id);
  for (const test of exercises.filter(({type}) => type === EXERCISE_TYPE.test)) {
    for (const [place, {id}] of classmates.slice(0, CLASSMATES).entries()) {
      const wrong = Math.round((test.items.length * place) / 10);
      seed(id, test, test.items.length - wrong, wrong);
    }
  }

  return {
    add(attempt: Omit<Attempt, 'id'>) {
      const stored = keep(attempt);
      if (marksOf(stored).passed) levelUp(stored);
      return stored;
    },
    find: (id: unknown) => attempts.find(attempt => attempt.id === Number(id)),
    /** Newest first. */
    at: (exercise: Exercise) => attempts.filter(attempt => attempt.exercise === exercise).reverse(),
  };
});
