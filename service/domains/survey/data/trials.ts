// What the onboarding of a course lets a user try: a survey, a lesson, a game, and then the doctor.

export const TRIAL_TYPE = {survey: 1, lesson: 2, game: 3, doctor: 4};

/** A question shows small pictures or a clip. A choice with `icons` is a picture tile. */
export type Question = {
  title: string;
  /**
   * Picture names joined by a plus, as in the icons of products.
   */
  icons?: string;
  clip?: string;
  /**
   * Never missing, but it can be empty: the last question of both surveys has nothing to pick
   * from. Code that shows a question must not count on a first choice.
   */
  choices: {title: string; icons?: string}[];
};

/**
 * One step of a course's onboarding. The type tells which optional fields to expect: questions
 * come with a survey, text with a lesson, and the game and the doctor have neither.
 */
export type Trial = {
  /** The course's two digits, and two for the place in its timeline. */
  id: number;
  /**
   * Repeats what the id holds, so that readers needn't take it apart: 3102 belongs to course 31.
   */
  courseId: number;
  /**
   * One of the values of TRIAL_TYPE. It is a plain number, so the compiler doesn't catch others.
   */
  type: number;
  title: string;
  description: string;
  icons: string;
  questions?: Question[];
  /**
   * Optional even for a lesson: the one on talking has a clip, the one on tummy time doesn't.
   */
  clip?: string;
  /** Markdown. */
  text?: string;
};

/**
 * Short for choices without pictures: two titles give two objects that hold a title each.
 */
const texts = (...titles: string[]) => titles.map(title => ({title}));

/**
 * Covers each form a question can take: with pictures, with picture tiles as choices, with a clip,
 * with text alone, and open.
 */
const pregnancyQuestions: Question[] = [
  {
    title: 'Đây là lần mang thai thứ mấy của mẹ?',
    icons: 'pregnant-woman-light+two-hearts',
    choices: texts('Lần đầu tiên', 'Lần thứ hai', 'Lần thứ ba', 'Nhiều hơn ba lần'),
  },
  {
    title: 'Nhóm thực phẩm nào mẹ ăn nhiều nhất trong tuần qua?',
    choices: [
      {title: 'Rau xanh', icons: 'broccoli+leafy-green'},
      {title: 'Trái cây', icons: 'tangerine+banana'},
      {title: 'Cá, trứng', icons: 'fish+egg'},
      {title: 'Cơm, bánh mì', icons: 'cooked-rice+bread'},
    ],
  },
  {
    title: 'Mẹ có vận động nhẹ như trong video không?',
    clip: 'stretch',
    choices: texts('Mỗi ngày', 'Vài lần một tuần', 'Thỉnh thoảng', 'Bác sĩ dặn mẹ nghỉ ngơi'),
  },
  {
    title: 'Gần đây mẹ ngủ thế nào?',
    choices: texts(
      'Ngủ ngon cả đêm',
      'Thức giấc một, hai lần',
      'Khó đi vào giấc ngủ',
      'Mất ngủ thường xuyên',
    ),
  },
  {title: 'Điều gì đang làm mẹ lo lắng nhất?', choices: []},
];

/**
 * Courses 41 and 46 share this one array, so an edit shows in both.
 */
const infancyQuestions: Question[] = [
  {
    title: 'Bé đang ăn gì là chính?',
    icons: 'baby-light+baby-bottle',
    choices: texts('Sữa mẹ', 'Sữa công thức', 'Cả hai loại sữa', 'Bé đã ăn dặm'),
  },
  {
    title: 'Mỗi đêm bé thức dậy mấy lần?',
    choices: texts('Bé ngủ xuyên đêm', 'Một lần', 'Hai, ba lần', 'Nhiều hơn ba lần'),
  },
  {title: 'Mẹ muốn bác sĩ tư vấn thêm điều gì?', choices: []},
];

/**
 * Only what differs between lessons. The type, the id and the course are added by trialsOf.
 */
type Lesson = Pick<Trial, 'title' | 'description' | 'icons' | 'clip' | 'text'>;

/**
 * Blocks are joined by a blank line, which Markdown needs to tell paragraphs apart. The list is a
 * single block with plain line breaks inside, so that it stays one list.
 */
const talking: Lesson = {
  title: 'Trò chuyện cùng con',
  description: 'Năm phút mỗi tối để con quen giọng mẹ',
  icons: 'pregnant-woman-light+crescent-moon',
  clip: 'lullaby',
  text: [
    '### Con đã nghe được giọng mẹ',
    'Từ giữa thai kỳ, con bắt đầu nhận ra những âm thanh quen thuộc. Chỉ cần **năm phút mỗi tối** là đủ để hai mẹ con làm quen.',
    '- Ngồi thoải mái, đặt hai tay lên bụng.\n- Hít thở chậm ba nhịp.\n- Kể cho con nghe một điều vui trong ngày.',
  ].join('\n\n'),
};

const tummyTime: Lesson = {
  title: 'Nằm sấp mỗi ngày',
  description: 'Giúp cổ và lưng bé khoẻ hơn',
  icons: 'baby-light+teddy-bear',
  text: [
    '### Vài phút mỗi lần là đủ',
    'Khi bé vừa thức và vui, mẹ đặt bé nằm sấp rồi nằm đối diện để gọi bé. **Luôn ở bên bé** và dừng lại khi bé mệt.',
  ].join('\n\n'),
};

/**
 * Ids come from the place in the array: course 31 gets 3101 for the survey, 3102 for the lesson,
 * 3103 for the game and 3104 for the doctor. Inserting or moving a step renumbers those after it,
 * so anything stored under an old id would point to another step. The place has two digits, so a
 * course can hold 99 steps before its ids run into the next course's.
 */
const trialsOf = (courseId: number, questions: Question[], lesson: Lesson): Trial[] =>
  [
    {
      type: TRIAL_TYPE.survey,
      title: 'Hồ sơ sức khỏe',
      description: 'Hai phút trả lời để bác sĩ hiểu mẹ và con hơn',
      icons: 'stethoscope+red-heart',
      questions,
    },
    {type: TRIAL_TYPE.lesson, ...lesson},
    {
      type: TRIAL_TYPE.game,
      title: 'Giải trí cùng Sudoku',
      description: 'Một ván nhẹ nhàng trong lúc đợi kết quả',
      icons: 'puzzle-piece+light-bulb',
    },
    {
      type: TRIAL_TYPE.doctor,
      title: 'Nhận kết quả từ bác sĩ',
      description: 'Bác sĩ gửi bảng phân tích và trả lời câu hỏi của mẹ',
      icons: 'woman-health-worker-light',
    },
  ].map((trial, index) => ({...trial, id: courseId * 100 + index + 1, courseId}));

/**
 * Flattened into one list, course by course. Ids stay unique as long as no course is listed twice.
 */
export const trials = [
  ...trialsOf(31, pregnancyQuestions, talking),
  ...trialsOf(41, infancyQuestions, tummyTime),
  ...trialsOf(46, infancyQuestions, tummyTime),
];

export const DOCTOR_CHAT = 'https://zalo.me/0900000001';
