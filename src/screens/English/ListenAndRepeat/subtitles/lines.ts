import type {VTTCue} from './parse';
import type {Vtt} from './Vtt';

/** A sentence of the video, in the languages that it can be had in. The times are in seconds. */
export type Line = {startTime: number; endTime: number; en?: string; vi?: string};

const playsAt = (time: number) => (cue: VTTCue) => cue.startTime <= time && time < cue.endTime;

/** Each English sentence with its translation. Without English ones, the Vietnamese stand alone. */
export function linesOf(vtt: Vtt): Line[] {
  const [english, vietnamese] = vtt.flush().map(({cues}) => cues) as [VTTCue[], VTTCue[]];
  if (english.length === 0) {
    return vietnamese.map(({startTime, endTime, text}) => ({startTime, endTime, vi: text}));
  }
  const isLineByLine = english.length === vietnamese.length;
  return english.map(({startTime, endTime, text}, index) => {
    const translation = isLineByLine
      ? vietnamese[index]
      : vietnamese.find(playsAt((startTime + endTime) / 2));
    return {startTime, endTime, en: text, vi: translation?.text};
  });
}
