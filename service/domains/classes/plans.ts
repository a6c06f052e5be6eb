// The study plan of a course: day by day in a pregnancy, week by week for a child.
import type {FastifyRequest} from 'fastify';
import {topics} from '../../data/topics';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {COURSE_TYPE, type Course} from '../courses/data/courses';
import {readsOfCourse} from '../courses/reads';
import {contentOf} from '../practice/contents';
import {lengthOf, type Practice, practicesOf, TYPE} from '../practice/data/practices';
import {progressOf} from '../practice/progress';

const WEEK = 7;

/**
 * Counts from one: `upTo(3)` is 1, 2, 3.
 */
const upTo = (last: number) => Array.from({length: last}, (_, index) => index + 1);
const goesByDay = ({type}: Course) => type === COURSE_TYPE.pregnancy;

/** A pregnancy counts the weeks that are full; a child is in the week that has begun. */
const dayOf = (course: Course, week: number, day: number) =>
  goesByDay(course) ? week * WEEK + day : (week - 1) * WEEK + day - 1;

/**
 * Keeps only weeks whose seventh day still lies within the course. With a length of 28, a child's
 * plan has weeks 1 to 4, as the last ends on day 27. A pregnancy's has weeks 1 and 2, since the
 * seventh day of week 3 is already day 28.
 */
const weeksOf = (course: Course) =>
  upTo(Math.ceil(lengthOf(course) / WEEK))
    .filter(week => dayOf(course, week, WEEK) < lengthOf(course))
    .map(week => ({title: `Tuần ${week}`, query: {week}}));

export const addPlans: Domain = service => {
  const read = readsOfCourse(service);

  function activeOf(course: Course, request: FastifyRequest): {week: number; day?: number} {
    const today = progressOf(service).todayOf(course, service.accounts.signedIn(request));
    // Days since the plan's first day, which is day 8 in a pregnancy and day 0 for a child. Before
    // that day the plan stands at its beginning.
    const passed = Math.max(today - dayOf(course, 1, 1), 0);
    // On day 24 of a pregnancy 16 days have passed, which gives week 3, day 3, and `dayOf` leads
    // from there back to 24. After the end the last week stays active.
    const week = Math.min(Math.floor(passed / WEEK) + 1, weeksOf(course).length);
    return goesByDay(course) ? {week, day: (passed % WEEK) + 1} : {week};
  }

  function practiceRecord(practice: Practice, origin: string) {
    const {id, type, name, icons, course} = practice;
    const topic = topics[course.topic];
    return {
      id,
      type,
      name: type === TYPE.knowledge ? `Bài giảng: ${name}` : name,
      content: contentOf(service, practice, origin).content,
      post: {
        images: [{bigger_url: pictureUrl(origin, icons, 'wide')}],
        videos: [],
        topics: [{id: topic.id, name: topic.name}],
      },
    };
  }

  // Each entry carries the query that the plan's other route understands. The seven days are the
  // same for every week, so they are listed once.
  read('/api/v1/courses/:id/filter', (course, request) => ({
    filter: {
      active: activeOf(course, request),
      ...(goesByDay(course)
        ? {weeks: weeksOf(course), days: upTo(WEEK).map(day => ({query: {day}}))}
        : {items: weeksOf(course)}),
    },
  }));

  read('/api/v1/courses/:id/practiceData', (course, request) => {
    const origin = originOf(request);
    // What the request names wins over the active week and day. A pregnancy asked for a week alone
    // therefore keeps the active day.
    const {week, day} = {...activeOf(course, request), ...request.query};
    // Without a day, as is usual for a child, the practices of all seven days are gathered. Values
    // from the query are text, hence the conversions to numbers.
    const practices = (day ? [Number(day)] : upTo(WEEK))
      .flatMap(each => practicesOf(course, dayOf(course, Number(week), each)))
      // The plan can't open a narrated article, and names a practice once however often it returns.
      .filter(({type}) => type !== TYPE.articleAudio)
      .filter(({name}, index, all) => all.findIndex(other => other.name === name) === index);
    return {
      course: {banner: pictureUrl(origin, course.icons, 'wide')},
      practices: practices.map(practice => practiceRecord(practice, origin)),
    };
  });
};
