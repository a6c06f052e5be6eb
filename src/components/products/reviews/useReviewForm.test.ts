import {act} from '@testing-library/react';
import {userLeft} from '@/session/owner';
import {deferred} from '@/testing/builders';
import {closeApp} from '@/testing/closeApp';
import {renderScreenHook} from '@/testing/renderScreen';
import {useReviewForm} from './useReviewForm';

jest.mock('@/navigation/modals', () => ({showToast: jest.fn()}));

beforeEach(userLeft);

it('holds a review until it is accepted, and sends it once', async () => {
  const first = deferred<number>();
  const post = jest.fn().mockReturnValueOnce(first.promise).mockResolvedValue(1);
  const open = (id: number) => renderScreenHook(() => useReviewForm(id, post, {star: 5}));
  const stateOf = ({result}: ReturnType<typeof open>) => {
    const {content, button} = result.current;
    return [content.text, button.loading, button.disabled];
  };

  const {result, unmount} = open(7);
  const answers = [{id: 1, selectedOption: [1, 0]}];
  result.current.criteria.ref.current = {getSelectedCriteriaOptions: () => answers};
  act(() => result.current.content.onChangeText('Khăn dày'));
  act(() => void result.current.button.onPressWriteReview());
  unmount();
  expect(stateOf(open(8))).toEqual(['', false, false]);
  const again = open(7);
  expect(stateOf(again)).toEqual(['Khăn dày', true, false]);
  expect(again.result.current.criteria.selectedCriteriaOptions).toEqual(answers);
  await act(async () => first.reject('Không được'));
  expect(stateOf(again)).toEqual(['Khăn dày', false, false]);

  await act(() => again.result.current.button.onPressWriteReview());
  expect(stateOf(again)).toEqual(['Khăn dày', false, true]);
  expect(post).toHaveBeenCalledTimes(2);
  expect(stateOf(open(7))).toEqual(['', false, false]);
});

it('gives back what was written when the phone has ended the application behind the camera', () => {
  const open = () => renderScreenHook(() => useReviewForm(9, jest.fn())).result.current;
  const {content} = open();
  act(() => content.onChangeText('Khăn dày'));
  closeApp();
  expect(open().content.text).toBe('Khăn dày');
});

type Form = ReturnType<typeof useReviewForm>;

it.each<[string, [number, string], ((form: Form) => void)[]]>([
  ['what was written', [2, 'Khăn dày'], [form => form.content.onChangeText('Khăn dày')]],
  ['no star alone', [5, ''], []],
  [
    'nothing that was deleted again',
    [5, ''],
    [form => form.content.onChangeText('Khăn dày'), form => form.content.onChangeText('')],
  ],
])('keeps for the next form %s', (_what, kept, steps) => {
  const open = () => renderScreenHook(() => useReviewForm(9, jest.fn(), {star: 5}));
  const {result, unmount} = open();
  act(() => result.current.stars.onStarRatingPress(2));
  for (const step of steps) act(() => step(result.current));
  unmount();
  const {stars, content} = open().result.current;
  expect([stars.starCount, content.text]).toEqual(kept);
});

it('can be sent and changed in no other open form while it is on its way, nor afterwards', async () => {
  const answer = deferred<number>();
  const open = (isReviewed = false) =>
    renderScreenHook(() => useReviewForm(9, () => answer.promise, {star: 5, isReviewed})).result;
  const below = open();
  const reviewed = open(true);
  const front = open();
  act(() => front.current.content.onChangeText('Khăn dày'));
  act(() => void front.current.button.onPressWriteReview());
  expect(below.current.button.loading).toBe(true);
  expect(below.current.content.disabled).toBe(true);
  expect(reviewed.current.button.loading).toBe(false);

  await act(async () => answer.resolve(1));
  expect(below.current.button).toMatchObject({loading: false, disabled: true});
  expect(below.current.content.text).toBe('Khăn dày');
});
