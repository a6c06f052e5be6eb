// What a course promises for learning, until the service says otherwise. Double asterisks are the
// banner's bold markup.
import {POST_TYPE} from './constants/content';
import {PRACTICE_TYPE} from './constants/practices';

export type LoyaltyBannerConfig = {
  courseParent: {id: number; parrentBanner: string}[];
  /** `type` is the kind of the practice or lesson on screen; 0 stands for the whole lesson. */
  courseDetail: {id: number; banner: {type: number; detailBanner: string}[]}[];
};

const PARENT_BANNER =
  'Mẹ hãy hoàn thành các bài học dưới\n đây để săn tới  **200 ĐIỂM /** bài học nhé!';

/**
 * Each text brings its own line break, and the reward is appended after it. `video` ends in the
 * break, so the reward starts the second line; `music` breaks in the middle, so the reward follows
 * on its second line.
 */
const TASKS = {
  video: 'Mẹ hãy xem hết thời lượng video\n',
  music: 'Mẹ hãy xem hết thời lượng ít\n nhất 1 bài',
  reading: 'Mẹ hãy đọc bài trong ít nhất\n 30s',
  game: 'Mẹ hãy hoàn thành 1 lượt chơi\n',
  wholeLesson: 'Mẹ hãy hoàn thành hết bài học\n',
};

type TaskOfType = [type: number, task: string];

const PRACTICE_TASKS: TaskOfType[] = [
  [PRACTICE_TYPE.light, TASKS.video],
  [PRACTICE_TYPE.knowledge, TASKS.video],
  [PRACTICE_TYPE.music, TASKS.music],
  [PRACTICE_TYPE.story, TASKS.reading],
  [PRACTICE_TYPE.article, TASKS.reading],
  [PRACTICE_TYPE.game, TASKS.game],
  [0, TASKS.wholeLesson],
];

/**
 * `replace` with a string changes the first match alone. The story's text has one break, so it
 * becomes `ít nhất\n\n 30s`. New pairs are built, which leaves `PRACTICE_TASKS` as it is for the
 * courses that use it directly.
 */
const PREGNANCY_TASKS = PRACTICE_TASKS.map(
  ([type, task]): TaskOfType => [
    type,
    type === PRACTICE_TYPE.story ? task.replace('\n', '\n\n') : task,
  ],
);

/**
 * These are post codes, 10 and 12, where the table above has practice codes; both end up in the
 * same `type` field.
 */
const LESSON_TASKS: TaskOfType[] = [
  [POST_TYPE.lessonVideo, TASKS.video],
  [POST_TYPE.lessonPost, TASKS.reading],
  [0, TASKS.wholeLesson],
];

const COURSES: {id: number; points: number; tasks: TaskOfType[]}[] = [
  {id: 31, points: 10, tasks: PREGNANCY_TASKS},
  {id: 41, points: 10, tasks: PRACTICE_TASKS},
  {id: 46, points: 10, tasks: PRACTICE_TASKS},
  {id: 56, points: 50, tasks: PRACTICE_TASKS},
  {id: 9, points: 10, tasks: LESSON_TASKS},
  {id: 64, points: 200, tasks: LESSON_TASKS},
  {id: 45, points: 150, tasks: LESSON_TASKS},
  {id: 13, points: 200, tasks: LESSON_TASKS},
  {id: 65, points: 200, tasks: LESSON_TASKS},
];

/**
 * Both lists are built from `COURSES`, so their ids agree. Course 56 with type 4 gets the `game`
 * text, then `để nhận ngay **+50** điểm`.
 */
export const LOYALTY_BANNER_DEFAULTS: LoyaltyBannerConfig = {
  courseParent: COURSES.map(({id}) => ({id, parrentBanner: PARENT_BANNER})),
  courseDetail: COURSES.map(({id, points, tasks}) => ({
    id,
    banner: tasks.map(([type, task]) => ({
      type,
      detailBanner: `${task} để nhận ngay **+${points}** điểm`,
    })),
  })),
};
