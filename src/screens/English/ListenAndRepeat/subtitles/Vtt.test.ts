/*
 * Checks how subtitle files are loaded, searched by time, paired into lines and parsed, with the
 * network and the toast replaced by mocks. The loading tests queue one reply per file and wait for
 * the callback of Vtt, so they look at the tracks after both downloads have ended. The parser
 * tests hand strings straight to parseCue and parse.
 */
import {showToast} from '@/navigation/modals';
import {transfer} from '@/platform/http';
import {linesOf} from './lines';
import {parse, parseCue} from './parse';
import {Vtt} from './Vtt';

jest.mock('@/navigation/modals', () => ({showToast: jest.fn()}));
jest.mock('@/platform/http', () => ({transfer: jest.fn()}));
beforeEach(() => jest.clearAllMocks());

/**
 * Two cues, at 1 to 3.5 and 4 to 6.5 seconds, with a gap of half a second between them.
 */
const file = (first: string, second: string) =>
  `WEBVTT\n\n00:01.000 --> 00:03.500\n${first}\n\n00:04.000 --> 00:06.500\n${second}`;

/** Loads an English and a Vietnamese file; a number is the status of a download that fails. */
function load(...files: [string | number, string | number]) {
  for (const text of files) {
    const reply = typeof text === 'number' ? {status: text, text: 'No\n'} : {status: 200, text};
    // Replies are handed out in the order of the calls, so they must be queued before Vtt is built
    // and in the order of the sources: English, then Vietnamese.
    jest.mocked(transfer).mockResolvedValueOnce({...reply, headers: {}});
  }
  const sources = ['en-US', 'vi-VN'].map(language => ({language, url: `/${language}.vtt`}));
  return new Promise<Vtt>(resolve => {
    // The callback may use vtt because it runs after an await, when the constructor has long
    // returned.
    const vtt: Vtt = new Vtt(sources, () => resolve(vtt));
  });
}

const textsOf = (vtt: Vtt) => vtt.flush().map(({cues}) => cues.map(({text}) => text));

it('finds the cues of both languages by the whole second', async () => {
  const vtt = await load(file('Hello', 'Bye'), file('Xin chào', 'Tạm biệt'));
  // Each time is 0.2 seconds earlier than in the file: 1 becomes 0.8 and 3.5 becomes 3.3.
  expect(vtt.breakPoints()).toEqual([
    [0.8, 3.3],
    [3.8, 6.3],
  ]);
  expect(vtt.timeLine()).toEqual([3.3, 6.3]);
  // The time is floored before the search: 3.99 counts as 3, which is before 3.3, so the first cue
  // still plays. 7 lies past the last end, 6.3, and gives -1.
  expect([0.99, 1, 3.99, 4, 6.99, 7].map(time => vtt.get(time).index)).toEqual([
    -1, 0, 0, 1, 1, -1,
  ]);
  expect(vtt.get(5).subs).toMatchObject({en: {text: 'Bye'}, vi: {text: 'Tạm biệt'}});
});

// A failed download becomes an empty text, which parse drops before it checks the signature, so no
// toast appears. Without English cues the Vietnamese timings lead, hence index 1 in both cases.
it.each([
  ['Vietnamese', file('Hello', 'Bye'), 404, [{en: 'Hello'}, {en: 'Bye'}]],
  ['English', 404, file('Xin chào', 'Tạm biệt'), [{vi: 'Xin chào'}, {vi: 'Tạm biệt'}]],
])('keeps the other language, and says nothing, without the %s file', async (_, en, vi, lines) => {
  const vtt = await load(en, vi);
  expect(linesOf(vtt)).toMatchObject(lines);
  expect(vtt.get(5).index).toBe(1);
  expect(showToast).not.toHaveBeenCalled();
});

it('pairs the lines of unequal files by their times', async () => {
  // The parts are the signature, the first cue and the second. The gap in the pattern drops the
  // first cue.
  const [title = '', , second = ''] = file('Xin chào', 'Tạm biệt').split('\n\n');
  const lines = linesOf(await load(file('Hello', 'Bye'), [title, second].join('\n\n')));
  // With unequal counts the middle of the English cue decides: 2.05 for Hello meets no Vietnamese
  // cue, 5.05 for Bye falls within 3.8 to 6.3.
  expect(lines.map(({en, vi}) => [en, vi])).toEqual([
    ['Hello', undefined],
    ['Bye', 'Tạm biệt'],
  ]);
});

it('tells of a file without the signature, and keeps the other', async () => {
  // Lower case spoils the signature, whose check is case-sensitive.
  const vtt = await load(file('Hello', 'Bye'), file('Xin chào', 'Tạm biệt').toLowerCase());
  expect(textsOf(vtt)).toEqual([['Hello', 'Bye'], []]);
  expect(jest.mocked(showToast).mock.calls).toEqual([
    [{message: 'Không thể hiển thị nội dung cuộc hội thoại!'}],
  ]);
});

it('refuses to load nothing', () => {
  expect(() => new Vtt([], () => {})).toThrow('Source files is empty!');
});

// A time of at most 0.2 is not moved earlier, so 0.1 and 0.2 stay. In 60:01.000 the first field is
// above 59 and counts as hours: 216,060 seconds, less 0.2.
it.each([
  ['00:00.100 --> 00:02.000', [0.1, 1.8]],
  ['00:00.200-->00:02.0009 align:start', [0.2, 1.8]],
  ['1:00:01.000 --> 60:01.000', [3600.8, 216_059.8]],
  ['00:01,000 --> 00:02,000', undefined],
  ['00:01.000 -> 00:02.000', undefined],
])('reads the timing line %s', (line, timing) => {
  expect(parseCue(line)).toEqual(timing);
});

const [A, B] = ['00:01.000 --> 00:02.000', '00:03.000 --> 00:04.000'];

// The last value is the number of valid timing lines, which can exceed the number of cues. A
// comment or a broken timing line swallows everything up to the next empty line. A repeated timing
// replaces the text but keeps its first place in the map, so c comes before b.
it.each([
  [
    'a title, an id and two lines of text',
    `WEBVTT Bài 1\r\n\r\none\r\n${A}\r\na\r\nb`,
    [{id: 'one', text: 'a\nb'}],
    1,
  ],
  ['a comment', `WEBVTT\n\nNOTE why\n${A}\na\n\n${B}\nb`, [{text: 'b'}], 1],
  ['a broken timing line', `WEBVTT\n\n1 --> 2\n${A}\na\n\n${B}\nb`, [{text: 'b'}], 1],
  ['no empty line between cues', `WEBVTT\n\n${A}\na\n${B}\nb`, [{text: 'a'}, {text: 'b'}], 2],
  ['a cue without a text', `WEBVTT\n\n${A}\n\n${B}\nb`, [{text: 'b'}], 2],
  [
    'a timing that comes twice',
    `WEBVTT\n\n${A}\na\n\n${B}\nb\n\n${A}\nc`,
    [{text: 'c'}, {text: 'b'}],
    3,
  ],
])('reads a file with %s', (_name, text, cues, timingCount) => {
  const track = parse(text);
  expect([...(track?.cues.values() ?? [])]).toMatchObject(cues);
  expect(track?.timings).toHaveLength(timingCount);
});
