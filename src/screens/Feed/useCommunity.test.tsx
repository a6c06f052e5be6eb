/*
 * Runs `useCommunity` with its requests and remote settings mocked, and follows the course card,
 * which is the first row, through successive answers. One test guards against a new course being
 * shown with the days of the old one, the other against a failed course holding back the posts.
 * `hasSettings` in `useCourseHead` lives as long as the module, so the settings read in the first
 * test count as read in the second.
 */
import {act, waitFor} from '@testing-library/react';
import {getCourseV5, getPregnantAssistant} from '@/api/courses/requests';
import {fetchFeedPosts} from '@/api/feed/requests';
import {
  requestConfigFeedCourseAbTestingNew,
  requestConfigInterviewVersion,
} from '@/config/remoteConfig';
import {renderScreenHook} from '@/testing/renderScreen';
import type {DisplayedRow} from './displayedRows';
import {useCommunity} from './useCommunity';

jest.mock('@/api/courses/requests');
jest.mock('@/api/feed/requests');
jest.mock('@/config/remoteConfig');

/**
 * The doubled `data` matches the way the hook unpacks an answer, `answer.data.data`.
 */
const answer = (data: unknown) => ({data: {status: 1, data, msg: ''}}) as never;
const offer = (id: number) =>
  jest.mocked(getCourseV5).mockResolvedValue(answer({course: {id, name: 'Course'}}));

/** The course of the card and its first day. */
function headOf([head]: DisplayedRow[]) {
  // Throwing during a render makes the test fail at once if the card is ever not the first row.
  if (head?.type !== 'feedCourse') throw new Error('The card of the course is missing');
  return `${head.data.courseData?.course?.id}: ${head.data.assistantItems?.[0]?.id}`;
}

it('shows a new course with its own days only', async () => {
  jest.mocked(getPregnantAssistant).mockImplementation(async id => {
    // The days arrive later than their course, which leaves time for a render in between. If the
    // hook showed the course before its days, that mixed state would end up in `heads`.
    await new Promise(resolve => setTimeout(resolve, 10));
    return answer({items: [{queryParam: {week: id, day: 1}}]});
  });
  jest.mocked(requestConfigFeedCourseAbTestingNew).mockResolvedValue('A');
  jest.mocked(fetchFeedPosts).mockResolvedValue([]);
  const onStart = () => {};
  // Collects every distinct head that was rendered, even briefly; a set drops repeats and keeps
  // the order of first appearance.
  const heads = new Set<string>();

  offer(31);
  const {result} = renderScreenHook(() => {
    const feed = useCommunity(onStart);
    heads.add(headOf(feed.rows));
    return feed;
  });
  await waitFor(() =>
    expect(result.current).toMatchObject({isLoading: false, isRefreshing: false}),
  );
  offer(41);
  act(() => void result.current.refresh());
  await waitFor(() =>
    expect(result.current).toMatchObject({isLoading: false, isRefreshing: false}),
  );
  // A day's id is its week and day joined as text, so week 31 and day 1 give "311". A mixture such
  // as "41: 311" would show up here as an additional entry.
  expect([...heads]).toEqual(['undefined: undefined', '31: 311', '41: 411']);
  // A pull doesn't wait for the settings again.
  expect(requestConfigInterviewVersion).toHaveBeenCalledTimes(1);
});

it('shows the posts without a course that got lost, and makes up for it when she is back', async () => {
  jest.useFakeTimers();
  jest.mocked(getPregnantAssistant).mockResolvedValue(answer({items: []}));
  jest.mocked(fetchFeedPosts).mockResolvedValue([{type: 'normalPost', id: 5, data: {}}] as never);
  offer(31);
  // Only the next call fails; later ones fall back to the course offered above.
  jest.mocked(getCourseV5).mockRejectedValueOnce(new Error('Lost'));
  const {result} = renderScreenHook(() => useCommunity(() => {}));
  await waitFor(() => expect(result.current.rows).toHaveLength(2));
  expect(headOf(result.current.rows)).toBe('undefined: undefined');
  // Clears the count but keeps the answers, so the calls counted below are those after the
  // failure.
  jest.mocked(getCourseV5).mockClear();
  // Ten minutes in which she doesn't come back: time alone must not bring another try.
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  expect(getCourseV5).not.toHaveBeenCalled();
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  // The course has arrived, but its list of days is empty, hence no first day.
  await waitFor(() => expect(headOf(result.current.rows)).toBe('31: undefined'));
  expect(getCourseV5).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
