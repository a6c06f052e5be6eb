// Every course: those made of lessons, and those with a practice for every day.
import type {TopicName} from '../../../data/topics';

/**
 * A course's type decides which folders it has and, for school, the shape of its picture on the
 * course page. folders.ts is keyed by these numbers.
 */
export const COURSE_TYPE = {lessons: 1, pregnancy: 2, english: 3, earlyChildhood: 4, school: 5};
/**
 * How a user stands to a course. knownEnrolment pairs course ids with these numbers.
 */
export const STATUS = {none: 0, trial: 1, own: 2, freemium: 3};

/** The chips of the catalogue. */
export const CATEGORIES = {
  pregnancy: {cateId: 377, title: 'Mẹ bầu'},
  babies: {cateId: 470, title: 'Chăm sóc bé'},
  mothers: {cateId: 575, title: 'Mẹ sau sinh'},
  school: {cateId: 610, title: 'Con đi học'},
};

/**
 * One entry of the catalogue. Its fields are written by hand in the table below, except for
 * productId.
 */
export type Course = {
  /**
   * Must be unique, since findCourse stops at the first match. The outlines and finals in
   * outlines.ts are keyed by it, and the ids of folders, videos and groups are computed from it,
   * so a new number has to be changed there as well.
   */
  id: number;
  name: string;
  /**
   * One of the values of COURSE_TYPE.
   */
  type: number;
  /**
   * Filled in by the course helper, so that it can't disagree with the id.
   */
  productId: number;
  /**
   * Names of small pictures joined by a plus sign, from which pictureUrl makes the address of the
   * cover.
   */
  icons: string;
  /**
   * The key of a chip, whose cateId the catalogue sends as product_cat_id.
   */
  category: keyof typeof CATEGORIES;
  /** Where its questions go. */
  topic: TopicName;
  price: number;
  /**
   * Zero has a meaning of its own: the catalogue then gives no landing page and offers to buy the
   * course instead of trying it. Course 64 is such a case.
   */
  students: number;
  /** The ids of the people who teach it. */
  experts: number[];
  /**
   * The text that presents the course to a buyer or learner.
   */
  description: string;
};

/**
 * Derives the product id so that it stays clear of the shop's. Course 9 would become 109 by adding
 * 100, which the shop already uses, so ids below 20 get 200 added: 9 gives 209 and 13 gives 213.
 * Higher ones get 100, so 31 gives 131 and 71 gives 171. A course id from 101 to 119 would land on
 * the products of the low ids, as 109 also gives 209.
 */
const course = (fields: Omit<Course, 'productId'>): Course => ({
  ...fields,
  // The shop's own products have the ids 101 to 110.
  productId: fields.id < 20 ? fields.id + 200 : fields.id + 100,
});

/**
 * The order matters: the catalogue lists the courses as they stand here, and its offset counts
 * along this list. A new course also needs an outline under its id in outlines.ts if it is to have
 * units.
 */
