// What the sessions of the English course teach, in the order of its units. After a change, make
// their clips anew with service/data/media/makeEnglishClips.ts.

type Word = [
  word: string,
  phonetic: string,
  icons: string,
  meaning: string,
  example: string,
  note?: string,
];
/** The learner speaks the lines that have a prompt. */
type Line = [english: string, vietnamese: string, icons: string, prompt?: string];

/**
 * `name` is a key as well as a label: the video, the audio and mouth clips of the lines and the
 * address of the subtitles are all built from it. It has to be unique, because the subtitle route
 * takes the first session that matches. `words` and `lines` are tuples read by position, and the
 * subtitles pick the text of a line by the index of its language, so English has to stay first and
 * Vietnamese second. `partner` is the picture name of the one who speaks the lines without a
 * prompt.
 */
export type Session = {name: string; partner: string; words: Word[]; lines: Line[]};

/** Seconds. A video gives each line a slot; the line is spoken from `start` to `end` of it. */
export const SLOT = {length: 4, start: 1, end: 3.7};

/**
 * The order of sessions decides which day gets which: day 0 takes "family", day 3 "animals", and
 * day 4 "family" again. A session put in the middle therefore moves all that follow. Within a
 * session the place of a line is part of its clip names and sets its time in the video, so a line
 * added or removed shifts the later ones; six lines fill 6 * 4 = 24 seconds. The second line needs
 * a prompt, since every practice shows the mouth clip of place 1. Mouth clips of words carry no
 * session name, so the same word in two sessions would share one.
 */
