// Courses and lessons as the application reads them, for the user who asks.
import type {FastifyRequest} from 'fastify';
import {topics} from '../../data/topics';
import type {OfferShownBy} from '../../pages/courseOffer';
import {ratioOf} from '../../pictures';
import {readerOf} from '../../postRecords';
import {pictureUrl} from '../../records';
import type {Service} from '../../service';
import {countPractices} from '../practice/data/practices';
import {findProduct} from '../shop/data/products';
import {COURSE_TYPE, type Course, groupIdOf, STATUS} from './data/courses';
import {finals} from './data/outlines';
import {type Lesson, lessonsOf, unitsOf} from './data/units';
import {type Kind, learningOf} from './learning';

const VIDEO = 10;
const ARTICLE = 12;
const QUESTIONS = 1;
const CHALLENGE = 3;
const HOUR = 60 * 60;
const DAY = 24 * HOUR;

/** The free edition of a course, in seconds. Whenever somebody looks, four days of it are left. */
export const freeEdition = () => ({
  startedAt: Math.floor(Date.now() / 1000) - 10 * DAY,
  duration: 14 * DAY,
});

/** The offer counts only whole days, so it ends a little after them. */
function offerEnd() {
  const {startedAt, duration} = freeEdition();
  return startedAt + duration + HOUR;
}

/** The film that every video lesson plays, and its length in seconds. */
export const LESSON_CLIP = {path: '/clips/lesson.mp4', duration: 56};

const POSITIONS: Record<number, string> = {
  3: 'Bác sĩ Sản khoa',
  4: 'Bác sĩ Nhi khoa',
  6: 'Giảng viên',
};

/**
 * Where a course is tried or ordered. The page does it by itself, unless it is shown by a screen of
 * the application that does it for the page.
 */
export const landingPageOf = (
  course: Course,
  origin: string,
  shownBy?: Exclude<OfferShownBy, 'anyone'>,
) => `${origin}/khoa-hoc/${course.id}/dang-ky${shownBy ? `?from=${shownBy}` : ''}`;

export const marketPriceOf = ({price}: Course) => price + 300_000;

/** Its ratings are those of the product that sells it. */
export function votesOf({productId}: Course) {
  const {votes = 0, stars = 0} = findProduct(productId) ?? {};
  return {productVoteCount: votes, productVoteTotal: Math.round(votes * stars)};
}

/** How much there is of each kind in a course. */
function totalsOf(course: Course): Partial<Record<Kind, number>> {
  const lessons = lessonsOf(course);
  if (course.type === COURSE_TYPE.school) return {practice: lessons.length};
  if (course.type !== COURSE_TYPE.lessons) return {practice: countPractices(course)};
  const holders = [...lessons, ...unitsOf(course), finals[course.id]];
  const sum = (kind: 'exercises' | 'tests') =>
    holders.reduce((total, holder) => total + (holder?.[kind] ?? 0), 0);
  return {video: lessons.length, exercise: sum('exercises'), test: sum('tests')};
}