export const courses: Course[] = [
  course({
    id: 31,
    name: 'Thai giáo 280 ngày',
    type: COURSE_TYPE.pregnancy,
    icons: 'pregnant-woman-light+two-hearts',
    category: 'pregnancy',
    topic: 'pregnancy',
    price: 599_000,
    students: 12345,
    experts: [5, 7, 6, 3],
    description:
      'Mỗi ngày mười phút, theo đúng tuần thai của mẹ: một bài giảng ngắn của bác sĩ, một bản nhạc và một câu chuyện để đọc cho con. Mẹ biết con đang lớn thế nào, nên ăn gì, khám gì, và có người trả lời mỗi khi lo lắng. Bố cũng có phần việc của mình trong từng tuần.',
  }),
  course({
    id: 41,
    name: 'Giáo dục sớm 0-1 tuổi',
    type: COURSE_TYPE.earlyChildhood,
    icons: 'baby-light+baby-bottle',
    category: 'babies',
    topic: 'newborn',
    price: 699_000,
    students: 8640,
    experts: [6, 7, 3],
    description:
      'Ăn, ngủ và chơi theo đúng tháng tuổi của con. Mỗi ngày một trò chơi phát triển giác quan, làm được với những đồ có sẵn trong nhà, cùng lời giải đáp của bác sĩ Nhi khoa cho những điều mẹ còn băn khoăn.',
  }),
  course({
    id: 46,
    name: 'Giáo dục sớm 1-2 tuổi',
    type: COURSE_TYPE.earlyChildhood,
    icons: 'boy-light+puzzle-piece',
    category: 'babies',
    topic: 'toddlers',
    price: 699_000,
    students: 4210,
    experts: [7, 6],
    description: 'Con tập đi, tập nói và tập tự làm. Mỗi ngày một hoạt động để mẹ đi cùng con.',
  }),
  course({
    id: 52,
    name: 'Tiếng Anh cho bé',
    type: COURSE_TYPE.english,
    icons: 'school+open-book',
    category: 'school',
    topic: 'school',
    price: 799_000,
    students: 2315,
    experts: [7],
    description: 'Nghe, nói và hát bằng tiếng Anh, mười phút mỗi ngày.',
  }),
  course({
    id: 63,
    name: 'Lấy lại vóc dáng sau sinh',
    type: COURSE_TYPE.pregnancy,
    icons: 'running-shoe+sparkles',
    category: 'mothers',
    topic: 'recovery',
    price: 499_000,
    students: 1876,
    experts: [5],
    description: 'Những bài tập nhẹ, làm được khi con ngủ trưa.',
  }),
  course({
    id: 9,
    name: 'Chăm sóc bé sơ sinh',
    type: COURSE_TYPE.lessons,
    icons: 'baby-light+bubbles',
    category: 'babies',
    topic: 'newborn',
    price: 399_000,
    students: 15208,
    experts: [6, 5],
    description: 'Tắm, bế, cho bú và dỗ ngủ: từng bước cho ba tháng đầu tiên.',
  }),
  course({
    id: 13,
    name: 'Ăn dặm không nước mắt',
    type: COURSE_TYPE.lessons,
    icons: 'bowl-with-spoon+carrot',
    category: 'babies',
    topic: 'solids',
    price: 349_000,
    students: 6732,
    experts: [6, 3],
    description: 'Từ thìa cháo đầu tiên đến bữa cơm cùng cả nhà.',
  }),
  course({
    id: 45,
    name: 'Chuẩn bị sinh và vượt cạn',
    type: COURSE_TYPE.lessons,
    icons: 'backpack+baby-light',
    category: 'pregnancy',
    topic: 'birth',
    price: 299_000,
    students: 3904,
    experts: [5],
    description: 'Biết trước điều gì sẽ đến, để vào phòng sinh thật bình tĩnh.',
  }),
  course({
    id: 51,
    name: 'Mười phút thư giãn cho mẹ bầu',
    type: COURSE_TYPE.lessons,
    icons: 'seedling+star',
    category: 'pregnancy',
    topic: 'exercise',
    price: 199_000,
    students: 2120,
    experts: [5],
    description: 'Thở, giãn cơ và ngủ ngon hơn trong suốt thai kỳ.',
  }),
  course({
    id: 64,
    name: 'Nuôi con bằng sữa mẹ',
    type: COURSE_TYPE.lessons,
    icons: 'breast-feeding-light+droplet',
    category: 'mothers',
    topic: 'breastfeeding',
    price: 249_000,
    students: 0,
    experts: [5, 6],
    description: 'Gọi sữa về, giữ sữa và đi làm lại mà con vẫn đủ sữa.',
  }),
  course({
    id: 71,
    name: 'Toán lớp 1',
    type: COURSE_TYPE.school,
    icons: 'backpack+crayon',
    category: 'school',
    topic: 'school',
    price: 449_000,
    students: 97,
    experts: [7],
    description: 'Đếm, cộng, trừ và đo cùng con, theo chương trình trên lớp.',
  }),
];

/**
 * Accepts a number or a numeric string, such as the id in a path: '31' finds course 31. Text that
 * is no number becomes NaN, which equals no id, so the result is undefined, as for an unknown id.
 */
export const findCourse = (id: unknown) => courses.find(course => course.id === Number(id));

/** The id under which a course's videos are played. */
export const vemaloIdOf = ({id}: Course) => id * 100;
/** The community group that takes a course's questions. */
export const groupIdOf = ({id}: Course) => 800 + id;

/** How the known account is enrolled. It has none of the other courses. */
export const knownEnrolment: [courseId: number, status: number][] = [
  [9, STATUS.own],
  [31, STATUS.own],
  [52, STATUS.own],
  [71, STATUS.own],
  [13, STATUS.trial],
  [41, STATUS.trial],
  [46, STATUS.freemium],
];
