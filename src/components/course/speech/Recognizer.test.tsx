import {act, fireEvent, render, screen} from '@testing-library/react';
import {AppState} from 'react-native';
import {PRESS_WINDOW} from '@/components/hooks/usePressDebounce';
import {showToast} from '@/navigation/modals';
import {showAlert} from '@/platform/alert';
import {VoiceRecognizer} from '@/platform/voiceRecognizer';
import {microphone} from '@/platform/voiceRecognizer/microphone';
import {score} from '@/platform/voiceRecognizer/scorer';
import {Services} from '@/session/services';
import {deferred} from '@/testing/builders';
import {sleep} from '@/utils/timing';
import {Recognizer} from './Recognizer';
import {requestPermission} from './requestPermission';
import {useSpeakingScreen} from './useSpeakingScreen';

jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
jest.mock('@/navigation/modals', () => ({showToast: jest.fn()}));
jest.mock('@/platform/voiceRecognizer/scorer', () => ({
  score: jest.fn(async ({sentence}: {sentence: string}) => ({textScore: {text: sentence}})),
}));
jest.mock('@/platform/voiceRecognizer/microphone', () => ({
  microphone: {
    ask: async () => true,
    isAllowed: async () => true,
    record: async () => ({level: () => 0, stop: async () => ({uri: 'file'})}),
  },
}));

const labels = () => screen.getAllByRole('button').map(button => button.getAttribute('aria-label'));
const tap = (place = 0) =>
  act(async () => void fireEvent.click(screen.getAllByRole('button')[place] as HTMLElement));
/** Never so soon after another that it counts as the same. */
async function press() {
  await act(() => sleep(PRESS_WINDOW));
  await tap();
}
const hear = jest.fn();

afterEach(async () => {
  await act(VoiceRecognizer.release);
  jest.clearAllMocks();
});

function SpeakingScreen({buttons}: {buttons: string[]}) {
  useSpeakingScreen();
  return buttons.map(name => <Recognizer key={name} />);
}

it('asks for the microphone once a screen, when it shows the first button', async () => {
  const ask = jest.spyOn(microphone, 'ask');
  const asked = [];
  for (const _visit of ['first', 'second']) {
    const {rerender, unmount} = render(<SpeakingScreen buttons={[]} />);
    for (const buttons of [[], ['one'], ['one', 'two']]) {
      await act(async () => rerender(<SpeakingScreen buttons={buttons} />));
      asked.push(ask.mock.calls.length);
    }
    unmount();
  }
  expect(asked).toEqual([0, 1, 1, 1, 2, 2]);
});

it('keeps the attempts of two buttons apart, and delivers each result once', async () => {
  const hearOther = jest.fn();
  const fallSilent = jest.fn();
  Services.EventEmitter.on('recordingStart', fallSilent);
  render(
    <>
      <Recognizer typeRecord={2} sentenceToScore="cat" onSpeechRecognized={hear} />
      <Recognizer typeRecord={2} isHaveAnswer onSpeechRecognized={hearOther} />
    </>,
  );
  await press();
  expect(labels()).toEqual(['Hoàn thành', 'Bấm để thu lại']);
  expect(fallSilent).toHaveBeenCalledTimes(1);
  await press();
  await press();
  expect(hear.mock.calls).toEqual([[{filePath: 'file', response: {textScore: {text: 'cat'}}}]]);
  expect(hearOther).not.toHaveBeenCalled();
});

it('says that an attempt could not be scored, and takes another', async () => {
  jest.mocked(score).mockRejectedValueOnce(new Error('No answer'));
  render(<Recognizer onSpeechRecognized={hear} />);
  await press();
  await press();
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(labels()).toEqual(['Ghi âm']);
  expect(hear).not.toHaveBeenCalled();
});

it('gives up when the page is turned, and when the application is left', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({remove() {}});
  render(<Recognizer onSpeechRecognized={hear} />);
  const turnPage = () => Services.EventEmitter.emit('courseExerciseChange', 1);
  const leave = () => listen.mock.lastCall?.[1]('background');
  for (const interrupt of [turnPage, leave]) {
    await press();
    expect(labels()).toEqual(['Dừng ghi âm']);
    await act(async () => interrupt());
    expect(labels()).toEqual(['Ghi âm']);
  }
  expect(hear).not.toHaveBeenCalled();
});

it('still takes the score of what was said before she turns the page and leaves', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({remove() {}});
  const scoring = deferred<object>();
  jest.mocked(score).mockReturnValueOnce(scoring.promise);
  render(<Recognizer onSpeechRecognized={hear} />);
  await press();
  await press();
  Services.EventEmitter.emit('courseExerciseChange', 1);
  listen.mock.lastCall?.[1]('background');
  await act(async () => scoring.resolve({textScore: {text: 'cat'}}));
  expect(hear).toHaveBeenCalledTimes(1);
});

it('takes a double tap for one, and one press for one recording', async () => {
  const record = jest.spyOn(microphone, 'record');
  let open = (_isAllowed: boolean) => {};
  jest.spyOn(microphone, 'isAllowed').mockResolvedValueOnce(false);
  jest.spyOn(microphone, 'ask').mockReturnValueOnce(new Promise(resolve => (open = resolve)));
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({remove() {}});
  render(<Recognizer />);
  await tap();
  await tap();
  // The question for the microphone lies over the application.
  await act(async () => listen.mock.lastCall?.[1]('background'));
  await press();
  await act(async () => open(true));
  expect(labels()).toEqual(['Dừng ghi âm']);
  await tap();
  expect(record).toHaveBeenCalledTimes(1);
});

it('records only once its screen is ready', async () => {
  const getReady = jest.fn();
  render(<Recognizer synchronizeCallbackBeforeStart={getReady} />);
  await press();
  expect(labels()).toEqual(['Ghi âm']);
  await act(getReady.mock.lastCall[0]);
  expect(labels()).toEqual(['Dừng ghi âm']);
});

it.each([
  [true, undefined, []],
  [true, ['com.google.android.googlequicksearchbox'], []],
  [false, undefined, ['Cho phép truy cập']],
  [true, [], ['Bỏ qua', 'Cài đặt']],
])(
  'with the microphone allowed (%s) and the services %j offers %j',
  async (isAllowed, services, offers) => {
    jest.spyOn(VoiceRecognizer, 'isMicrophoneAllowed').mockResolvedValue(isAllowed);
    jest.spyOn(VoiceRecognizer, 'getSpeechRecognitionServices').mockResolvedValue(services);
    await act(async () => requestPermission());
    const buttons = jest.mocked(showAlert).mock.calls.flatMap(([alert]) => alert.buttons ?? []);
    expect(buttons.map(({text}) => text)).toEqual(offers);
  },
);
