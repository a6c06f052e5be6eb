/*
 * Checks which tab is selected as the user's courses come, go and fail to load. The request is
 * mocked and both lists are replaced by nothing, so only the tabs' own choice is tested.
 */
import {act, screen} from '@testing-library/react';
import {getInventoryV3} from '@/api/courses/requests';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import {renderScreen} from '@/testing/renderScreen';
import {CourseTabs} from './CourseTabs';

jest.mock('@/api/courses/requests');
jest.mock('@/components/elements/VectorAnimation', () => ({VectorAnimation: () => null}));
jest.mock('./CourseActiveListV2', () => ({CourseActiveListV2: () => null}));
jest.mock('./CourseSuggestListV2', () => ({CourseSuggestListV2: () => null}));

const inventory = jest.mocked(getInventoryV3);
/**
 * Wraps the courses as deep as the request's answer does; called with nothing, it gives an empty
 * list.
 */
const having = (...courses: object[]) => ({data: {data: {courses}}}) as never;
/**
 * It waits for the tab to become selected and rejects if it does not, so awaiting it is the
 * assertion.
 */
const selected = (name: string) => screen.findByRole('tab', {name, selected: true});
const announceChange = () => act(async () => publish(PUBSUB_TOPIC.COURSE_UPDATED));

it('chooses its tab anew whenever the courses change', async () => {
  inventory.mockResolvedValueOnce(having({id: 9}));
  renderScreen(<CourseTabs isShown />);
  await selected('Khóa học của tôi');

  // The answer is queued before the change is announced, because the announcement sets off the
  // request that uses it up.
  inventory.mockResolvedValueOnce(having());
  await announceChange();
  await selected('Danh mục khóa học');

  inventory.mockRejectedValueOnce(new Error('No answer'));
  await announceChange();
  await selected('Khóa học của tôi');
});
