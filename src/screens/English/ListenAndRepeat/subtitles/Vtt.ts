// The English and the Vietnamese subtitles of a video. The English timings drive the playback; the
// Vietnamese do when there are no English ones.
import type {SubtitleSource} from '@/api/english/records';
import {transfer} from '@/platform/http';
import {keyOf, parse, type Timing, type VTTCue} from './parse';

const [ENGLISH, VIETNAMESE] = ['en-US', 'vi-VN'];
const PATIENCE = 60_000;

export type SubtitleTrack = {language: string; cues: VTTCue[]};

/** `index` is the place of the English cue, or -1 when none plays. */
export type CueLookup = {index: number; subs: {en?: VTTCue; vi?: VTTCue}};

/** The files may lie on any host, so the request carries nothing about the user. */
async function download({url}: SubtitleSource): Promise<string> {
  const attempt = new AbortController();
  const timer = setTimeout(() => attempt.abort(), PATIENCE);
  try {
    const {status, text} = await transfer({url, method: 'GET', signal: attempt.signal});
    if (status < 200 || status >= 300) throw new Error(`The subtitles came with status ${status}`);
    return text;
  } finally {
    clearTimeout(timer);
  }
}

/** The last of the ascending values that is at most `x`, and the one after it. */
export function getClosestK(values: readonly number[], x: number) {
  let [low, high] = [-1, values.length];
  while (high - low > 1) {
    const middle = Math.round((low + high) / 2);
    if ((values[middle] as number) <= x) low = middle;
    else high = middle;
  }
  return [values[low], values[low + 1]] as const;
}

export class Vtt {
  /** A file could not be had. */
  hasFailed = false;
  private EnSource = new Map<string, VTTCue>();
  private VnSource = new Map<string, VTTCue>();
  private SeekPoints: Timing[] = [];
  /** Every start and end once. Only `get` reads them. */
  private BreakPoints: number[] = [];
  private KeysMap: string[] = [];

  /** Starts to load. `onCue` is called once when that has ended, however it went. */
  constructor(sources: SubtitleSource[] | null | undefined, onCue: () => void) {
    if (!sources?.length) throw new Error('Source files is empty!');
    this.getSources(sources).then(onCue);
  }

  /** A file that can't be had leaves its track empty. */
  private async getSources(sources: SubtitleSource[]) {
    const texts = await Promise.all(
      sources.map(source =>
        download(source).catch(() => {
          this.hasFailed = true;
          return '';
        }),
      ),
    );
    const tracks = new Map(texts.map((text, index) => [sources[index]?.language, parse(text)]));
    const [english, vietnamese] = [tracks.get(ENGLISH), tracks.get(VIETNAMESE)];
    if (english) this.EnSource = english.cues;
    if (vietnamese) this.VnSource = vietnamese.cues;
    const leading = english?.cues.size ? english : vietnamese;
    this.SeekPoints = leading?.timings ?? [];
    this.BreakPoints = [...new Set(this.SeekPoints.flat())];
    this.KeysMap = [...(leading?.cues.keys() ?? [])];
  }

  flush(): [english: SubtitleTrack, vietnamese: SubtitleTrack] {
    return [
      {language: ENGLISH, cues: [...this.EnSource.values()]},
      {language: VIETNAMESE, cues: [...this.VnSource.values()]},
    ];
  }

  /** The cues that play at the last whole second of this time. */
  get(time: number): CueLookup {
    const key = keyOf(...getClosestK(this.BreakPoints, Math.floor(time)));
    return {
      index: this.KeysMap.indexOf(key),
      subs: {en: this.EnSource.get(key), vi: this.VnSource.get(key)},
    };
  }

  /** The start and the end of every English timing line. */
  breakPoints(): Timing[] {
    return this.SeekPoints;
  }

  /** Every English end once. The player draws its marks there. */
  timeLine(): number[] {
    return [...new Set(this.SeekPoints.map(([, end]) => end))];
  }
}
