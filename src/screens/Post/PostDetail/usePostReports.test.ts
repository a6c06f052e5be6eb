import {renderHook} from '@testing-library/react';
import type {PostRecord} from '@/api/posts';
import {logEvent} from '@/platform/analytics';
import {usePostReports} from './usePostReports';

jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(logEvent).mockClear();
});
afterEach(() => jest.useRealTimers());

const views = () =>
  jest.mocked(logEvent).mock.calls.filter(([name]) => name === 'post_view').length;

const show = (first: PostRecord) =>
  renderHook(({post}) => usePostReports({post, engagement: {}}), {initialProps: {post: first}});

it('reports a view three seconds after each change of the post, and none after it was left', () => {
  const screen = show({id: 1});
  jest.advanceTimersByTime(2999);
  screen.rerender({post: {id: 1, numberLike: 1}});
  jest.advanceTimersByTime(2999);
  expect(views()).toBe(0);
  jest.advanceTimersByTime(1);
  expect(views()).toBe(1);

  screen.rerender({post: {id: 1, numberLike: 2}});
  screen.unmount();
  jest.runAllTimers();
  expect(views()).toBe(1);
});
