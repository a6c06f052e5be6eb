/*
 * Covers what a question can carry beside its problem: texts, lists, cards, films and sounds. The
 * first table compares the whole rendered text. The sound tests replace the player with a fake
 * whose reports are fired by hand, and follow when a file is opened, stopped and released.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {AppState, type AppStateStatus} from 'react-native';
import type {QuestionContext} from '@/api/exercises/records';
import {raise} from '@/navigation/fakeHost';
import {showAlert} from '@/platform/alert';
import {mixWithOtherSounds, openSoundFile} from '@/platform/audio/soundFile';
import type {SoundFileReports} from '@/platform/audio/types';
import {Services} from '@/session/services';
import {ContextAudio} from './ContextAudio';
import {ContextComponent} from './ContextComponent';
import {ContextFlashCard} from './ContextFlashCard';

// Prints the film's address in brackets, so that it can be found in textContent.
jest.mock('@/components/video/ContextVideo', () => ({
  ContextVideo: ({videoUrl}: {videoUrl: string}) => `[${videoUrl}]`,
}));
// raise comes from this same fake, so a screen event raised in a test reaches code that listens
// through the platform module.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
jest.mock('@/platform/audio/soundFile', () => ({
  openSoundFile: jest.fn(),
  mixWithOtherSounds: jest.fn(),
}));

const text = (content: string): QuestionContext => ({type: 1, content});
const video: QuestionContext = {type: 3, content: 'clip'};

// Each row is a name, a context and the text expected after the problem. In the nested list "B" is
// missing, as a list inside a list is not drawn; the picture of a card adds no text.
it.each<[string, unknown, string]>([
  ['no context', null, ''],
  ['a text', text('Bài đọc'), 'Bài đọc'],
  ['a blank text', text('  '), ''],
  ['an unknown type', {type: 7, content: 'a'}, ''],
  ['no type', {content: 'a'}, ''],
  ['an empty list', {type: 5, content: null}, ''],
  [
    'a list within a list',
    {type: 5, content: [text('A'), {type: 5, content: [text('B')]}, video]},
    'A[clip]',
  ],
  [
    'a card with film and picture',
    {type: 6, content: {term: 'cat', video: 'v', image: 'i'}},
    '[v]cat',
  ],
  ['a card with one meaning', {type: 6, content: {term: 'cat', meaningLong: 'mèo'}}, 'catmèo'],
])('a question with %s', (_what, context, expected) => {
  const {container} = render(
    <ContextComponent problem="Đề. " context={context as QuestionContext} />,
  );
  expect(container.textContent).toBe(`Đề. ${expected}`);
});

describe('a sound', () => {
  const sound = {play: jest.fn(), stop: jest.fn(), release: jest.fn()};
  // The callbacks given to the latest play, through which a test ends or breaks the sound.
  const reports = () => sound.play.mock.lastCall?.[0] as SoundFileReports;
  const opened = () => jest.mocked(openSoundFile).mock.calls.length;
  let leave: ((state: AppStateStatus) => void) | undefined;
  // Null while a sound plays, since the label that invites a tap is then gone.
  const button = () => screen.queryByRole('button', {name: /Bấm để nghe/});

  function tap() {
    // The faked clock stands still by itself, so this sets each tap 300 ms after the one before.
    jest.advanceTimersByTime(300);
    fireEvent.click(button() as HTMLElement);
  }

  beforeEach(() => {
    jest.useFakeTimers();
    jest.clearAllMocks();
    // Every opening returns the same object, so its counts add up over all files opened in a test.
    jest.mocked(openSoundFile).mockReturnValue(sound);
  });
  afterEach(() => jest.useRealTimers());

  it('stops when the page is turned, starts anew, and is loaded again after its end', () => {
    const {unmount} = render(
      <ContextAudio content={encodeURIComponent('https://a.vn:81/nghe/mẹ 1.mp3?v=2')} />,
    );
    tap();
    // The content arrives encoded as a whole. It is decoded, its path is encoded again and the
    // query is dropped.
    expect(openSoundFile).toHaveBeenCalledWith('https://a.vn:81/nghe/m%E1%BA%B9%201.mp3');
    expect(button()).toBeNull();

    act(() => Services.EventEmitter.emit('courseExerciseChange', 1));
    expect(sound.stop).toHaveBeenCalledTimes(1);
    tap();
    // A turned page stops the sound but keeps the file: opened once, played twice.
    expect([opened(), sound.play.mock.calls.length]).toEqual([1, 2]);

    act(() => reports().onEnd());
    expect(sound.release).toHaveBeenCalledTimes(1);
    tap();
    expect(opened()).toBe(2);
    unmount();
    // One release came from the end of the first file, the other from unmounting with the second.
    expect(sound.release).toHaveBeenCalledTimes(2);
  });

  // The last column counts releases. With 0 the sound goes on, so the button must stay hidden.
  it.each([
    ['stops for a recording', () => Services.EventEmitter.emit('recordingStart'), 1],
    ['stops for another screen', () => raise('disappeared', {componentId: ''}), 1],
    ['goes on when the phone is locked', () => leave?.('background'), 0],
  ])('%s', (_what, open, stops) => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    render(<ContextAudio content="https://a.vn/1.mp3" />);
    // Takes the listener that was added last during the render, to send the app to the background
    // by hand.
    leave = listen.mock.lastCall?.[1];
    tap();
    act(open);
    expect(sound.release).toHaveBeenCalledTimes(stops);
    expect(Boolean(button())).toBe(stops > 0);
  });

  // The last column is the number of files a tap opens. "50%.mp3" holds a broken escape, so it
  // fails before any file is opened and has no onError to fire.
  it.each([
    ['that is gone', 'https://a.vn/1.mp3', 1],
    ['whose address can not be read', 'https://a.vn/50%.mp3', 0],
  ])('%s says so, and can be tried again', (_what, content, files) => {
    render(<ContextAudio content={content} />);
    for (const times of [1, 2]) {
      tap();
      if (files) act(() => reports().onError());
      expect(showAlert).toHaveBeenCalledTimes(times);
      // A failed file is not kept: the second try opens another, which makes 2, or 0 for the
      // unreadable address.
      expect(opened()).toBe(files * times);
    }
    expect(showAlert).toHaveBeenCalledWith({
      title: 'Thông báo',
      message: 'File âm thanh này bị lỗi!!',
    });
  });

  it('of a word plays once at a time, and only when there is one', () => {
    const {rerender} = render(<ContextFlashCard content={{term: 'cat'}} />);
    const sayWord = () => {
      jest.advanceTimersByTime(300);
      fireEvent.click(screen.getByRole('button', {name: 'cat'}));
    };
    sayWord();
    expect(openSoundFile).not.toHaveBeenCalled();
    rerender(<ContextFlashCard content={{term: 'cat', audio: 'https://a.vn/cat.mp3'}} />);
    sayWord();
    // The fake sound has not ended, so this tap starts nothing.
    sayWord();
    expect(sound.play).toHaveBeenCalledTimes(1);
    // Otherwise an iPhone whose switch is on silent keeps silent.
    expect(mixWithOtherSounds).toHaveBeenCalled();
  });
});
