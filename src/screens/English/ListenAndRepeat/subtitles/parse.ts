// Reads the cues of a WebVTT text. Headers, regions, styles and cue settings are not read.
import {showToast} from '@/navigation/modals';

/** The times are in seconds. The text is kept as written, with its markup. */
export type VTTCue = {id?: string; startTime: number; endTime: number; text: string};
export type Timing = [start: number, end: number];

/** Cues show this many seconds early, so that a sentence never loses its beginning. */
const LEAD = 0.2;
const ARROW = '-->';
const TIME_STAMP = /^(\d+):(\d{2})(?::(\d{2}))?\.(\d{3})/;
/** The characters of a time stamp are all but white space, letters and "-". */
const TIMING_LINE = /^\s*([^\sa-zA-Z-]+)\s*-->\s*(.+)/;

/** Cues of two languages belong together when they have the same key. */
export const keyOf = (start?: number, end?: number) => `${start}:${end}`;

export function parseTimeStamp(text: string): number | undefined {
  const [, first, second, third, thousandths] = TIME_STAMP.exec(text) ?? [];
  if (first === undefined) return undefined;
  // Where there are two fields, a first one above 59 counts hours.
  const hasHours = third !== undefined || Number(first) > 59;
  const [hours, minutes, seconds] = hasHours ? [first, second, third ?? 0] : [0, first, second];
  return Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds) + Number(thousandths) / 1000;
}

const earlier = (time: number) => (time > LEAD ? time - LEAD : time);

/** Gives nothing for a line that is no valid timing line. */
export function parseCue(line: string): Timing | undefined {
  const [, from = '', to = ''] = TIMING_LINE.exec(line) ?? [];
  const [start, end] = [parseTimeStamp(from), parseTimeStamp(to)];
  return start === undefined || end === undefined ? undefined : [earlier(start), earlier(end)];
}

type State =
  {name: 'ID' | 'NOTE' | 'BADCUE'} | {name: 'CUE'; id?: string} | {name: 'CUETEXT'; cue: VTTCue};

/** `timings` has every valid timing line, also those without a text and those that are repeated. */
export function parse(text: string) {
  const cues = new Map<string, VTTCue>();
  const timings: Timing[] = [];

  function read(state: State, line: string): State {
    switch (state.name) {
      case 'ID':
        if (!line) return state;
        if (/^NOTE($|[ \t])/.test(line)) return {name: 'NOTE'};
        return line.includes(ARROW) ? read({name: 'CUE'}, line) : {name: 'CUE', id: line};
      case 'CUE': {
        const timing = parseCue(line);
        if (!timing) return {name: 'BADCUE'};
        timings.push(timing);
        const [startTime, endTime] = timing;
        return {name: 'CUETEXT', cue: {id: state.id, startTime, endTime, text: ''}};
      }
      case 'CUETEXT': {
        if (!line || line.includes(ARROW)) return read({name: 'ID'}, line);
        const cue = {...state.cue, text: state.cue.text ? `${state.cue.text}\n${line}` : line};
        cues.set(keyOf(cue.startTime, cue.endTime), cue);
        return {name: 'CUETEXT', cue};
      }
      default:
        return line ? state : {name: 'ID'};
    }
  }

  if (!text.includes('\n')) return undefined;
  const [signature = '', ...lines] = text.split(/\r\n|\r|\n/);
  if (!/^\uFEFF?WEBVTT($|[ \t])/.test(signature)) {
    showToast({message: 'Không thể hiển thị nội dung cuộc hội thoại!'});
    return undefined;
  }
  lines.reduce(read, {name: 'ID'});
  return {cues, timings};
}
