// What each course teaches, unit by unit. `units.ts` gives these their ids.

/** A title, the small pictures of its cover, and its text. A text with a heading is an article. */
type LessonOutline = [title: string, icons: string, text: string];

/**
 * The lessons stand in the order in which they are taught. A unit that leaves out exercises or
 * tests has none of its own; those at the end of the whole course are counted apart, in finals.
 */
type UnitOutline = {
  name: string;
  lessons: LessonOutline[];
  exercises?: number;
  tests?: number;
};

/**
 * Course 9, with ten lessons in three units. Each unit has one article, recognisable by the ## at
 * the start of its text; the other texts are short descriptions. The \n\n in an article separates
 * its Markdown blocks, so without it a heading would run into the paragraph that follows. The
 * units hold 3 exercises and 2 tests in all.
 */
const newborn: UnitOutline[] = [
  {
    name: 'Tuần đầu tiên ở nhà',
    exercises: 2,
    tests: 1,
    lessons: [
      [
        'Bế con đúng cách',
        'woman-feeding-baby-light+two-hearts',
        'Ba tư thế bế an toàn cho cổ và lưng của con, và cách đổi tay mà con không giật mình. Bác sĩ làm mẫu chậm từng bước để cả bố và ông bà cùng tập theo được.',
      ],
      [
        'Tắm cho con từng bước',
        'baby-light+bubbles',
        'Nước ấm 37 độ, phòng kín gió và năm phút là đủ. Mẹ xem cách đỡ đầu, gội tóc và lau khô các nếp gấp.',
      ],
      [
        'Chăm sóc rốn',
        'stethoscope+baby-light',
        '## Giữ rốn khô và thoáng\n\nCuống rốn thường rụng sau **7 đến 14 ngày**. Mẹ không cần bôi gì lên rốn: chỉ cần rửa tay, lau quanh chân rốn bằng gạc sạch và để khô tự nhiên.\n\n### Mỗi ngày\n\n- Gấp mép tã xuống dưới rốn.\n- Mặc áo rộng, vải mềm.\n- Không kéo cuống rốn, kể cả khi sắp rụng.\n\n### Khi nào cần đi khám\n\nDa quanh rốn sưng đỏ, rốn chảy mủ hoặc có mùi hôi, con sốt hay bỏ bú: mẹ đưa con đi khám ngay trong ngày.',
      ],
      [
        'Thay tã và chống hăm',
        'wet-wipes+lotion-bottle',
        'Lau từ trước ra sau, để da khô hẳn rồi mới mặc tã mới.',
      ],
    ],
  },
  {
    name: 'Con ăn',
    exercises: 1,
    lessons: [
      [
        'Khớp ngậm đúng',
        'breast-feeding-light',
        'Miệng con mở rộng, cằm chạm bầu ngực và mẹ không thấy đau: ba dấu hiệu của một khớp ngậm tốt.',
      ],
      [
        'Con đã bú đủ chưa?',
        'baby-bottle+droplet',
        '## Nhìn tã, đừng nhìn đồng hồ\n\nTừ ngày thứ năm, con bú đủ sẽ có **ít nhất sáu chiếc tã ướt** mỗi ngày và nước tiểu nhạt màu.\n\n### Những dấu hiệu tốt khác\n\n- Con tự nhả ti và thả lỏng bàn tay.\n- Con lấy lại cân nặng lúc sinh sau hai tuần.\n\nCó những ngày con đòi bú liên tục. Đó là lúc con lớn nhanh, không phải mẹ thiếu sữa.',
      ],
      [
        'Vỗ ợ hơi',
        'man-feeding-baby-light',
        'Khum bàn tay, vỗ nhẹ từ dưới lên. Đây là việc bố làm rất giỏi.',
      ],
    ],
  },
  {
    name: 'Con ngủ',
    tests: 1,
    lessons: [
      [
        'Chỗ ngủ an toàn',
        'bed+crescent-moon',
        '## Nằm ngửa, nệm phẳng, nôi trống\n\nCon ngủ an toàn nhất khi **nằm ngửa** trên nệm chắc, cùng phòng với bố mẹ.\n\n- Không gối, không chăn dày, không thú bông.\n- Phòng mát khoảng 26 độ.\n- Không ai hút thuốc trong nhà.\n\nMẹ sờ gáy để biết con nóng hay lạnh, vì tay chân con thường mát hơn người.',
      ],
      [
        'Quấn khăn và ru con',
        'crescent-moon+star',
        'Quấn chặt phần tay, để lỏng phần hông, và ngừng quấn khi con bắt đầu tập lẫy.',
      ],
      [
        'Khi con khóc mãi không nín',
        'baby-medium-light+red-heart',
        'Năm điều cần kiểm tra theo thứ tự, và cách để mẹ giữ bình tĩnh lúc ba giờ sáng.',
      ],
    ],
  },
];

