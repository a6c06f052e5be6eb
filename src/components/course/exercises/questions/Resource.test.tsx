import {fireEvent, screen, within} from '@testing-library/react';
import type {ExerciseQuestion} from '@/api/exercises/records';
import {renderScreen} from '@/testing/renderScreen';
import {Question} from '../review/Question';
import {indexOfRightChoice, isRightAnswer} from './answers';
import {Resource} from './Resource';

jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn()}));

const aQuestion = (type: number, formatSolution: ExerciseQuestion['formatSolution']) =>
  ({id: 1, type, formatSolution}) as ExerciseQuestion;

it.each([
  ['Hello, World!', 'hello world', true],
  ['  well-known ', 'well   known', true],
  ['dont', "don't", false],
  ['world hello', 'hello world', false],
  ['?!', undefined, true],
  [undefined, undefined, false],
])('the answer %j to %j is right: %s', (given, answer, isRight) => {
  expect(isRightAnswer(aQuestion(5, {answer}), given)).toBe(isRight);
});

it.each([
  [['> 2500 g', '< 2500 g'], '< 2500 g', 1],
  [['> 2500 g', '< 2500 g'], '< 2500 g ', 1],
  [['> 2500 g', '< 2500 g'], '<2500 G.', 1],
  [['every day', 'everyday'], 'Everyday', 1],
  [['5', '-5'], '-5', 1],
  [['hà nội', 'Hà Nội'], 'Hà Nội', 1],
  [['mẹ', 'bé'], 'be\u0301', 1],
  [['Uống nước', 'Nghỉ ngơi'], ' nghỉ  ngơi.', 1],
  [['Có', 'Không'], 'Có thể', -1],
])(
  'of the choices %j to the solution %j only number %i is right, and is shown so',
  (choices, answer, right) => {
    const question = aQuestion(1, {choices, answer});
    expect(choices.map(choice => isRightAnswer(question, choice))).toEqual(
      choices.map((_choice, index) => index === right),
    );
    expect(indexOfRightChoice(question)).toBe(right);
  },
);

it.each([
  [69, false],
  [70, true],
])('a sentence that is said with %i points is right: %s', (qualityScore, isRight) => {
  const said = {filePath: '', response: {textScore: {text: 'cat', qualityScore}}};
  expect(isRightAnswer(aQuestion(3, {answer: 'cat'}), 'cat', said)).toBe(isRight);
});

it('hands in a bent apostrophe as a straight one', () => {
  const onAnswer = jest.fn();
  renderScreen(<Resource question={aQuestion(5, {answer: "It's a cat"})} onAnswer={onAnswer} />);
  fireEvent.change(screen.getByRole('textbox'), {target: {value: 'It’s a cat'}});
  expect(onAnswer).toHaveBeenCalledWith({answer: "It's a cat", correct: true});
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('It’s a cat');
});

it.each([
  ['a choice', aQuestion(1, {choices: ['a', 'b'], answer: 'a'}), true],
  ['a choice without a solution', aQuestion(1, {choices: null}), false],
  ['words to order', aQuestion(2, {words: ['a'], answer: 'a'}), false],
  ['words without a solution', aQuestion(2, {words: ['a']}), true],
  [
    'words with a number in place of a text',
    aQuestion(2, {words: ['3'], answer: 3 as never}),
    false,
  ],
  ['a text', aQuestion(5, {answer: 'a'}), true],
  ['a text with an empty explanation', aQuestion(5, {answer: 'a', explanation: []}), false],
])('checks %s once it is answered, and may let the screen go on', (_what, question, goesOn) => {
  const host = {answerDidShow: jest.fn(), explanationDidShow: jest.fn()};
  const shown = renderScreen(<Resource {...host} question={question} exerciseType={1} />);
  fireEvent.click(screen.getByRole('button', {name: 'Kiểm tra'}));
  expect(host.answerDidShow).not.toHaveBeenCalled();
  shown.unmount();

  const initialAnswer = {answer: 'b', correct: false};
  renderScreen(
    <Resource {...host} question={question} initialAnswer={initialAnswer} exerciseType={1} />,
  );
  fireEvent.click(screen.getByRole('button', {name: 'Kiểm tra'}));
  expect(host.answerDidShow.mock.calls).toEqual([[false]]);
  expect(host.explanationDidShow).toHaveBeenCalledTimes(Number(goesOn));
  expect(screen.queryByRole('button', {name: 'Tiếp tục'})).not.toBeNull();
});

it('goes on with the words that were ordered before, repeated ones too', () => {
  const onAnswer = jest.fn();
  const question = aQuestion(2, {words: ['bye', 'Good', 'bye'], answer: 'Good bye bye'});
  const initialAnswer = {answer: 'Good bye', correct: false};
  renderScreen(<Resource question={question} initialAnswer={initialAnswer} onAnswer={onAnswer} />);
  const pool = within(screen.getByRole('group', {name: 'Các từ để chọn'}));
  fireEvent.click(pool.getByRole('button', {pressed: false}));
  expect(onAnswer).toHaveBeenCalledWith({answer: 'Good bye bye', correct: true});
});

it.each([
  ['with', [{type: 1 as const, content: 'The past of "go"'}]],
  ['without', []],
])(
  'the review of a text %s an explanation shows what she wrote, and the answer once',
  (_how, why) => {
    const question = aQuestion(5, {answer: 'went', explanation: why});
    renderScreen(<Question question={question} index={0} userAnswer={{id: 1, submit: 'Goed!'}} />);
    expect(screen.queryAllByText('Goed!')).toHaveLength(1);
    expect(screen.queryAllByText('went')).toHaveLength(1);
  },
);

it.each([
  ['Mẹ đọc sách', 'Trả lời đúng'],
  ['sách đọc Mẹ', 'Trả lời chưa đúng'],
  [undefined, 'Trả lời chưa đúng'],
])('the review judges %j as the attempt did', (submit, verdict) => {
  const question = aQuestion(2, {words: ['sách.', 'Mẹ', 'đọc'], answer: 'Mẹ đọc sách.'});
  renderScreen(<Question question={question} index={0} userAnswer={{id: 1, submit}} />);
  expect(screen.getByRole('region').getAttribute('aria-label')).toBe(verdict);
});
