/*
 * Checks that a practice which is left halfway opens at the same place again, and when it begins
 * anew instead. Content, sound and the recorder are mocked, so a test moves forward by pressing
 * "say" and then the button to continue. Progress outlives the unmounting of a screen, which is
 * why userLeft wipes it before each test.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import type {EnglishPractice} from '@/api/english/records';
import {useSoundFile} from '@/components/course/exercises/useSoundFile';
import {userLeft} from '@/session/owner';
import {renderScreen} from '@/testing/renderScreen';
import {EnglishExercisesChatBox} from '../Conversation/EnglishExercisesChatBox';
import {EnglishVocabulary} from '../Vocabulary/EnglishVocabulary';
import {usePracticeContent} from './usePracticeContent';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
// The content comes from openWith, and choosing a practice does nothing.
jest.mock('./usePracticeContent', () => ({usePracticeContent: jest.fn(), useSelectPractice() {}}));
jest.mock('@/components/course/exercises/useSoundFile', () => ({useSoundFile: jest.fn()}));
// Its button stands for a sentence that was said well.
jest.mock('@/components/course/speech/VoiceRecorder', () => ({
  // One press reports a sentence with a quality score of 90, in the shape that the real recorder's
  // callback would get.
  VoiceRecorder: ({onSpeechRecognized}: {onSpeechRecognized: (result: object) => void}) => (
    <button
      type="button"
      aria-label="say"
      onClick={() =>
        onSpeechRecognized({
          response: {textScore: {qualityScore: 90, wordScoreList: [{word: 'said'}]}},
        })
      }
    />
  ),
}));
jest.mock('@/components/course/exercises/playVerdictSound', () => ({playVerdictSound() {}}));

const playAudio = jest.fn();
jest.mocked(useSoundFile).mockReturnValue({isPlayingAudio: false, playAudio});

const guided = {toolTip: {firstOpenVocabulary: false}};
beforeEach(userLeft);

/**
 * The async act lets promises and state updates settle before the test goes on.
 */
const press = (name: string) =>
  act(async () => void fireEvent.click(screen.getByRole('button', {name})));

const cards = [{word: 'red'}, {word: 'blue'}, {word: 'green'}];
/**
 * The tests treat subject 2 as the learner: her lines carry isYou.
 */
const subjects = {1: {}, 2: {}};
const dialogue = [
  {subjectId: 1, messageText: 'Hello', messageAudio: 'hello.mp3'},
  {subjectId: 2, messageText: 'Hi', isQuestion: true, isYou: true},
  {subjectId: 1, messageText: 'Bye', messageAudio: 'bye.mp3'},
  {subjectId: 2, messageText: 'See you', isQuestion: true, isYou: true},
];

const openWith = (Practice: typeof EnglishVocabulary, content: unknown) => {
  // Built once per opening, so every render of that screen gets the same object from the hook.
  const loaded = {isLoading: false, retry() {}, data: {content} as EnglishPractice<unknown>};
  jest.mocked(usePracticeContent).mockReturnValue(loaded);
  return renderScreen(<Practice componentId="practice" practiceId={5} courseId={52} />, {
    state: guided,
  });
};

it.each([
  ['words', EnglishVocabulary, cards],
  ['a conversation', EnglishExercisesChatBox, {subjects, dialogue}],
])('goes on with %s where they were left', async (_name, Practice, content) => {
  const open = () => openWith(Practice, content);
  const first = open();
  await press('say');
  await press('TIẾP TỤC');
  // What the screen shows after one finished item, the measure for the second visit.
  const left = document.body.textContent;
  first.unmount();
  // Forgets the sounds of the first visit, so the check below covers the reopening alone.
  playAudio.mockClear();

  const second = open();
  expect(document.body.textContent).toBe(left);
  expect(playAudio).not.toHaveBeenCalled();
  second.unmount();

  // With the user gone, the same content must open somewhere else than where it was left.
  userLeft();
  open();
  expect(document.body.textContent).not.toBe(left);
});

// New texts alone leave her turns at places 1 and 3, so the place is kept and two lines are shown.
// A line added in front moves them to 2 and 4, so the conversation starts over with that single
// line.
it.each([
  ['goes on in corrected lines', dialogue.map(line => ({...line, messageText: 'New'})), 2],
  ['begins anew when her turns are others', [{subjectId: 1, messageText: 'New'}, ...dialogue], 1],
])('a conversation %s', async (_case, lines, shown) => {
  const first = openWith(EnglishExercisesChatBox, {subjects, dialogue});
  await press('say');
  await press('TIẾP TỤC');
  first.unmount();
  openWith(EnglishExercisesChatBox, {subjects, dialogue: lines});
  expect(screen.getAllByText('New')).toHaveLength(shown);
});

it('begins the words anew when there are fewer than at the last visit', async () => {
  const first = openWith(EnglishVocabulary, cards);
  // Runs twice for three cards, which leaves the practice at the third word. A list of two has no
  // such place.
  for (const _ of cards.slice(1)) {
    await press('say');
    await press('TIẾP TỤC');
  }
  first.unmount();
  openWith(EnglishVocabulary, cards.slice(0, 2));
  // The text of the page is joined without spaces, so the counter runs straight into the word.
  expect(document.body.textContent).toContain('1 / 2red');
});
