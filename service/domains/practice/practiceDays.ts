// The courses with a practice for every day: their days, what each day brings, and who is learning.
import type {FastifyRequest} from 'fastify';
import {ageInDays, weekOfPregnancy} from '../../calendar';
import {people} from '../../data/people';
import {answer, notFound} from '../../envelope';
import {avatarOf, pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {type Course, courses} from '../courses/data/courses';
import {
  growth,
  infancyPractices,
  infancyTexts,
  learnerActions,
  pregnancyPractices,
} from './data/practiceDays';

type OfCourse = {Params: {id: string}; Querystring: {week?: string; day?: string}};

const PREGNANCY = 31;
const LENGTH = {pregnancy: 281, infancy: 365};
const DAY = 24 * 60 * 60 * 1000;
/** Where a pregnancy without a due date is taken to be. */
const USUAL_DAY = 12 * 7 + 3;
const FIRST_MEASURED_WEEK = 8;

/** Picks by a number, over and over from the start. */
const turn = <Item>(items: readonly Item[], number: number) => items[number % items.length] as Item;

export const addPracticeDays: Domain = ({api, accounts, community}) => {
  const courseOf = (request: FastifyRequest<{Params: {id: string}}>) =>
    courses.find(({id}) => id === Number(request.params.id));

  function todayOf(course: Course, request: FastifyRequest): number {
    const {babies, dueDate} = accounts.signedIn(request) ?? {};
    if (course.id === PREGNANCY) {
      if (!dueDate) return USUAL_DAY;
      // The day that has begun counts: so the application finds the due date again.
      const {week, day} = weekOfPregnancy(dueDate);
      return Math.min(week * 7 + day + 1, LENGTH.pregnancy);
    }
    const birthdate = babies?.at(-1)?.birthdate;
    const age = birthdate ? ageInDays(birthdate * 1000) : USUAL_DAY;
    return Math.min(Math.max(age, 0), LENGTH.infancy);
  }

  api.get<OfCourse>('/api/courses/:id/scrollbarItems', async request => {
    const course = courseOf(request);
    if (!course) return notFound;
    const today = todayOf(course, request);
    const length = course.id === PREGNANCY ? LENGTH.pregnancy : LENGTH.infancy;
    const items = Array.from({length: length + 1}, (_, number) => {
      const [week, day] = [Math.floor(number / 7), number % 7];
      return {title: `${week} tuần ${day} ngày`, queryParam: {week, day}, active: number === today};
    });
    return answer({items});
  });

  const pregnancyDay = (week: number) => {
    const [height, weight] = growth[Math.max(week - FIRST_MEASURED_WEEK, 0)] ?? turn(growth, 32);
    return {title: `Con ở tuần thai thứ ${week}`, pregnancyInfo: {height, weight}};
  };
  const infancyDay = (number: number) => {
    const months = Math.floor(number / 30.4);
    const [length, weight] = [50 + months * 2.1, 3.3 + months * 0.55];
    return {
      title: `Con được ${months} tháng tuổi`,
      content: turn(infancyTexts, number),
      // Written with combining marks, as the application expects these two words.
      description: `Da\u0300i: ${length.toFixed(1)}cm - N\u0103\u0323ng: ${weight.toFixed(1)}kg`,
    };
  };

  /** Without a day it tells about today. */
  api.get<OfCourse>('/api/courses/:id/practiceDailyV2', async request => {
    const course = courseOf(request);
    if (!course) return notFound;
    const {week, day} = request.query;
    const number = week ? Number(week) * 7 + Number(day) : todayOf(course, request);
    const isPregnancy = course.id === PREGNANCY;
    const practices = isPregnancy ? pregnancyPractices : infancyPractices;
    const topic = isPregnancy ? 'pregnancy' : 'newborn';
    const posts = community.posts().filter(post => post.photos?.length && post.topic === topic);
    const origin = originOf(request);
    const baby = `${origin}/practices/baby.webp`;
    return answer({
      ...(isPregnancy ? pregnancyDay(Math.floor(number / 7)) : infancyDay(number)),
      photo: baby,
      course: {
        id: course.id,
        type: course.type,
        status: accounts.signedIn(request)?.courses.get(course.id) ?? 0,
        totalStudent: 12345,
        numberLike: 1280,
        numberComment: 96,
        defaultPracticeCover: pictureUrl(origin, course.icons, 'wide'),
        babyImage: baby,
      },
      practices: [
        {
          ...turn(practices, number),
          id: course.id * 1000 + number,
          content: {postId: turn(posts, number)?.id},
        },
      ],
    });
  });

  api.get<OfCourse>('/api/courses/:id/user_watching', async () =>
    answer(
      people.slice(0, 6).map(({id, name}, index) => ({
        id,
        name: name.split(' ').at(-1),
        action: turn(learnerActions, index + Math.floor(Date.now() / DAY)),
      })),
    ),
  );

  api.get<{Params: {id: string}}>('/api/practice/:id/q_a', async request => {
    const number = Number(request.params.id);
    const question = turn(
      community.posts().filter(({kind, topic}) => kind === 'question' && topic === 'pregnancy'),
      number,
    );
    const writer = accounts.get(question?.by ?? 0);
    if (!question || !writer) return answer({posts: []});
    const user = {id: writer.id, name: writer.name, avatar: avatarOf(writer, originOf(request))};
    return answer({posts: [{id: question.id, user, content: question.text}]});
  });

  api.get('/api/v1/feed/courseV6', async request => {
    const origin = originOf(request);
    const {courses: enrolled, babies} = accounts.signedIn(request) ?? {};
    const course = courses.find(({type}) => type === (babies?.length ? 4 : 2)) as Course;
    const post = community.posts().find(({photos}) => photos?.length);
    const photo = post?.photos?.[0];
    return answer({
      course: {
        id: course.id,
        name: course.name,
        banner: pictureUrl(origin, course.icons, 'wide'),
        userBought: enrolled?.get(course.id) === 2,
        totalStudent: 12345,
        feedAdTitle: 'Học thử miễn phí bài giảng mỗi ngày',
        feedAdCta: 'Học thử',
        feed_button_url: `${origin}/cham-soc-thai-ky`,
      },
      post: {
        id: post?.id,
        title: 'Mỗi ngày một bài giảng ngắn cho mẹ và con',
        images: photo ? [{url: pictureUrl(origin, photo, 'wide')}] : [],
        numberLike: 1280,
        numberComment: 96,
      },
    });
  });
};
