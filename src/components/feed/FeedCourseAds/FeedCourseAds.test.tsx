/*
 * Tests the advertising card through what it renders, logs and opens. The course requests,
 * analytics and navigation are replaced by fakes, while the message bus is real enough to drive
 * the card: publishing a topic plays the part of the surrounding list or of a change in the
 * family.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import {getCourseV6, getCourseWatching} from '@/api/courses/requests';
import {pushed} from '@/navigation/fakeHost';
import {logEvent} from '@/platform/analytics';
import {publish} from '@/session/bus';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {FeedCourseAds} from '.';

// Jest lifts these calls above the imports, so the card and the test receive the same fakes.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));
jest.mock('@/api/courses/requests');
jest.mock('@/components/elements/VectorAnimation', () => ({VectorAnimation: () => null}));

/**
 * Wraps data in the envelope that the requests resolve to.
 */
const answer = (data: unknown) => ({data: {status: 1, data, msg: ''}}) as never;
const advertise = (userBought: boolean) =>
  jest
    .mocked(getCourseV6)
    .mockResolvedValue(
      answer({course: {id: 31, userBought, feedAdCta: 'Learn now'}, post: {id: 7, title: 'Post'}}),
    );

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getCourseWatching).mockResolvedValue(answer([]));
  Object.assign(Storage, {
    user: {id: 1, userPregnancy: {week: 12, day: 3}},
    configFeedCourseButton: {cta: 'Try it', enable: false},
  });
});

const showCard = () => renderScreen(<FeedCourseAds />);

it('reports each sight and press once, always as on trial', async () => {
  advertise(false);
  showCard();
  // Published before the course has loaded, when the card isn't listening yet; the expected log
  // therefore holds one impression, not two.
  publish('FEED_COURSE_ADS_IMPRESSION');
  await screen.findByText('Post');
  // The registration button is configured with enable false, so its text must be absent although a
  // cta is set.
  expect(screen.queryByText('Try it')).toBeNull();

  publish('FEED_COURSE_ADS_IMPRESSION');
  publish('FEED_COURSE_ADS_VIEW_INSTANT');
  fireEvent.click(screen.getByText('Learn now'));
  // The 87 is the pregnancy in days: 12 weeks × 7 + 3 days.
  const details = {
    User_ID: '1',
    Course_id: '31',
    post_id: '7',
    Course_status: 'trial',
    has_baby: false,
    is_pregnant: true,
    pregnant_info: '87',
    baby_info: '0',
  };
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['feed_practice_impression_trial_user', details],
    ['feed_practice_view_trial_user', details],
    ['feed_practice_click_trial_user', details],
  ]);
  expect(pushed()).toMatchObject([
    {name: 'feed_course_detail', props: {data: {course: {id: 31}, post: {id: 7}}}},
  ]);
});

it('goes away once the course is bought', async () => {
  advertise(false);
  const {container} = showCard();
  await screen.findByText('Post');
  // The new answer has to be in place before the topic is published, since that triggers the read
  // which finds it.
  advertise(true);
  publish('PREGNANT_UPDATED');
  await waitFor(() => expect(container.textContent).toBe(''));
});
