import {advance, begin, markOf, messageQuestionOf, percentOf, type Step} from './conversation';

/** "?" is a question of the learner, and "." a line of her partner. */
const script = (lines: string) =>
  begin({
    dialogue: [...lines].map(line => ({isQuestion: line === '?', subjectId: line})),
    // The id of a speaker must not become the id of her lines.
    subjects: {'?': {isYou: true, ...{id: 7}}, '.': {isYou: false}},
  });

const said = (isRight: boolean, word = ''): Step => ({
  type: 'spoken',
  isRight,
  textScore: {wordScoreList: [{word}]},
});
const goOn: Step = {type: 'goOn'};
const again: Step = {type: 'speakAgain'};
const retryFirst: Step = {type: 'retryLine', id: 0};

it.each<[string, string, Step[], {percent: number; toSpeak?: number; mark: number}]>([
  ['an empty script', '', [], {percent: 0, mark: 0}],
  ['no questions', '..', [], {percent: 100, mark: 0}],
  ['the first question', '.?..', [], {percent: 25, toSpeak: 1, mark: 0}],
  ['two questions in a row', '??', [said(true), goOn], {percent: 50, toSpeak: 1, mark: 50}],
  ['a double tap on "go on"', '??', [said(true), goOn, goOn], {percent: 50, toSpeak: 1, mark: 50}],
  [
    'a worse second attempt',
    '?.',
    [said(true), again, said(false), goOn],
    {percent: 100, mark: 100},
  ],
  [
    'two of three',
    '???',
    [said(true), goOn, said(false), goOn, said(true), goOn],
    {percent: 100, mark: 67},
  ],
  ['a retry', '??', [said(false), goOn, retryFirst], {percent: 50, toSpeak: 0, mark: 0}],
  [
    'a passed retry',
    '??',
    [said(false), goOn, retryFirst, said(true), goOn],
    {percent: 50, toSpeak: 1, mark: 50},
  ],
  [
    'a failed retry',
    '??',
    [said(true), goOn, retryFirst, said(false), again],
    {percent: 50, toSpeak: 0, mark: 50},
  ],
  [
    'a retry that is given up',
    '??',
    [said(true), goOn, retryFirst, said(false), goOn],
    {percent: 50, toSpeak: 1, mark: 50},
  ],
  [
    'a retry after the end',
    '?',
    [said(false), goOn, retryFirst],
    {percent: 100, toSpeak: 0, mark: 0},
  ],
  [
    'a passed retry after the end',
    '?',
    [said(false), goOn, retryFirst, said(true), goOn],
    {percent: 100, mark: 100},
  ],
])('follows %s', (_name, lines, steps, expected) => {
  const state = steps.reduce(advance, script(lines));
  expect({
    percent: percentOf(state),
    toSpeak: messageQuestionOf(state)?.id,
    mark: markOf(state),
  }).toEqual(expected);
});

it.each([
  [true, 'second'],
  [false, 'first'],
])('shows the words of a retry only when it has passed (%s)', (isRight, word) => {
  const steps = [said(true, 'first'), goOn, retryFirst, said(isRight, 'second')];
  expect(steps.reduce(advance, script('??')).scriptChats[0]?.answerUser).toEqual([{word}]);
});

it('has no script without its speakers', () => {
  expect(begin({dialogue: [{messageText: 'Hello'}]}).scriptChats).toEqual([]);
});
