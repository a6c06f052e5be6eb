// The courses that the card above the feed can show: two with a practice for today, two with lessons.

type Lesson = {tab: string; title: string; content: string; completion: number; mark?: number};

/**
 * One course as it is stored; `feedCourse.ts` turns it into the card and adds picture addresses
 * and the enrolment status.
 */
export type FeedCourse = {
  id: number;
  /** 2 pregnancy, 3 English, 4 early childhood, 5 school. */
  type: number;
  name: string;
  banner: string;
  /**
   * Left empty for the early childhood course, because a card of type 4 shows the photo of the
   * user's own baby.
   */
  photo: string;
  title: string;
  content: string;
  description: string;
  students: number;
  /**
   * The order counts: the card's tabs send back a lesson's position in this list, not its `tab`
   * text.
   */
  lessons: Lesson[];
  /**
   * A position in `lessons`, counted from 0, and not a day or a lesson number. The 2 of the
   * English course means "Fruit" under the tab T4. It must stay below the number of lessons, or
   * the card has no current lesson to show.
   */
  today: number;
  /**
   * Where it is missing, as in the English and school courses, the card gets an empty list of
   * practices.
   */
  practice?: {id: number; name: string; type: number; postId: number; icons: string};
};

/**
 * Paired by position with the seven topics below, so both lists must keep the same order and
 * length.
 */
const week = ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN'];

/**
 * A mark above 0 also makes the lesson complete: "Fruit" with 21 gets a completion of 100,
 * "Animals" with 0 gets 0.
 */
const englishTopics: [title: string, content: string, mark: number][] = [
  ['Family', 'Gọi tên những người thân yêu trong nhà', 92],
  ['Colours', 'Bảy sắc cầu vồng và đồ vật quanh con', 54],
  ['Fruit', 'Đi chợ cùng mẹ: táo, chuối, xoài và những loại quả con thích nhất', 21],
  ['Animals', 'Con vật nào kêu thế nào nhỉ?', 0],
  ['My body', 'Đầu, vai, gối và chân', 0],
  ['Toys', 'Cùng dọn đồ chơi bằng tiếng Anh', 0],
  ['Weekend song', 'Hát lại những từ đã học trong tuần', 0],
];

/**
 * The order gives the lesson numbers. The first two are complete with marks 8 and 8.5, the third
 * stands at 35 percent without a mark, and the rest are not begun.
 */
const mathTopics = [
  'Các số đến 10',
  'Nhiều hơn, ít hơn',
  'Phép cộng trong phạm vi 10',
  'Phép trừ trong phạm vi 10',
  'Hình vuông, hình tròn',
  'Các số đến 20',
  'Đo độ dài',
  'Xem đồng hồ',
  'Ôn tập học kỳ I',
];

/**
 * The keys are the names that `POST /dev/feedCourse` accepts. `feedCourse.ts` also picks "infancy"
 * and "pregnancy" by name when nothing is chosen, so renaming either would leave the card without
 * a course.
 */
export const feedCourses: Record<string, FeedCourse> = {
  pregnancy: {
    id: 31,
    type: 2,
    name: 'Thai giáo 280 ngày',
    banner: 'pregnant-woman-light+seedling',
    photo: 'baby-light+two-hearts',
    title: 'Tuần thai thứ 24',
    content: 'Con dài khoảng 30 cm, bằng một bắp ngô',
    description: 'Con đã nghe được giọng của mẹ. Mẹ trò chuyện với con mỗi tối nhé!',
    students: 1280,
    lessons: [{tab: '24', title: 'Tuần 24', content: 'Con nghe mẹ nói', completion: 40}],
    today: 0,
    practice: {
      id: 310050,
      name: 'Bài giảng: Trò chuyện với con qua thành bụng',
      type: 5,
      postId: 31010,
      icons: 'pregnant-woman-light+two-hearts',
    },
  },
  infancy: {
    id: 41,
    type: 4,
    name: 'Giáo dục sớm 0-1 tuổi',
    banner: 'baby-light+teddy-bear',
    photo: '',
    title: 'Con được 5 tháng',
    content: 'Con đang tập lẫy và với lấy đồ vật',
    description: 'Mỗi ngày nằm sấp vài lần giúp cổ và lưng con khoẻ hơn.',
    students: 864,
    lessons: [{tab: '5', title: 'Tháng 5', content: 'Tập lẫy', completion: 20}],
    today: 0,
    practice: {
      id: 410002,
      name: 'Bài giảng: Kể chuyện cho con trước giờ ngủ',
      type: 3,
      postId: 41010,
      icons: 'open-book+crescent-moon+teddy-bear',
    },
  },
  english: {
    id: 52,
    type: 3,
    name: 'Tiếng Anh cho bé',
    banner: 'school+open-book',
    photo: 'girl-light+star',
    title: 'Chào buổi sáng!',
    content: 'Hôm nay con học về các loại quả',
    description: 'Mười phút mỗi ngày là đủ.',
    students: 2315,
    lessons: englishTopics.map(([title, content, mark], day) => ({
      tab: week[day] ?? '',
      title,
      content,
      completion: mark ? 100 : 0,
      mark,
    })),
    today: 2,
  },
  school: {
    id: 71,
    type: 5,
    name: 'Toán lớp 1',
    banner: 'backpack+crayon',
    photo: 'boy-light+puzzle-piece',
    title: 'Toán lớp 1',
    content: 'Con đang học bài 3',
    description: '',
    students: 97,
    lessons: mathTopics.map((title, index) => ({
      tab: String(index + 1),
      title,
      content: `Bài ${index + 1} của chương trình Toán lớp 1`,
      completion: index < 2 ? 100 : index === 2 ? 35 : 0,
      mark: index < 2 ? 8 + index / 2 : 0,
    })),
    today: 2,
  },
};
