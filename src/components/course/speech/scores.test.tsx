import {fireEvent, render, screen} from '@testing-library/react';
import {pushModal} from '@/navigation';
import {adviceOn, bandOf, isPassed} from './scores';
import {WordHighlight} from './WordHighlight';

jest.mock('@/navigation', () => ({pushModal: jest.fn(async () => {})}));

it.each([
  [undefined, 'Chưa đúng!', false],
  [59, 'Chưa đúng!', false],
  [60, 'Gần đúng rồi!', false],
  [69.9, 'Gần đúng rồi!', false],
  [70, 'Khá tốt!', true],
  [89, 'Rất tốt', true],
  [90, 'Tuyệt vời!', true],
])('judges a score of %s with "%s"', (qualityScore, verdict, passes) => {
  expect(bandOf(qualityScore ?? 0).verdict.normalize()).toMatch(new RegExp(`^${verdict}`));
  expect(isPassed({qualityScore})).toBe(passes);
});

it.each([
  [{qualityScore: 0, soundMostLike: 'sh'}, 'Chưa đúng! \n'],
  [{qualityScore: 40, soundMostLike: 'sh'}, 'Chưa đúng! \nGần giống với /ʃ/'],
  [{qualityScore: 85, soundMostLike: 'xx'}, 'Rất tốt và rõ ràng!\nGiống với /xx/'],
  [{}, 'Tuyệt vời! Bạn nói rất tốt.\n'],
])('advises on the phone %j', (phone, advice) => {
  expect(adviceOn(phone).normalize()).toBe(advice);
});

const rabbit = {
  word: 'rabbit',
  qualityScore: 65,
  syllableScoreList: [
    {letters: 'rab', qualityScore: 90},
    {letters: 'bit', qualityScore: 40},
  ],
  phoneScoreList: [{phone: 'r'}],
};

it('shows a failed word by its syllables only when it stands alone', () => {
  const {rerender} = render(<WordHighlight words={[rabbit]} />);
  expect(screen.getByText('rab').style.color).toBe('rgb(33, 150, 83)');
  expect(screen.getByText('bit').style.color).toBe('rgb(235, 87, 87)');
  rerender(<WordHighlight words={[{word: 'a'}, rabbit]} />);
  expect(screen.getByText('rabbit').style.color).toBe('rgb(235, 87, 87)');
});

it.each([
  ['a word with phones', {words: [{word: 'a'}, rabbit]}, 1],
  ['a word without phones', {words: [{word: 'a'}, {...rabbit, phoneScoreList: []}]}, 0],
  ['a word that takes no taps', {words: [{word: 'a'}, rabbit], disableContentClick: true}, 0],
])('opens the phones of %s %j', (_what, props, times) => {
  jest.clearAllMocks();
  render(<WordHighlight {...props} />);
  fireEvent.click(screen.getByText('rabbit'));
  expect(pushModal).toHaveBeenCalledTimes(times);
});