export const sessions: Session[] = [
  {
    name: 'family',
    partner: 'woman-teacher-light',
    words: [
      [
        'mother',
        '/ˈmʌð.ər/',
        'woman-light+two-hearts',
        'Mẹ',
        'My mother is kind.',
        'Ở nhà, bé thường gọi mẹ là "mum" hoặc "mummy".',
      ],
      [
        'father',
        '/ˈfɑː.ðər/',
        'man-light',
        'Bố',
        'My father is tall.',
        'Ở nhà, bé thường gọi bố là "dad" hoặc "daddy".',
      ],
      ['sister', '/ˈsɪs.tər/', 'girl-light+ribbon', 'Chị gái, em gái', 'This is my sister.'],
      ['baby', '/ˈbeɪ.bi/', 'baby-light+baby-bottle', 'Em bé', 'The baby is sleeping.'],
    ],
    lines: [
      ['Hello! Who is this?', 'Xin chào! Đây là ai thế?', 'woman-light'],
      [
        'This is my mother.',
        'Đây là mẹ của em.',
        'woman-light+two-hearts',
        'This is my _____ (mẹ).',
      ],
      ['Do you have a sister?', 'Em có chị gái không?', 'girl-light'],
      [
        'Yes, I have a sister.',
        'Có ạ, em có một chị gái.',
        'girl-light+ribbon',
        'Yes, I have a _____ (chị gái).',
      ],
      ['Where is the baby?', 'Em bé đâu rồi?', 'baby-light'],
      [
        'The baby is sleeping.',
        'Em bé đang ngủ ạ.',
        'baby-light+zzz',
        'The baby is _____ (đang ngủ).',
      ],
    ],
  },
  {
    name: 'colours',
    partner: 'woman-artist-light',
    words: [
      [
        'red',
        '/red/',
        'red-heart+strawberry',
        'Màu đỏ',
        'The apple is red.',
        'Mẹ nhớ đọc rõ âm /d/ ở cuối từ nhé.',
      ],
      ['yellow', '/ˈjel.əʊ/', 'sun+banana', 'Màu vàng', 'The sun is yellow.'],
      [
        'blue',
        '/bluː/',
        'droplet+blueberries',
        'Màu xanh dương',
        'The sea is blue.',
        'Màu của bầu trời và của biển.',
      ],
      ['green', '/ɡriːn/', 'green-apple+herb', 'Màu xanh lá', 'The leaf is green.'],
    ],
    lines: [
      ['What colour is the apple?', 'Quả táo màu gì?', 'red-apple'],
      [
        'The apple is red.',
        'Quả táo màu đỏ ạ.',
        'red-apple+crayon',
        'The apple is _____ (màu đỏ).',
      ],
      ['What colour is the sun?', 'Mặt trời màu gì?', 'sun'],
      ['The sun is yellow.', 'Mặt trời màu vàng ạ.', 'sun+cloud', 'The sun is _____ (màu vàng).'],
      ['Which colour do you like?', 'Em thích màu nào?', 'artist-palette'],
      [
        'I like blue.',
        'Em thích màu xanh dương.',
        'droplet+blueberries',
        'I like _____ (màu xanh dương).',
      ],
    ],
  },
  {
    name: 'fruit',
    partner: 'woman-cook-light',
    words: [
      [
        'apple',
        '/ˈæp.əl/',
        'red-apple',
        'Quả táo',
        'I eat an apple.',
        'Từ bắt đầu bằng nguyên âm nên đi với "an".',
      ],
      [
        'banana',
        '/bəˈnɑː.nə/',
        'banana',
        'Quả chuối',
        'Monkeys love bananas.',
        'Trọng âm rơi vào âm tiết thứ hai.',
      ],
      ['mango', '/ˈmæŋ.ɡəʊ/', 'mango', 'Quả xoài', 'This mango is sweet.'],
      ['orange', '/ˈɒr.ɪndʒ/', 'tangerine', 'Quả cam', 'I want an orange.'],
    ],
    lines: [
      ['What would you like?', 'Em muốn mua gì nào?', 'basket+grapes+banana'],
      [
        'Two apples, please.',
        'Cho em hai quả táo ạ.',
        'red-apple+green-apple',
        'Two _____ (quả táo), please.',
      ],
      ['Do you like mangoes?', 'Em có thích xoài không?', 'mango'],
      [
        'Yes, I like mangoes.',
        'Có ạ, em thích xoài.',
        'mango+two-hearts',
        'Yes, I like _____ (xoài).',
      ],
      ['Here you are.', 'Của em đây.', 'shopping-bags+mango'],
      [
        'Thank you very much.',
        'Em cảm ơn cô nhiều ạ.',
        'girl-light+sparkles',
        '_____ (cảm ơn) very much.',
      ],
    ],
  },
  {
    name: 'animals',
    partner: 'woman-student-light',
    words: [
      ['cat', '/kæt/', 'cat', 'Con mèo', 'My cat is small.', 'Mèo con là "kitten".'],
      ['duck', '/dʌk/', 'duck+droplet', 'Con vịt', 'The duck can swim.'],
      [
        'rabbit',
        '/ˈræb.ɪt/',
        'rabbit+carrot',
        'Con thỏ',
        'Rabbits eat carrots.',
        'Bé cũng hay gọi thỏ là "bunny".',
      ],
      ['bear', '/beər/', 'bear+honey-pot', 'Con gấu', 'The bear likes honey.'],
    ],
    lines: [
      ['Do you have a pet?', 'Em có nuôi con vật nào không?', 'cat+rabbit+fish'],
      ['Yes, I have a cat.', 'Có ạ, em nuôi một con mèo.', 'cat', 'Yes, I have a _____ (con mèo).'],
      ['What can a duck do?', 'Con vịt biết làm gì?', 'duck'],
      ['A duck can swim.', 'Con vịt biết bơi ạ.', 'duck+droplet', 'A duck can _____ (bơi).'],
      ['Look! What is that?', 'Nhìn kìa! Con gì thế?', 'herb+honey-pot'],
      [
        'It is a big bear.',
        'Đó là một con gấu to.',
        'bear+honey-pot',
        'It is a big _____ (con gấu).',
      ],
    ],
  },
];
