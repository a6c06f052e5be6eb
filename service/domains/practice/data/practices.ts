// The practices of every day of every practice course. An id is made of the course's two digits,
// three for the day and one for the place in it: 311432 is the third practice of day 143 of course 31.

import {inTurn} from '../../../numbers';
import {COURSE_TYPE, type Course, findCourse} from '../../courses/data/courses';
import {type Unit, unitsOf} from '../../courses/data/units';
import {
  articles,
  infancyLectures,
  pregnancyLectures,
  type Reading,
  recoveryLectures,
} from './lectures';
import {musicTitles, stories} from './stories';

export const TYPE = {
  music: 1,
  light: 2,
  story: 3,
  game: 4,
  knowledge: 5,
  exercise: 6,
  article: 7,
  vocabulary: 21,
  listen: 22,
  speakAlong: 23,
  reflex: 24,
  articleAudio: 25,
};

/** What a practice is good for. */
export const BENEFITS = {
  knowledge: {name: 'Kiến thức', icon: 'light-bulb'},
  senses: {name: 'Giác quan', icon: 'musical-keyboard'},
  language: {name: 'Ngôn ngữ', icon: 'open-book'},
};

export type Practice = Reading & {
  id: number;
  course: Course;
  /** From 0. In an English course it is the place of the unit. */
  day: number;
  /** Only in an English course. */
  unit?: Unit;
  type: number;
  shortDesc: string;
  benefit: keyof typeof BENEFITS;
  /** Open to those who don't own the course. */
  isOpen: boolean;
};

type Plan = Pick<Practice, 'name' | 'icons' | 'type' | 'shortDesc' | 'benefit'> & {text?: string};

const kind =
  (type: number, shortDesc: string, benefit: Plan['benefit']) =>
  (subject: Pick<Plan, 'name' | 'icons' | 'text'>): Plan => ({
    ...subject,
    type,
    shortDesc,
    benefit,
  });

const lecture = kind(TYPE.knowledge, 'Bài giảng của bác sĩ', 'knowledge');
const music = kind(TYPE.music, 'Ba bản nhạc nhẹ', 'senses');
const story = kind(TYPE.story, 'Truyện đọc cho con', 'language');
const article = kind(TYPE.article, 'Bài đọc ba phút', 'knowledge');
const light = kind(TYPE.light, 'Mẹ xem và làm theo', 'senses');
const game = kind(TYPE.game, 'Trò chơi trí tuệ', 'knowledge');
const quiz = kind(TYPE.exercise, 'Vài câu hỏi ngắn', 'knowledge');
const narration = kind(TYPE.articleAudio, 'Vừa đọc vừa nghe', 'language');

function familyDay(course: Course, day: number): Plan[] {
  const isPregnancy = course.topic === 'pregnancy';
  const others = course.type === COURSE_TYPE.earlyChildhood ? infancyLectures : recoveryLectures;
  const narrated = inTurn(stories, day + 1);
  // Every day begins with the same four types; the other four take turns, two by two.
  return [
    lecture(inTurn(isPregnancy ? pregnancyLectures : others, day)),
    music({
      ...inTurn(musicTitles, day),
      text: 'Mẹ mở nhạc vừa đủ nghe, ngồi thoải mái và thở chậm.',
    }),
    story(inTurn(stories, day)),
    article(inTurn(articles, day)),
    ...(day % 2 === 0
      ? [
          light({
            name: 'Chơi với ánh sáng',
            icons: 'star+sparkles',
            text: 'Mẹ dùng một chiếc đèn nhỏ, ánh sáng dịu, di chuyển thật chậm trong hai phút.\n\nKhông chiếu thẳng vào mắt.',
          }),
          quiz({name: 'Mẹ nhớ được bao nhiêu?', icons: 'crayon+open-book'}),
        ]
      : [
          narration({...narrated, name: `Nghe kể: ${narrated.name}`}),
          game({name: 'Ghép số vui cho mẹ tỉnh táo', icons: 'puzzle-piece'}),
        ]),
  ];
}

const englishSession = ({name, lessons}: Unit): Plan[] => {
  const icons = lessons[0]?.icons ?? 'school+open-book';
  return [
    kind(TYPE.vocabulary, name, 'knowledge')({name: 'Học từ vựng', icons}),
    kind(TYPE.listen, name, 'senses')({name: 'Nghe hội thoại', icons}),
    kind(TYPE.speakAlong, name, 'language')({name: 'Nghe và nói theo', icons}),
    kind(TYPE.reflex, name, 'language')({name: 'Luyện phản xạ', icons}),
    quiz({name: 'Bài tập cuối buổi', icons}),
  ];
};

/** How many days a course has. Courses of lessons have none. */
export function lengthOf(course: Course): number {
  if (course.type === COURSE_TYPE.english) return unitsOf(course).length;
  if (course.type === COURSE_TYPE.earlyChildhood) return 366;
  if (course.type !== COURSE_TYPE.pregnancy) return 0;
  return course.topic === 'pregnancy' ? 282 : 28;
}

export function practicesOf(course: Course, day: number): Practice[] {
  if (!(day >= 0 && day < lengthOf(course))) return [];
  const unit = course.type === COURSE_TYPE.english ? unitsOf(course)[day] : undefined;
  return (unit ? englishSession(unit) : familyDay(course, day)).map((plan, place) => ({
    text: '',
    ...plan,
    id: course.id * 10_000 + day * 10 + place,
    course,
    day,
    unit,
    isOpen: place === 0,
  }));
}

/** Every day of a course brings as many. */
export const countPractices = (course: Course): number =>
  lengthOf(course) * practicesOf(course, 0).length;

export function findPractice(id: unknown): Practice | undefined {
  const course = findCourse(Math.floor(Number(id) / 10_000));
  return course && practicesOf(course, Math.floor(Number(id) / 10) % 1000)[Number(id) % 10];
}
