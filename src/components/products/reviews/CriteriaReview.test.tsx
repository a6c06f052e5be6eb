import {fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {CriteriaReview, type CriteriaReviewHandle} from './CriteriaReview';

const group = (id: number) => ({
  id,
  option: [{title: `Mục ${id}`, option: [{value: `Có ${id}`}, {value: `Không ${id}`}]}],
});

it('takes an answer for a group that has come later, and leaves the earlier answers as given', () => {
  const ref = createRef<CriteriaReviewHandle>();
  const earlier = [{id: 1, selectedOption: [1]}];
  const picker = (ids: number[]) => (
    <CriteriaReview
      ref={ref}
      id={7}
      criteriaRates={ids.map(group)}
      selectedCriteriaOptions={earlier}
    />
  );
  render(picker([1])).rerender(picker([1, 2, 3]));
  fireEvent.click(screen.getByRole('radio', {name: 'Không 3'}));
  expect(ref.current?.getSelectedCriteriaOptions()).toEqual([
    {id: 1, selectedOption: [1]},
    {id: 2, selectedOption: [0]},
    {id: 3, selectedOption: [1]},
  ]);
  expect(earlier).toEqual([{id: 1, selectedOption: [1]}]);
});
