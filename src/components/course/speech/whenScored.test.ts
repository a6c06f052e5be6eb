import {waitFor} from '@testing-library/react';
import {raise} from '@/navigation/fakeHost';
import {Screens} from '@/navigation/Screens';
import {VoiceRecognizer} from '@/platform/voiceRecognizer';
import {score} from '@/platform/voiceRecognizer/scorer';
import {deferred} from '@/testing/builders';
import {VoiceRecognizerService} from './VoiceRecognizerService';
import {whenScored} from './whenScored';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/voiceRecognizer/scorer', () => ({score: jest.fn()}));
jest.mock('@/platform/voiceRecognizer/microphone', () => ({
  microphone: {
    isAllowed: async () => true,
    record: async () => ({level: () => 0, stop: async () => ({uri: 'file'})}),
  },
}));

type Scoring = ReturnType<typeof deferred<object>>;
const hear = (scoring: Scoring) => scoring.resolve({textScore: {text: 'Hello'}});
const hearNothing = (scoring: Scoring) => scoring.reject(new Error('No speech was heard'));
const pressBack = () =>
  raise('modalDismissed', {componentId: 'box', componentName: Screens.BusyBox});

afterEach(async () => {
  await VoiceRecognizer.release();
  jest.clearAllMocks();
});

it.each([
  ['goes on with the score', true, hear, true],
  ['ends without a score', true, hearNothing, false],
  ['ends when she no longer waits', true, pressBack, false],
  ['ends a recording that still runs, and goes on with its score', false, hear, true],
])('%s', async (_what, hasEnded, answer, goesOn) => {
  const scoring = deferred<object>();
  jest.mocked(score).mockReturnValue(scoring.promise);
  await VoiceRecognizerService.start(1, 'Hello');
  if (hasEnded) VoiceRecognizerService.stop(1);
  const waiting = whenScored();
  await waitFor(() => expect(score).toHaveBeenCalled());
  answer(scoring);
  expect(await waiting).toBe(goesOn);
});
