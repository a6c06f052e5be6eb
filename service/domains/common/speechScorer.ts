// Stands in for the vendor that scores pronunciation. It can't judge any: it tells silence from
// sound, and gives all sound a good score. POST /dev/speech {scores: [69, 90]} sets the next ones.
import type {Domain} from '../../service';
import {setRemoteConfig} from './remoteConfig';
import {readForm} from './uploads';

const USUAL_SCORE = 86;
/** A recording whose loudest moment stays below this share of the full level is silent. */
const QUIETEST_SOUND = 0.01;

/** Letters that stand for a phone of another name. */
const PHONES: Record<string, string> = {
  a: 'ae',
  e: 'eh',
  i: 'ih',
  o: 'oh',
  u: 'ah',
  c: 'k',
  ck: 'k',
  q: 'k',
  x: 'k',
  h: 'hh',
  j: 'jh',
  ee: 'iy',
  oo: 'uw',
};

/** Syllables and phones are guessed from the spelling. */
function scoreWord(word: string, qualityScore: number) {
  const syllables = word.match(/[^aeiouy]*[aeiouy]+(?:[^aeiouy]*$|[^aeiouy](?=[^aeiouy]))?/gi);
  const spelling = word.toLowerCase().replace(/([^eo])\1/g, '$1');
  const sounds = spelling.match(/ch|ck|sh|th|ng|ee|oo|[a-z]/g) ?? [];
  return {
    word,
    qualityScore,
    syllableScoreList: (syllables ?? [word]).map(letters => ({letters, qualityScore})),
    phoneScoreList: sounds
      .map(letters => PHONES[letters] ?? letters)
      .map(phone => ({phone, qualityScore, soundMostLike: phone})),
  };
}

export const addSpeechScorer: Domain = service => {
  const nextScores: number[] = [];
  setRemoteConfig(service, {
    speechModuleConfigs: {
      iosSpeechModule: 'speechace',
      androidSpeechModule: 'speechace',
      speechace: {apiKey: 'local'},
    },
  });

  service.api.post<{Body: {scores?: number[]}}>('/dev/speech', async ({body}) => {
    nextScores.push(...(body.scores ?? []));
    return {scores: nextScores};
  });

  service.upload.post('/vendor/speech', async request => {
    const {file, fields} = await readForm(request, 'audio');
    const {text = '', peakLevel} = fields;
    const isSound = Boolean(file?.length) && Number(peakLevel) >= QUIETEST_SOUND;
    const qualityScore = nextScores.shift() ?? (isSound ? USUAL_SCORE : undefined);
    if (qualityScore === undefined) return {error: 'No speech was heard'};
    const words = text.match(/[\p{L}\d'’]+/gu) ?? [];
    const wordScoreList = words.map(word => scoreWord(word, qualityScore));
    return {textScore: {text, qualityScore, wordScoreList}};
  });
};
