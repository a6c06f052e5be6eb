/*
 * Checks that a study plan whose practices load, but whose filter does not, offers a retry that
 * brings the filter back.
 */
import {fireEvent, screen} from '@testing-library/react';
import {fetchCourseFilters, fetchDataPractice} from '@/api/courses/folders';
import {renderScreen} from '@/testing/renderScreen';
import {ClassPlan} from './ClassPlan';

jest.mock('@/api/courses/folders');

it('says when only the choice of weeks could not be read, and reads it again', async () => {
  jest.mocked(fetchDataPractice).mockResolvedValue({practices: [{id: 1, title: 'Nghe nhạc'}]});
  // Only the first read fails; the practices succeed throughout, so the retry button found below
  // belongs to the filter.
  jest.mocked(fetchCourseFilters).mockRejectedValueOnce(new Error('No connection'));
  renderScreen(<ClassPlan componentId="plan" courseId={31} />);
  const retry = await screen.findByRole('button', {name: 'Thử lại'});

  jest.mocked(fetchCourseFilters).mockResolvedValue({filter: {days: [], active: {week: 12}}});
  fireEvent.click(retry);
  await screen.findByRole('button', {name: 'Chọn tuần: 12'});
  // The notice must go once the week is shown.
  expect(screen.queryByRole('alert')).toBeNull();
});
