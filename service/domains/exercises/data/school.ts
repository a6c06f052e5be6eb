// The questions of the courses for children: English by topic, and sums.
import {
  audio,
  card,
  choice,
  clipOf,
  image,
  numbered,
  order,
  pictureChoice,
  pictureOf,
  type Question,
  speaking,
  text,
  video,
  writing,
} from './questions';

/** The first three words of a topic are spoken in clips/quiz. */
type Word = [term: string, phonetic: string, meaning: string, icon: string];

/**
 * Makes five questions of four words, and the place of a word decides its part: the second is the
 * right choice, the third the right picture, the first is read aloud and the fourth is written.
 * Five ids are used from firstId on, so topics starting ten apart, such as 52001 and 52011, don't
 * meet.
 */
function aboutWords(firstId: number, words: [Word, Word, Word, Word], sentence: string) {
  const [first, second, third, fourth] = words;
  // The term is the name of the clip too, so changing its spelling asks for another file. The
  // fourth word never comes through here and needs no clip.
  const soundOf = ([term]: Word) => `quiz/${term}.mp3`;
  const cardOf = (word: Word) => {
    const [term, phonetic, meaningShort, icon] = word;
    const media = {image: pictureOf(icon, 'cover'), audio: clipOf(soundOf(word))};
    return card({term, phonetic, meaningShort, ...media});
  };
  // The second word gets the star that choice() looks for and removes: mother, *father, baby,
  // sister. Words are compared as tuples, not by their text.
  const terms = words.map(word => (word === second ? `*${word[0]}` : word[0]));
  // The four icons have to differ within a topic, or two pictures would share one address and both
  // match the answer.
  const icons = words.map(([, , , icon]) => icon);
  // These fields end up in formatSolution beside the answer, since speaking() spreads them there.
  const guide = {
    mouthShapeImage: pictureOf('woman-teacher-light', 'tile'),
    mouthShapeVideo: clipOf('lesson.mp4'),
  };
  return numbered(firstId, [
    choice('Con nhìn hình và chọn từ đúng.', terms, {
      context: image(second[3]),
      why: [text(`"${second[0]}" nghĩa là ${second[2]}.`), audio(soundOf(second))],
    }),
    pictureChoice('Con nghe và chọn hình.', icons, third[3], {context: audio(soundOf(third))}),
    order('Con sắp xếp các từ thành câu.', sentence, {context: image(first[3])}),
    speaking(
      'Chạm vào từ để nghe, rồi con đọc to theo nhé.',
      first[0],
      {context: cardOf(first)},
      guide,
    ),
    writing(`"${fourth[2]}" trong tiếng Anh là gì? Con viết từ đó.`, fourth[0], {
      context: image(fourth[3]),
      why: [text(`${fourth[0]} ${fourth[1]}: ${fourth[2]}.`)],
    }),
  ]);
}

/**
 * Ids 5302 to 5304 lie between the 5301 of the counting questions and the 5305 of the pregnancy
 * course, with no number free on either side.
 */
const atTheMarket = numbered(5302, [
  pictureChoice(
    'Con nghe và chọn loại quả mà mẹ mua nhiều nhất.',
    ['mango', 'pear', 'banana', 'red-apple'],
    'mango',
    {context: audio('market.mp3')},
  ),
  order('Xem đoạn phim rồi sắp xếp các từ thành câu.', 'The baby is taking a bath.', {
    context: video('bath.mp4'),
  }),
  speaking('Chạm vào từ để nghe, rồi con đọc to theo nhé.', 'carrot', {
    context: card({
      term: 'carrot',
      phonetic: '/ˈkærət/',
      meaningShort: 'củ cà rốt',
      meaningLong: 'The rabbit eats a carrot.',
      image: pictureOf('carrot', 'cover'),
      audio: clipOf('carrot.mp3'),
    }),
  }),
]);