/**
 * Course 13, with three lessons in the first unit and two in the second. The only article is the
 * one on foods to avoid. The first unit has the exercise and the second the test, and finals adds
 * one more test but no exercise.
 */
const solids: UnitOutline[] = [
  {
    name: 'Bắt đầu',
    exercises: 1,
    lessons: [
      [
        'Con đã sẵn sàng chưa?',
        'baby-light+spoon',
        'Ngồi vững, giữ thẳng đầu và nhìn theo thìa của mẹ: con sẵn sàng khi khoảng sáu tháng.',
      ],
      [
        'Thìa cháo đầu tiên',
        'bowl-with-spoon+cooked-rice',
        'Một phần gạo, mười phần nước, và chỉ vài thìa nhỏ.',
      ],
      [
        'Những món cần tránh',
        'honey-pot+egg',
        '## Trước một tuổi\n\n- **Mật ong**, kể cả đã nấu chín.\n- Muối, nước mắm và đường.\n- Hạt nguyên, nho nguyên quả và mọi thứ tròn, cứng.\n\nMỗi món mới mẹ cho con thử vào buổi sáng, rồi theo dõi hai đến ba ngày.',
      ],
    ],
  },
  {
    name: 'Tăng độ thô',
    tests: 1,
    lessons: [
      [
        'Con tự bốc',
        'broccoli+carrot',
        'Cắt rau củ dài bằng ngón tay mẹ và hấp đến khi bóp nhẹ là nát.',
      ],
      [
        'Oẹ và hóc khác nhau thế nào',
        'stethoscope+red-apple',
        'Oẹ thì ồn ào, hóc thì im lặng. Mẹ xem và tập trước cách sơ cứu.',
      ],
    ],
  },
];

/**
 * Course 45, a single unit of three lessons, of which the packing list is an article. It has no
 * exercises or tests, here or in finals, so the course page falls back to 0 for both.
 */
const birth: UnitOutline[] = [
  {
    name: 'Trước ngày sinh',
    lessons: [
      [
        'Dấu hiệu chuyển dạ',
        'pregnant-woman-light+stopwatch',
        'Cơn gò đều, mạnh dần và không dịu đi khi mẹ nghỉ.',
      ],
      [
        'Giỏ đồ đi sinh',
        'backpack+socks',
        '## Xếp sẵn từ tuần 36\n\n- Giấy tờ và sổ khám thai.\n- Ba bộ quần áo, mũ và tất cho con.\n- Áo mở cúc trước và băng vệ sinh cho mẹ.',
      ],
      ['Thở qua từng cơn gò', 'seedling+sparkles', 'Hít vào bằng mũi, thở ra thật dài bằng miệng.'],
    ],
  },
];

/**
 * Course 51, also a single unit without exercises or tests. Its second lesson is an article, and
 * the two around it have plain descriptions.
 */
const relaxing: UnitOutline[] = [
  {
    name: 'Thở và giãn cơ',
    lessons: [
      [
        'Hít thở cùng con',
        'seedling+star',
        'Mẹ ngồi tựa lưng, đặt tay lên bụng và thở theo nhịp đếm.',
      ],
      [
        'Ngủ ngon khi bụng đã lớn',
        'bed+crescent-moon',
        '## Nghiêng trái, kê gối\n\nMẹ nằm nghiêng, kẹp một chiếc gối giữa hai đầu gối và kê một chiếc dưới bụng. Tắt điện thoại **nửa giờ** trước khi ngủ.',
      ],
      [
        'Giãn lưng buổi tối',
        'pregnant-woman-light+seedling',
        'Bốn động tác nhẹ cho thắt lưng và hông.',
      ],
    ],
  },
];

/**
 * Course 64, the shortest outline: one unit with two lessons, neither of them an article.
 */
const milk: UnitOutline[] = [
  {
    name: 'Gọi sữa về',
    lessons: [
      ['Giờ đầu tiên sau sinh', 'woman-feeding-baby-light+droplet', 'Da kề da và cữ bú đầu tiên.'],
      [
        'Hút và trữ sữa',
        'baby-bottle+snowflake',
        'Bốn giờ ở ngoài, bốn ngày trong ngăn mát, sáu tháng trong ngăn đá.',
      ],
    ],
  },
];

