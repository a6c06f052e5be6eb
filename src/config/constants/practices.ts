// Codes of practices, exercises and their questions.

/** The `type` of a practice. */
export const PRACTICE_TYPE = {
  music: 1,
  light: 2,
  story: 3,
  game: 4,
  knowledge: 5,
  exercise: 6,
  article: 7,
  lingoVocabulary: 21,
  lingoListen: 22,
  lingoSpeakAlong: 23,
  lingoStory: 24,
  articleAudio: 25,
} as const;

/** These open on one page, on which they are read, heard or watched. Others have their own screen. */
const TYPES_ON_PAGE: readonly number[] = [
  PRACTICE_TYPE.knowledge,
  PRACTICE_TYPE.article,
  PRACTICE_TYPE.story,
  PRACTICE_TYPE.light,
  PRACTICE_TYPE.music,
];

export const hasOwnScreen = (type?: number | null) =>
  typeof type === 'number' && !TYPES_ON_PAGE.includes(type);

/** The `type` of an exercise. */
export const EXERCISE_TYPE = {
  exercise: 1,
  test: 2,
  placement: 3,
} as const;

/** How a question is answered. */
export const RESOURCE_TYPE = {
  multiChoice: 1,
  sortWord: 2,
  speaking: 3,
  multiChoiceImage: 4,
  writing: 5,
} as const;

/** The medium in which a question is put. */
export const CONTEXT_TYPE = {
  text: 1,
  image: 2,
  video: 3,
  audio: 4,
  multiple: 5,
  flashCard: 6,
} as const;

/** The medium in which an answer is explained. */
export const EXPLAIN_TYPE = {
  text: 1,
  image: 2,
  video: 3,
  audio: 4,
} as const;

/** The steps of a trial-exercise survey. */
export const EXERCISE = {
  SurveyQuestion: 1,
  SurveyExercises: 2,
  SurveyGame: 3,
  SurveyLinkZalo: 4,
} as const;

/** The symbol shown for each phoneme code of the speech-scoring service. */
export const IPA: Readonly<Record<string, string>> = {
  aa: 'ɑ',
  ae: 'æ',
  ah: 'ə',
  ao: 'ɔ',
  ax: 'ə',
  ea: 'eə',
  eh: 'ɛ',
  er: 'ɜ˞',
  ia: 'ɪə',
  ih: 'ɪ',
  iy: 'i:',
  oh: 'ɒ',
  ua: 'ʊə',
  uh: 'ʊ',
  uw: 'u:',
  ay: 'a͡i',
  ey: 'e͡i',
  aw: 'a͡ʊ',
  ow: 'o',
  oy: 'ɔ͡i',
  b: 'b',
  ch: 't͡ʃ',
  d: 'd',
  dh: 'ð',
  f: 'f',
  g: 'g',
  hh: 'h',
  jh: 'd͡ʒ',
  k: 'k',
  l: 'l',
  m: 'm',
  n: 'n',
  ng: 'ŋ',
  p: 'p',
  r: 'ɻ',
  s: 's',
  sh: 'ʃ',
  t: 't',
  th: 'θ',
  v: 'v',
  w: 'w',
  y: 'j',
  z: 'z',
  zh: 'ʒ',
};
