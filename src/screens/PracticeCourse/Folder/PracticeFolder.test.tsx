/*
 * Renders the folder screen on a fake navigation host and plays the service by hand: the tests
 * pick requests out of the dispatched actions and call their success callbacks. This lets them
 * look at the screen between a request and its answer.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {EVENT} from '@/config/constants/events';
import {raise} from '@/navigation/fakeHost';
import {Services} from '@/session/services';
import type {getCourseFolderActions} from '@/store/practice/actions';
import {renderScreen} from '@/testing/renderScreen';
import {PracticeFolder} from './PracticeFolder';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

type Asked = ReturnType<typeof getCourseFolderActions.request>;

const appear = () => act(async () => raise('appeared', {componentId: 'outer'}));

it('counts anew what was learned in a folder inside it, and shows the old count until then', async () => {
  const {dispatched} = renderScreen(
    <PracticeFolder componentId="outer" folderId={1} courseId={31} />,
  );
  const asked = () => dispatched as Asked[];
  // Answers the latest request, so after a reload it is the second one that gets the new count.
  const answer = (countItemCompleted: number) =>
    act(async () =>
      asked()
        .at(-1)
        ?.payload.callbackSuccess?.({children: [{id: 2, countItem: 3, countItemCompleted}]}),
    );
  await appear();
  await answer(0);
  // The first appearance asks for nothing more, because no inner folder was opened yet; the one
  // request comes from mounting.
  expect(asked()).toHaveLength(1);

  fireEvent.click(screen.getByText('Đã học 0/3'));
  await appear();
  screen.getByText('Đã học 0/3');
  await answer(1);
  screen.getByText('Đã học 1/3');
});

it('marks a practice that was completed since', async () => {
  const {dispatched} = renderScreen(
    <PracticeFolder componentId="outer" folderId={1} courseId={31} courseStatus={2} />,
  );
  const [asked] = dispatched as Asked[];
  await act(async () => asked?.payload.callbackSuccess?.({practices: [{id: 5}]}));
  screen.getByText('Bắt đầu');
  // The id 5 matches the listed practice, whose label changes without another answer from the
  // service.
  act(() => void Services.EventEmitter.emit(EVENT.completeDailyPractice, 5, 100));
  screen.getByText('Hoàn thành');
});
