// The courses with a practice for every day: their days, what each day brings, and who is learning.
import type {Account} from '../../accounts';
import {ageText, monthsOld} from '../../calendar';
import {people} from '../../data/people';
import {topics} from '../../data/topics';
import {inTurn} from '../../numbers';
import {pictureUrl} from '../../records';
import type {Domain} from '../../service';
import {COURSE_TYPE, type Course, groupIdOf, STATUS} from '../courses/data/courses';
import {unitsOf} from '../courses/data/units';
import {readsOfCourse} from '../courses/reads';
import {freeEdition, marketPriceOf} from '../courses/records';
import {newbornWeeks} from '../family/data/newbornWeeks';
import {pregnancyWeeks} from '../family/data/pregnancyWeeks';
import {ageAfterWeeks} from '../family/records';
import {infancyTexts, learnerActions, pregnancyTexts} from './data/practiceDays';
import {lengthOf, practicesOf, TYPE} from './data/practices';
import {progressOf, THRESHOLD} from './progress';
import {practiceReaderOf} from './records';

const DAY = 24 * 60 * 60 * 1000;
const FIRST_MEASURED_WEEK = 8;
/** Practices that lie further ahead than this many days don't suit the child yet. */
const SUITABLE_AHEAD = 7;

function tabOf(course: Course, number: number, today?: number, user?: Account) {
  const active = number === today;
  if (course.type === COURSE_TYPE.english) {
    return {title: `Buổi ${number + 1}`, queryParam: {unitId: unitsOf(course)[number]?.id}, active};
  }
  const [week, day] = [Math.floor(number / 7), number % 7];
  const age = active && course.type === COURSE_TYPE.earlyChildhood && ageAfterWeeks(user);
  const tab = {title: age || `${week} tuần ${day} ngày`, queryParam: {week, day}, active};
  if (today === undefined || number <= today + SUITABLE_AHEAD) return tab;
  const warnText = `Bài này dành cho tuần thứ ${week}, còn con đang ở tuần thứ ${Math.floor(today / 7)}.`;
  return {...tab, warn: true, warnText};
}

/** When the youngest child was born, and when it has come to this day. Anybody's came to it today. */
function childOn(number: number, today?: number, {babies = []}: Partial<Account> = {}) {
  const now = Date.now();
  const birthday = (babies.at(-1)?.birthdate ?? 0) * 1000 || now - number * DAY;
  // A child that is older than the course stays on its last day.
  return [birthday, number === today ? now : birthday + number * DAY] as const;
}

/** What a day is about. Who has told of no child reads nothing about hers. */
function headlineOf(course: Course, number: number, today?: number, user?: Account) {
  const isOwn = today !== undefined;
  if (course.type === COURSE_TYPE.earlyChildhood) {
    const child = childOn(number, today, user);
    const {months} = monthsOld(...child);
    const isOlder = number === today && ageAfterWeeks(user);
    const size = isOlder ? undefined : newbornWeeks.findLast(({month}) => month <= months);
    return {
      title: isOwn ? `Con được ${ageText(...child)}` : 'Đồng hành cùng bé mỗi ngày',
      content: inTurn(infancyTexts, number),
      // Written with combining marks, as the application expects these two words.
      description: size && `Da\u0300i: ${size.height}cm - N\u0103\u0323ng: ${size.weight}kg`,
    };
  }
  if (course.topic !== 'pregnancy') {
    const title = course.type === COURSE_TYPE.english ? unitsOf(course)[number]?.name : course.name;
    return {title, description: `Buổi ${number + 1}`, content: course.description};
  }
  const week = Math.floor(number / 7);
  const headline = {
    title: isOwn ? `Con ở tuần thai thứ ${week}` : 'Đồng hành cùng mẹ suốt thai kỳ',
    content: inTurn(pregnancyTexts, number),
  };
  const size = pregnancyWeeks[week];
  if (!size || week < FIRST_MEASURED_WEEK) return headline;
  const {height, weight} = size;
  return {
    ...headline,
    description: `Dài ${height} cm, nặng ${weight} g`,
    pregnancyInfo: {height, weight},
  };
}

/** Nothing when the query names no day. */
function dayAskedFor(course: Course, {week, day, unitId}: Record<string, string | undefined>) {
  if (unitId) return unitsOf(course).findIndex(({id}) => id === Number(unitId));
  return week ? Number(week) * 7 + Number(day ?? 0) : undefined;
}

export const addPracticeDays: Domain = service => {
  const onCourse = readsOfCourse(service);
  const progress = progressOf(service);

  onCourse('/api/courses/:id/scrollbarItems', (course, request) => {
    const user = service.accounts.signedIn(request);
    const today = progress.ownDayOf(course, user);
    const items = Array.from({length: lengthOf(course)}, (_, day) =>
      tabOf(course, day, today, user),
    );
    return {active: today ?? 0, items};
  });

  onCourse('/api/courses/:id/practiceDailyV2', (course, request) => {
    const reader = practiceReaderOf(service, request);
    const {origin} = reader;
    const today = progress.ownDayOf(course, reader.user);
    const day = dayAskedFor(course, request.query) ?? today ?? 0;
    const practices = practicesOf(course, day);
    const status = reader.statusIn(course);
    const baby = `${origin}/practices/baby.webp`;
    const {id, name} = topics[course.topic];
    return {
      ...headlineOf(course, day, today, reader.user),
      photo: course.type === COURSE_TYPE.english ? pictureUrl(origin, course.icons) : baby,
      course: {
        id: course.id,
        type: course.type,
        status,
        productId: course.productId,
        ...(status === STATUS.freemium ? freeEdition() : {}),
        totalStudent: course.students,
        numberLike: 1280,
        numberComment: 96,
        defaultPracticeCover: pictureUrl(origin, course.icons, 'wide'),
        babyImage: baby,
      },
      practices: practices.map(reader.row),
      threshold: THRESHOLD,
      qaTopic: {id, name},
      experts: {
        title: 'Chuyên gia đồng hành cùng mẹ',
        lectures: reader.experts(course),
        groupId: groupIdOf(course),
        numberDiscuss: Math.round(course.students / 4),
        leadProduct: {
          productId: course.productId,
          originalPrice: marketPriceOf(course),
          salePrice: course.price,
          gift: [],
        },
      },
      firstKnowledgePracticeId: practices.find(({type}) => type === TYPE.knowledge)?.id ?? 0,
    };
  });

  onCourse('/api/courses/:id/instructions', course =>
    practicesOf(course, 0).map(({id, name, shortDesc}) => ({id, name, guide: shortDesc})),
  );

  onCourse('/api/courses/:id/user_watching', () =>
    people.slice(0, 6).map(({id, name}, index) => ({
      id,
      name: name.split(' ').at(-1),
      action: inTurn(learnerActions, index + Math.floor(Date.now() / DAY)),
    })),
  );
};
