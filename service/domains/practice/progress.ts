// Which day each user is on, and which practices she has completed with what mark.
import type {Account} from '../../accounts';
import {ageInDays, weekOfPregnancy} from '../../calendar';
import {demoAccount} from '../../data/people';
import {statePerService} from '../../service';
import {COURSE_TYPE, type Course, findCourse} from '../courses/data/courses';
import {learningOf} from '../courses/learning';
import {findPractice, lengthOf, type Practice, practicesOf, TYPE} from './data/practices';

/** The percentage of an English session after which the next one opens. */
export const THRESHOLD = 60;

export const PASSING_MARK = 70;
/** These are done once they have passed; the others are, whatever their mark. */
const FOLLOWED: number[] = [TYPE.music, TYPE.light, TYPE.story, TYPE.knowledge, TYPE.article];

/** Nothing for a pregnancy without a due date, and for a family without a child. */
function calendarDayOf(course: Course, {babies, dueDate}: Partial<Account> = {}) {
  if (course.type === COURSE_TYPE.earlyChildhood) {
    const birthdate = babies?.at(-1)?.birthdate;
    return birthdate ? ageInDays(birthdate * 1000) : undefined;
  }
  if (course.topic !== 'pregnancy') return 0;
  if (!dueDate) return undefined;
  const {week, day} = weekOfPregnancy(dueDate);
  return week * 7 + day;
}

export const progressOf = statePerService(service => {
  const learning = learningOf(service);
  const marks = new Map<string, number>();
  const skipped = new Map<string, number>();

  /** Nothing for a practice that the user has never handed in. */
  const markOf = (userId: number | undefined, {id}: {id: number}) => marks.get(`${userId}/${id}`);
  const isFollowed = ({id}: {id: number}) => FOLLOWED.includes(findPractice(id)?.type ?? 0);
  const isDone = (userId: number | undefined, practice: {id: number}) =>
    (markOf(userId, practice) ?? -1) >= (isFollowed(practice) ? PASSING_MARK : 0);

  function complete(userId: number, practice: Pick<Practice, 'id' | 'course'>, mark: number) {
    // Who only glances at it another time has still followed it.
    const best = isFollowed(practice) ? Math.max(mark, markOf(userId, practice) ?? 0) : mark;
    marks.set(`${userId}/${practice.id}`, best);
    if (isDone(userId, practice)) {
      learning.doneBy(userId, practice.course.id, 'practice').add(practice.id);
    }
  }

  function sessionOf(course: Course, userId?: number): number {
    const isPassed = (day: number) => {
      const practices = practicesOf(course, day);
      const done = practices.filter(practice => isDone(userId, practice));
      return (done.length / practices.length) * 100 >= THRESHOLD;
    };
    let day = skipped.get(`${userId}/${course.id}`) ?? 0;
    while (isPassed(day)) day += 1;
    return day;
  }

  /** Nothing when the course follows a child whom the user hasn't told of. */
  function ownDayOf(course: Course, user?: Account) {
    const isEnglish = course.type === COURSE_TYPE.english;
    const day = isEnglish ? sessionOf(course, user?.id) : calendarDayOf(course, user);
    return day === undefined ? undefined : Math.max(0, Math.min(day, lengthOf(course) - 1));
  }
  /** Without a day of her own, a user begins at the first. */
  const todayOf = (course: Course, user?: Account) => ownDayOf(course, user) ?? 0;

  // The known account has practised for a week, and has finished one English session.
  const known = service.accounts.get(demoAccount.id);
  const [pregnancy, english] = [findCourse(31), findCourse(52)] as [Course, Course];
  const today = todayOf(pregnancy, known);
  for (let ago = 0; ago < 8; ago++) {
    const done = practicesOf(pregnancy, today - ago).slice(0, ago === 0 ? 1 : 3 + (ago % 3));
    for (const practice of done) complete(demoAccount.id, practice, 100);
  }
  for (const [place, mark] of [90, 60, 20, 80].entries()) {
    const practice = practicesOf(english, 0)[place];
    if (practice) complete(demoAccount.id, practice, mark);
  }

  return {
    markOf,
    isDone,
    complete,
    ownDayOf,
    todayOf,
    /** Opens the English session with this place, after a test of level. */
    skipTo: (userId: number, course: Course, day: number) =>
      skipped.set(`${userId}/${course.id}`, day),
  };
});
