// What mothers ask about a question of an exercise.
import type {Seed} from './seed';

/**
 * Builds the `inCourse` part of an origin in the form with an exercise; a lesson uses the form
 * with `courseVemaloId` and `unitId` instead. All exercises here share the same type code.
 */
const exercise = (courseId: number, exerciseId: number) => ({
  courseId,
  exerciseId,
  exerciseType: 1,
});

/**
 * The part of an origin that questions about the same exercise share. The `id` is left out because
 * each question adds its own when it spreads this object. `as const` keeps `type` as the literal
 * 'exercise_item'; widened to a string, it would no longer fit `Seed`.
 */
const maths = {
  type: 'exercise_item',
  title: 'Bài tập: Các số đến 10',
  desc: 'Toán lớp 1',
  icons: 'backpack+crayon',
  inCourse: exercise(71, 7101),
} as const;
/**
 * Shared by three questions, 5302 to 5304, so a change to the title or course shows under all of
 * them.
 */
const english = {
  type: 'exercise_item',
  title: 'Bài tập: Fruit',
  desc: 'Tiếng Anh cho bé',
  icons: 'school+open-book',
  inCourse: exercise(52, 5203),
} as const;
/**
 * Shared by questions 5305 and 5306.
 */
const pregnancy = {
  type: 'exercise_item',
  title: 'Trả lời ba câu hỏi',
  desc: 'Thai giáo 280 ngày',
  icons: 'pregnant-woman-light+seedling',
  inCourse: exercise(31, 3151),
} as const;

/**
 * The `id` in an origin names the item that was asked about, not the post. The post gets its id in
 * `index.ts` from its place here, starting at 3301: the third entry is post 3303 about item 5303.
 * Add new entries at the end, or the ids of those after them shift. These posts get no extra
 * remarks, so the comments written here are all they start with.
 */
export const exerciseQuestions: Seed[] = [
  {
    by: 8,
    topic: 'school',
    kind: 'question',
    hours: 47,
    likes: 12,
    text: 'Bạn lớn nhà em đếm đúng mà cứ chọn nhầm ô. Em nên cho con đếm thành tiếng hay chỉ tay từng quả ạ?',
    origin: {...maths, id: 5301},
    comments: [[7, 'Chị cho con vừa chỉ vừa đếm, đến quả cuối thì hỏi "vậy có mấy quả?" nhé.']],
  },
  {
    by: 4,
    topic: 'play',
    kind: 'question',
    hours: 56,
    likes: 9,
    text: 'Câu này em nghe ba lần mới ra. Cho con nghe đi nghe lại nhiều lần thì có sao không ạ?',
    origin: {...english, id: 5302},
    comments: [[7, 'Nghe lại thoải mái chị nhé. Lần đầu nghe cho vui, lần sau mới nghe để chọn.']],
  },
  {
    by: 14,
    topic: 'school',
    kind: 'question',
    hours: 67,
    likes: 7,
    text: 'Con em hay đặt "is" lên đầu câu. Có mẹo nào để con nhớ thứ tự không ạ?',
    origin: {...english, id: 5303},
    comments: [[7, 'Chị nhắc con tìm từ viết hoa trước, đó luôn là từ đứng đầu câu.']],
  },
  {
    by: 2,
    topic: 'toddlers',
    kind: 'question',
    hours: 78,
    likes: 15,
    text: 'Từ này đọc nhấn ở đâu các mẹ ơi? Em đọc một kiểu, máy đọc một kiểu, con nhìn em cười.',
    origin: {...english, id: 5304},
    comments: [[7, 'Nhấn ở âm đầu em nhé. Con cười là con đang học đấy!']],
  },
  {
    by: 11,
    topic: 'sleep',
    kind: 'question',
    hours: 92,
    likes: 23,
    text: 'Nhà em hai bạn, một bạn thích nghe ru, một bạn thích yên lặng. Em làm theo thứ tự này thế nào ạ?',
    origin: {...pregnancy, id: 5305},
    comments: [[8, 'Nhà chị ru thật khẽ cho cả hai, bạn thích yên lặng nằm xa hơn một chút.']],
  },
  {
    by: 10,
    topic: 'pregnancy',
    kind: 'question',
    hours: 104,
    likes: 18,
    text: 'Em đọc chỗ khác thấy ghi tuần 18 con đã nghe được. Vậy con số nào đúng ạ?',
    origin: {...pregnancy, id: 5306},
    comments: [
      [5, 'Cả hai em nhé: khoảng tuần 18 con nghe tiếng trầm, đến tuần 24 thì nghe rõ giọng mẹ.'],
    ],
  },
];
