/*
 * Taps words in the pool and in the sentence, then reads both groups back as a learner would see
 * them. The groups are found by their labels, and a pressed word in the pool counts as taken.
 */
import {fireEvent, render, screen, within} from '@testing-library/react';
import {WordList} from './WordList';

const updateAnswer = jest.fn();
const wordsOf = (name: string) =>
  within(screen.getByRole('group', {name})).queryAllByRole('button');
const sentence = () => wordsOf('Câu của bạn').map(word => word.textContent);
const taken = () =>
  wordsOf('Các từ để chọn').map(word => word.getAttribute('aria-pressed') === 'true');
const tap = (name: string, place: number) => fireEvent.click(wordsOf(name)[place] as HTMLElement);

it('moves the tapped word alone, there and back', () => {
  render(<WordList words={['the', 'cat', 'the', 'dog']} updateAnswer={updateAnswer} />);
  // Place 2 is the second "the", so its twin at place 0 must stay free.
  for (const place of [2, 1, 3]) tap('Các từ để chọn', place);
  expect(updateAnswer).toHaveBeenLastCalledWith('the cat dog');
  expect(taken()).toEqual([false, true, true, true]);

  tap('Câu của bạn', 0);
  expect(updateAnswer).toHaveBeenLastCalledWith('cat dog');
  expect(taken()).toEqual([false, true, false, true]);

  // "cat" is already in the sentence, so tapping it in the pool takes it out.
  tap('Các từ để chọn', 1);
  expect(sentence()).toEqual(['dog']);
  expect(updateAnswer).toHaveBeenLastCalledWith('dog');
});

it('shows a sentence in place of the own one, and keeps what was chosen', () => {
  const words = ['is', 'It', 'hot'];
  const {rerender} = render(<WordList words={words} />);
  tap('Các từ để chọn', 0);
  rerender(<WordList words={words} log="It is hot" />);
  expect(sentence()).toEqual(['It', 'is', 'hot']);
  // With a log the words are locked: these taps change neither group, and "is" stays taken from
  // the learner's own tap.
  tap('Các từ để chọn', 1);
  tap('Câu của bạn', 1);
  expect(sentence()).toEqual(['It', 'is', 'hot']);
  expect(taken()).toEqual([true, false, false]);
});
