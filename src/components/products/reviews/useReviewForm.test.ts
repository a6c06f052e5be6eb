import {act} from '@testing-library/react';
import {deferred} from '@/testing/builders';
import {closeApp} from '@/testing/closeApp';
import {renderScreenHook} from '@/testing/renderScreen';
import {useReviewForm} from './useReviewForm';

jest.mock('@/navigation/modals', () => ({showToast: jest.fn()}));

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
