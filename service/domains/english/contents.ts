// What is inside the four kinds of English practice, and the subtitles of their videos.
import {pictureUrl} from '../../records';
import type {Domain} from '../../service';
import {addPracticeContent} from '../practice/contents';
import {TYPE} from '../practice/data/practices';
import {type Session, SLOT, sessions} from './data/sessions';

/**
 * The order matters twice: a language's index here is also its column in a session's lines,
 * English at 0 and Vietnamese at 1, and the first language becomes the default `subtitle` of a
 * video.
 */
const LANGUAGES = ['en-US', 'vi-VN'];
const [PARTNER, LEARNER] = [1, 2];

const clipUrl = (origin: string, file: string) => `${origin}/clips/english/${file}`;

/**
 * The image is the same for every sound; only the video depends on `name`, which is either a word
 * or a session's name with the place of a line.
 */
const mouthShape = (origin: string, name: string) => ({
  mouthShapeImage: clipUrl(origin, 'mouth.webp'),
  mouthShapeVideo: clipUrl(origin, `mouth-${name}.mp4`),
});

/**
 * The word itself names its mouth clip, so a changed spelling asks for another file. A word
 * without a note gets an empty `meaningLong`.
 */
const vocabulary = ({words}: Session, origin: string) =>
  words.map(([word, wordPhonetic, icons, meaningShort, meaningExampleText, meaningLong = '']) => ({
    word,
    wordImage: pictureUrl(origin, icons, 'cover'),
    wordPhonetic,
    meaningShort,
    meaningLong,
    meaningExampleText,
    ...mouthShape(origin, word),
  }));

function video({name}: Session, origin: string) {
  const subtitles = LANGUAGES.map(language => ({
    language,
    url: `${origin}/subtitles/${language}/${name}.vtt`,
  }));
  return {video: clipUrl(origin, `${name}.mp4`), subtitle: subtitles[0], subtitles};
}

/**
 * A line with a prompt is the learner's and carries a mouth shape; one without is the partner's
 * and carries audio. `place` counts the lines of both, so in "family" the partner's first line
 * plays family-0.mp3 and the learner's reply shows mouth-family-1.mp4.
 */
const conversation = ({name, partner, lines}: Session, origin: string) => ({
  subjects: {
    [PARTNER]: {avatar: pictureUrl(origin, partner), isYou: false},
    [LEARNER]: {avatar: pictureUrl(origin, 'girl-light'), isYou: true},
  },
  dialogue: lines.map(([messageText, messageTranslated, , askProblem], place) => ({
    messageText,
    messageTranslated,
    isQuestion: Boolean(askProblem),
    ...(askProblem
      ? {subjectId: LEARNER, askProblem, ...mouthShape(origin, `${name}-${place}`)}
      : {subjectId: PARTNER, messageAudio: clipUrl(origin, `${name}-${place}.mp3`)}),
  })),
});

const CONTENTS = [
  [TYPE.vocabulary, vocabulary],
  [TYPE.listen, video],
  [TYPE.speakAlong, video],
  [TYPE.reflex, conversation],
] as const;

/** Minutes, seconds and milliseconds, as in "00:03.700". */
const timeStamp = (seconds: number) => new Date(seconds * 1000).toISOString().slice(14, 23);

/**
 * Each line owns one slot, so its cue follows from its place alone: the third line, at place 2,
 * starts at 2 * 4 + 1 = 9 seconds, "00:09.000". `column` picks the language within the line.
 */
function subtitlesOf({lines}: Session, column: number) {
  const cues = lines.map((line, place) => {
    const times = [SLOT.start, SLOT.end].map(time => timeStamp(place * SLOT.length + time));
    return `${times.join(' --> ')}\n${line[column]}\n`;
  });
  // Header and cues each end in a line break and the join adds another, which makes the blank line
  // that WebVTT needs between blocks.
  return ['WEBVTT\n', ...cues].join('\n');
}

export const addContents: Domain = service => {
  for (const [type, contentOf] of CONTENTS) {
    addPracticeContent(service, type, ({day}, origin) => {
      // Days past the last session start over: with four sessions, day 5 takes the one at index 1,
      // "colours".
      const session = sessions[day % sessions.length] as Session;
      // Place 1 is the learner's first line in each session, so this names a mouth clip that the
      // dialogue uses too.
      return {content: contentOf(session, origin), ...mouthShape(origin, `${session.name}-1`)};
    });
  }

  service.api.get<{Params: {language: string; name: string}}>(
    '/subtitles/:language/:name.vtt',
    async ({params}, reply) => {
      const session = sessions.find(({name}) => name === params.name);
      // An unlisted language gives -1, which the next line turns into a 404 before it could be
      // used as a column.
      const column = LANGUAGES.indexOf(params.language);
      if (!session || column < 0) return reply.callNotFound();
      return reply.type('text/vtt; charset=utf-8').send(subtitlesOf(session, column));
    },
  );
};