/** Lessons that are known by their titles alone: their content is practices. */
const titled = (icons: string, ...titles: string[]) =>
  titles.map((title): LessonOutline => [title, icons, '']);

/**
 * Course 71. Its seven lessons come from titled, so they have empty texts, and those of one unit
 * share the same cover pictures. The first two units have an exercise and a test each, while the
 * last has neither.
 */
const maths: UnitOutline[] = [
  {
    name: 'Các số đến 10',
    exercises: 1,
    tests: 1,
    lessons: titled('red-apple+crayon', 'Đếm từ 1 đến 10', 'Nhiều hơn, ít hơn'),
  },
  {
    name: 'Cộng và trừ',
    exercises: 1,
    tests: 1,
    lessons: titled('balloon+star', 'Phép cộng trong phạm vi 10', 'Phép trừ trong phạm vi 10'),
  },
  {
    name: 'Hình và đo lường',
    lessons: titled('puzzle-piece+stopwatch', 'Hình vuông, hình tròn', 'Đo độ dài', 'Xem đồng hồ'),
  },
];

/**
 * Course 52: four units of two lessons, each unit with one exercise and one test. finals adds
 * another of each for the end of the course. The lessons have no text of their own, as in maths.
 */
const english: UnitOutline[] = [
  {
    name: 'Family',
    exercises: 1,
    tests: 1,
    lessons: titled('girl-light+two-hearts', 'Mum and Dad', 'This is my sister'),
  },
  {
    name: 'Colours',
    exercises: 1,
    tests: 1,
    lessons: titled('artist-palette+crayon', 'Red, yellow, blue', 'What colour is it?'),
  },
  {
    name: 'Fruit',
    exercises: 1,
    tests: 1,
    lessons: titled('red-apple+banana', 'At the market', 'I like mangoes'),
  },
  {name: 'Animals', exercises: 1, tests: 1, lessons: titled('cat+bear', 'My pets', 'At the zoo')},
];

/**
 * The lessons that the stages of a daily-practice course draw on. Their order matters, because
 * stages cuts the list from its end: the first four appear in every stage, the fifth is missing
 * from each third stage, and the last appears only in the first of every three.
 */
const OF_A_STAGE: [title: string, icons: string][] = [
  ['Con đang lớn thế nào', 'baby-light+seedling'],
  ['Dinh dưỡng cho mẹ và con', 'avocado+egg'],
  ['Trò chuyện cùng con', 'woman-light+two-hearts'],
  ['Nhạc cho buổi tối', 'crescent-moon+star'],
  ['Truyện đọc cho con', 'open-book+bear'],
  ['Lịch khám và những điều cần lưu ý', 'stethoscope+red-heart'],
];

/**
 * Builds the units of a daily-practice course, with stage counting from 0. The number of lessons
 * goes 6, 5, 4 and then starts again, so the 18 stages of course 31 hold 90 lessons and the 4 of
 * course 63 hold 6 + 5 + 4 + 6 = 21. The 6 is the length of OF_A_STAGE, so a seventh title there
 * would not show until this number is raised too. The texts are empty, and no exercises or tests
 * are set. nameOf gets the same count from 0: for course 31, stage 0 covers weeks 5 - 6 and stage
 * 17 weeks 39 - 40.
 */
const stages = (count: number, nameOf: (stage: number) => string): UnitOutline[] =>
  Array.from({length: count}, (_, stage) => ({
    name: nameOf(stage),
    lessons: OF_A_STAGE.slice(0, 6 - (stage % 3)).map(([title, icons]) => [title, icons, '']),
  }));

/** By course id. */
export const outlines: Record<number, UnitOutline[]> = {
  9: newborn,
  13: solids,
  45: birth,
  51: relaxing,
  64: milk,
  71: maths,
  52: english,
  31: stages(18, stage => `Tuần thai ${5 + stage * 2} - ${6 + stage * 2}`),
  41: stages(12, stage => `Tháng thứ ${stage + 1}`),
  46: stages(12, stage => `Tháng thứ ${stage + 13}`),
  63: stages(4, stage => `Tuần tập thứ ${stage + 1}`),
};

/** The exercises and tests at the end of a course. */
export const finals: Record<number, {exercises: number; tests: number}> = {
  9: {exercises: 2, tests: 1},
  13: {exercises: 0, tests: 1},
  52: {exercises: 1, tests: 1},
  71: {exercises: 1, tests: 1},
};