/** One list for each unit of the English course. */
export const english: Question[][] = [
  aboutWords(
    52_001,
    [
      ['mother', '/ˈmʌðə/', 'mẹ', 'woman-light'],
      ['father', '/ˈfɑːðə/', 'bố', 'man-light'],
      ['baby', '/ˈbeɪbi/', 'em bé', 'baby-light'],
      ['sister', '/ˈsɪstə/', 'chị gái', 'girl-light'],
    ],
    'This is my mother.',
  ),
  aboutWords(
    52_011,
    [
      ['red', '/red/', 'màu đỏ', 'red-heart'],
      ['yellow', '/ˈjeləʊ/', 'màu vàng', 'star'],
      ['green', '/ɡriːn/', 'màu xanh lá', 'leafy-green'],
      ['blue', '/bluː/', 'màu xanh dương', 'droplet'],
    ],
    'The heart is red.',
  ),
  atTheMarket,
  aboutWords(
    52_021,
    [
      ['cat', '/kæt/', 'con mèo', 'cat'],
      ['duck', '/dʌk/', 'con vịt', 'duck'],
      ['rabbit', '/ˈræbɪt/', 'con thỏ', 'rabbit'],
      ['fish', '/fɪʃ/', 'con cá', 'fish'],
    ],
    'I have a little cat.',
  ),
];

/**
 * The order matters beyond this list: the lesson pages of the first unit take the first two, 5301
 * and 71001.
 */
export const counting: Question[] = [
  ...numbered(5301, [
    choice('Trong hình có mấy quả?', ['2 quả', '*3 quả', '4 quả'], {
      context: image('red-apple+pear+banana'),
      why: [text('Một quả táo, một quả lê và một quả chuối: 1 + 1 + 1 = 3.')],
    }),
  ]),
  ...numbered(71_001, [
    choice('Số nào lớn nhất?', ['6', '*9', '4']),
    choice('Số nào đứng ngay sau số 7?', ['6', '9', '*8']),
  ]),
];

export const shapes = numbered(71_011, [
  pictureChoice(
    'Vật nào có dạng hình tròn?',
    ['books', 'soccer-ball', 'kite', 'tent'],
    'soccer-ball',
  ),
  choice('Hình vuông có mấy cạnh?', ['3 cạnh', '*4 cạnh', '5 cạnh']),
  writing('Kim ngắn chỉ số 3, kim dài chỉ số 12. Bây giờ là mấy giờ? Con viết số.', '3'),
]);

/**
 * The numbers are one text cut at the spaces, so they are offered as 9 7 5 4 2 and the answer
 * remains "2 4 5 7 9".
 */
export const ascending = numbered(71_021, [order('Con xếp các số từ bé đến lớn.', '2 4 5 7 9')]);

/** Forty sums up to ten, in turn one to add and one to take away. */
export const sums = numbered(
  71_101,
  Array.from({length: 40}, (_, index) => {
    // Neighbours share a pair, so 0 and 1 give 2 + 1 and 3 − 1. The last pair is 19.
    const pair = Math.floor(index / 2);
    // a runs from 2 to 6 and b from 1 to 4, so the twenty pairs are all different and the largest
    // sum is 6 + 4 = 10.
    const [a, b] = [2 + (pair % 5), 1 + Math.floor(pair / 5)];
    // The minus is the long sign "−", not a hyphen. The lesson pages search the problems for that
    // same character to find their subtractions.
    const [problem, result] = index % 2 ? [`${a + b} − ${b}`, a] : [`${a} + ${b}`, a + b];
    // The remainder moves the right answer between the three places. Index 11 is 4 − 2 = 2 with
    // remainder 2, so the choices are 0, 1 and *2. No result is below 2, so no choice is negative.
    const lowest = result - (index % 3);
    const choices = [0, 1, 2].map(step => (lowest + step === result ? '*' : '') + (lowest + step));
    return choice(`${problem} = ?`, choices, {why: [text(`${problem} = ${result}`)]});
  }),
);