export function courseReaderOf(service: Service, request: FastifyRequest) {
  const reader = readerOf(service, request);
  const {origin, user} = reader;
  const learning = learningOf(service);
  const statusIn = (course: Course) => user?.courses.get(course.id) ?? STATUS.none;

  /** The practices of a school subject are done lesson by lesson. */
  const countDone = (course: Course, kind: Kind) =>
    learning.doneBy(user?.id, course.id, course.type === COURSE_TYPE.school ? 'video' : kind).size;

  const inventoryCourse = (course: Course) => ({
    id: course.id,
    name: course.name,
    type: course.type,
    status: statusIn(course),
    trial: statusIn(course),
    banner: pictureUrl(origin, course.icons, 'wide'),
    groupId: groupIdOf(course),
    productId: course.productId,
    topic: {id: topics[course.topic].id, name: topics[course.topic].name},
    completion: Object.fromEntries(
      Object.entries(totalsOf(course)).map(([kind, total]) => [
        kind,
        {total, done: Math.min(countDone(course, kind as Kind), total)},
      ]),
    ),
    stickable: learning.pins.get(user?.id ?? 0) === course.id ? 0 : 1,
  });

  /** The group that takes questions, with a challenge for those who want one. */
  const configGroups = (course: Course, challenge?: string) => [
    {
      groupId: groupIdOf(course),
      topics: [
        {id: topics[course.topic].id, type: QUESTIONS, name: topics[course.topic].name},
        ...(challenge
          ? [
              {
                id: topics[course.topic].id,
                type: CHALLENGE,
                name: challenge,
                description: 'Mẹ làm theo bài học, rồi chia sẻ kết quả để được chuyên gia góp ý.',
                images: {larger: pictureUrl(origin, course.icons)},
                countMembers: Math.round(course.students / 12),
              },
            ]
          : []),
      ],
    },
  ];

  function lesson({id, postId, course, title, text, icons, isArticle, isOpen, ...tasks}: Lesson) {
    const written = service.community.post(postId);
    const {isLikePost = 0, numberLike = 0} = written ? reader.post(written) : {};
    const image = (name: string) => ({
      url: pictureUrl(origin, name, 'wide'),
      ratio: ratioOf('wide'),
    });
    return {
      id,
      isCompleted: learning.doneBy(user?.id, course.id, 'video').has(id),
      lessonTrial: Number(isOpen),
      numberExercise: tasks.exercises,
      numberTest: tasks.tests,
      configGroups: configGroups(course, tasks.exercises || isArticle ? title : undefined),
      post: {
        id: postId,
        type: isArticle ? ARTICLE : VIDEO,
        title,
        content: text,
        images: (isArticle ? [icons, course.icons] : [icons]).map(image),
        video: {
          image: image(icons).url,
          position: learning.position(user?.id, postId),
          duration: isArticle ? 0 : LESSON_CLIP.duration,
          videoTrial: Number(isOpen),
        },
        isLike: isLikePost,
        statistic: {numberLike},
      },
    };
  }

  const experts = (course: Course) =>
    course.experts.map(reader.person).map(({id, avatar, type, name}) => ({
      id,
      avatar,
      type,
      name: name.replace(/^Bác sĩ /, ''),
      label: POSITIONS[type] ?? 'Mẹ đồng hành',
      desc: `${6 + id} năm kinh nghiệm`,
      status: id % 2 === 0 ? 'online' : 'offline',
      numberFollower: 2310 * id,
      numberLikeAnswer: 415 * id,
    }));

  /** What the practices of a course carry as `registerAdvertise`. */
  const offer = (course: Course) => ({
    urlLandingPage: landingPageOf(course, origin, 'courseScreen'),
    vemaloProductId: course.productId,
    // Only those in the free edition see a picture; the others see the card with the prices.
    backgroundImage:
      statusIn(course) === STATUS.freemium ? pictureUrl(origin, 'wrapped-gift', 'wide') : '',
    backgroundImageRatio: 1 / ratioOf('wide'),
    endTime: offerEnd(),
    textTitleButtonRegister: 'ĐĂNG KÝ NGAY',
    textDescriptionButtonRegister: 'Mở toàn bộ bài học và hỏi đáp cùng bác sĩ',
    title: course.name,
    price: course.price,
    priceMarket: marketPriceOf(course),
    ...votesOf(course),
    numberQna: Math.round(course.students / 4),
    feature: [
      {title: 'Bài học mỗi ngày', availableToFreeUser: true, availableToBoughtUser: true},
      {title: 'Toàn bộ nhạc và truyện', availableToFreeUser: false, availableToBoughtUser: true},
      {title: 'Hỏi đáp cùng bác sĩ', availableToFreeUser: false, availableToBoughtUser: true},
    ],
    coverBanner: '',
  });

  return {...reader, statusIn, inventoryCourse, configGroups, lesson, experts, offer};
}
