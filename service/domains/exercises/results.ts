// Handing in an attempt, and what is told of it afterwards: its marks, its questions, its rank.
import type {FastifyRequest} from 'fastify';
import {answer, notFound, refuse} from '../../envelope';
import {avatarOf} from '../../records';
import {type Domain, originOf} from '../../service';
import {type Answer, type Attempt, attemptsOf, marksOf} from './attempts';
import {findExercise} from './data/exercises';
import {addressed, exerciseRecord} from './records';

type HandedIn = {Body: {exerciseId?: number; timeTaken?: number; detail?: Answer[]}};
type One = {Params: {id: string}; Querystring: {limit?: string}};

/**
 * The entries come from the client, so one may be null; the question mark lets it fail the test
 * instead of throwing.
 */
const isAnswer = (given: Answer) => typeof given?.submit === 'string';

function logRecord(attempt: Attempt) {
  const {id, duration, detail, exercise} = attempt;
  // The owner's fields stay side by side with the id of the course, so the client can find its way
  // back from an attempt to where the exercise stands.
  const exercisable = {...exercise.owner, courseId: exercise.course.id};
  return {
    id,
    duration,
    detail,
    ...marksOf(attempt),
    exercise: {timeLimit: exercise.timeLimit, exercisable},
  };
}

export const addResults: Domain = service => {
  const {api, accounts} = service;
  // The earlier attempts count in their courses from the start, not once somebody asks for them.
  attemptsOf(service);

  // The attempt is stored under the id of the signed-in user, and the marks in the reply are
  // worked out from the stored attempt, not taken from the body.
  async function handIn(request: FastifyRequest<HandedIn>) {
    const user = accounts.require(request);
    const {exerciseId, timeTaken, detail} = request.body;
    const exercise = findExercise(exerciseId);
    if (!exercise) return notFound;
    // The check comes before anything is stored. An empty list passes, so an exercise can be
    // handed in with nothing answered.
    if (!Array.isArray(detail) || !detail.every(isAnswer)) return refuse('Bài làm không hợp lệ');
    // A missing or unreadable time counts as 0, and the attempt is still accepted.
    const duration = Number(timeTaken) || 0;
    const attempt = attemptsOf(service).add({userId: user.id, exercise, duration, detail});
    return answer({id: attempt.id, ...marksOf(attempt)});
  }

  api.post<HandedIn>('/api/exerciseUserLogs', handIn);
  // Shares the handler above. The course id in the path isn't read; the exercise is the one named
  // in the body.
  api.post<HandedIn>('/api/courses/:id/placementTest/submit', handIn);

  /** Nobody sees another's answers. */
  const readsOfAttempt = (path: string, read: (attempt: Attempt) => unknown) =>
    api.get<One>(path, async request => {
      const user = accounts.require(request);
      const attempt = attemptsOf(service).find(request.params.id);
      // An unknown attempt and one of another user get the same reply, because undefined never
      // equals the user's id.
      return attempt?.userId === user.id ? answer(addressed(read(attempt), request)) : notFound;
    });

  readsOfAttempt('/api/exerciseUserLogs/:id', logRecord);
  readsOfAttempt('/api/exerciseUserLogs/:id/detail', ({exercise}) => ({
    exercise: exerciseRecord(exercise),
  }));

  /** Everybody counts with her best attempt. Of two with the same score the later stands first. */
  api.get<One>('/api/exercises/:id/leaderboard', async request => {
    const user = accounts.require(request);
    const exercise = findExercise(request.params.id);
    if (!exercise) return notFound;
    // Sorting has to come before filtering, since the filter keeps the first row of each user:
    // scores A 3, B 5, A 4 become B 5, A 4, A 3, and then B 5, A 4. The sort is stable, so equal
    // scores keep the order in which at() gives them.
    const ranking = attemptsOf(service)
      .at(exercise)
      .map(attempt => ({id: attempt.userId, score: marksOf(attempt).amountCorrect}))
      .sort((a, b) => b.score - a.score)
      .filter(({id}, place, all) => all.findIndex(other => other.id === id) === place);
    // Ranks count from 0 and are taken from the full ranking, so a limit on the top doesn't change
    // them. Somebody without an attempt gets the place after the last, such as 3 behind three
    // others, with a score of 0.
    const rank = ranking.findIndex(({id}) => id === user.id);
    return answer({
      top: ranking.slice(0, Number(request.query.limit) || ranking.length).map(({id, score}) => {
        // The account may be gone while its attempts remain; the row then stays in its place
        // without name and picture.
        const person = accounts.get(id);
        return {
          id,
          score,
          name: person?.name,
          avatar: person && avatarOf(person, originOf(request)),
        };
      }),
      myPosition: {rank: rank < 0 ? ranking.length : rank, score: ranking[rank]?.score ?? 0},
    });
  });
};
