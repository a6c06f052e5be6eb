import {act, fireEvent, screen} from '@testing-library/react';
import type {ExerciseQuestion} from '@/api/exercises/records';
import type {RecognizerProps} from '@/components/course/speech/Recognizer';
import {userLeft} from '@/session/owner';
import {seeUnsent} from '@/session/unsent';
import type {submitPracticeAction} from '@/store/courses/actions';
import type {getExerciseQuestions} from '@/store/exercises/actions';
import {anAnswer} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {Exercise} from './Exercise';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn()}));
jest.mock('@/navigation/guards', () => ({isLogin: () => true}));
jest.mock('@/components/course/exercises/playVerdictSound', () => ({playVerdictSound() {}}));
jest.mock('@/components/course/speech/Recognizer', () => ({
  Recognizer: ({onSpeechRecognized}: RecognizerProps) => (
    <button
      type="button"
      aria-label="say"
      onClick={() => onSpeechRecognized?.({filePath: '', response: {textScore: {text: 'Mẹ'}}})}
    />
  ),
}));

beforeEach(userLeft);

async function open(question: ExerciseQuestion) {
  const practice = {id: 7, content: {exerciseId: 9}};
  const {dispatched} = renderScreen(
    <Exercise practice={practice} active onPressNext={() => {}} handIns={new Set()} />,
  );
  const [asked] = dispatched as ReturnType<typeof getExerciseQuestions>[];
  await act(async () => asked?.payload.callback?.(anAnswer({items: [question]})));
  return () =>
    dispatched.findLast(({type}) => type.includes('SUBMIT_PRACTICE')) as ReturnType<
      typeof submitPracticeAction.request
    >;
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));
const write = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}});

const SENTENCE: ExerciseQuestion = {
  id: 1,
  type: 2,
  formatSolution: {words: ['Mẹ'], answer: 'Mẹ'},
};
const TEXT: ExerciseQuestion = {
  id: 1,
  type: 5,
  formatSolution: {answer: 'Mẹ', explanation: []},
};

it.each([
  ['a sentence', SENTENCE, () => press('Mẹ'), () => {}],
  ['a text that is changed after the check', TEXT, () => write('Mẹ'), () => write('Bố')],
])('forgets %s when it is counted, and not before', async (_what, question, answer, goOn) => {
  const submission = await open(question);
  answer();
  press('Kiểm tra');
  goOn();
  expect(seeUnsent('answer to 9')).toMatchObject({answer: 'Mẹ'});
  await act(async () => submission().payload.callbackSuccess?.(undefined));
  expect(seeUnsent('answer to 9')).toBeUndefined();
});

it('forgets a spoken answer that was refused once another attempt counts', async () => {
  const submission = await open({id: 1, type: 3, formatSolution: {answer: 'Mẹ'}});
  press('say');
  await act(async () => submission().payload.callbackError?.('refused'));
  expect(seeUnsent('answer to 9')).toMatchObject({answer: 'Mẹ'});
  press('Thử lại');
  press('say');
  await act(async () => submission().payload.callbackSuccess?.(undefined));
  expect(seeUnsent('answer to 9')).toBeUndefined();
});
