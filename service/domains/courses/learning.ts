// How far each user has come in her courses. The areas of practices and exercises report here too.
import {demoAccount} from '../../data/people';
import {statePerService} from '../../service';
import {knownEnrolment} from './data/courses';

export type Kind = 'video' | 'exercise' | 'test' | 'practice';

export const learningOf = statePerService(({accounts}) => {
  const done = new Map<string, Set<number>>();
  const positions = new Map<string, number>();
  /** The pinned course, by user id. */
  const pins = new Map([[demoAccount.id, 9]]);

  /** The ids of what a user has completed of one kind; add to it to complete more. */
  function doneBy(userId: number | undefined, courseId: number, kind: Kind): Set<number> {
    const key = `${userId}/${courseId}/${kind}`;
    const ids = done.get(key) ?? new Set();
    done.set(key, ids);
    return ids;
  }

  for (const [courseId, status] of knownEnrolment) {
    accounts.get(demoAccount.id)?.courses.set(courseId, status);
  }
  doneBy(demoAccount.id, 9, 'video').add(901);

  return {
    doneBy,
    pins,
    /** The second at which a user left the video of a post. */
    position: (userId: number | undefined, postId: number) =>
      positions.get(`${userId}/${postId}`) ?? 0,
    setPosition: (userId: number, postId: number, second: number) =>
      positions.set(`${userId}/${postId}`, second),
  };
});
