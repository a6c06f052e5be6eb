/*
 * Tests the course card with its tabs of days, from the choice of a day to the events and screens
 * that follow. Requests are mocked per test, and the practice request answers according to the day
 * it is asked for, so a text such as "Record of day 4" proves which day is on display. Navigation
 * and analytics are fakes whose calls are compared whole, which also catches an event or a screen
 * too many.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {
  getCommentLecture,
  getCourseWatching,
  getPostDetail,
  getPregnantAssistantDetail,
} from '@/api/courses/requests';
import type {CoursePracticeDaily} from '@/api/practice/records';
import {PRESS_WINDOW} from '@/components/hooks/usePressDebounce';
import {pushed} from '@/navigation/fakeHost';
import {logEvent} from '@/platform/analytics';
import {publish} from '@/session/bus';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {sleep} from '@/utils/timing';
import {FeedCourseV3} from '.';
import type {CourseDay} from './types';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));
jest.mock('@/api/courses/requests');
jest.mock('@/components/elements/VectorAnimation', () => ({VectorAnimation: () => null}));
// Reduces the animated watchers to a countable text, so that the tests can tell whether the card
// passed them on.
jest.mock('@/components/course/UserInLectureAnimated', () => ({
  UserInLectureAnimated: ({data}: {data: unknown[]}) => `${data.length} in the lecture`,
}));

type Course = CoursePracticeDaily['course'];
const answer = (data: unknown) => ({data: {status: 1, data, msg: ''}}) as never;

/**
 * Texts and ids carry the day: day 4 gives "Lecture 4" with the id 904. The given course is spread
 * last, so even an explicit undefined status replaces the default 1.
 */
const dayOf = (day: number, course?: Course): CoursePracticeDaily => ({
  title: `Record of day ${day}`,
  course: {id: 31, status: 1, totalStudent: 12345, ...course},
  practices: [{id: 900 + day, name: `Lecture ${day}`, type: 5, content: {postId: 77}}],
});
/**
 * Returns a new array on each call, which one test below relies on to stand for freshly loaded
 * days.
 */
const days = (today: number): CourseDay[] =>
  [3, 4, 5].map(day => ({
    id: `12${day}`,
    title: `Day ${day}`,
    queryParam: {week: 12, day},
    active: day === today,
  }));

const courseData = {
  course: {id: 31, name: 'Course', feed_ad_title: 'Learn!', feed_ad_cta: 'Learn now'},
};

// Clearing forgets the recorded calls but not the implementations, so those are set anew for each
// test.
beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(Storage, {
    isLogin: true,
    user: {id: 1, babies: [], userPregnancy: {week: 12, day: 3}},
    deviceInfo: {version: '5.0'},
    configInterviewVersion: '',
    configCourseProducts: null,
    configFeedCourseButton: {
      pregnant: {link: 'https://a.vn/trial'},
      children: {link: null},
      cta: 'Try it',
      enable: true,
    },
  });
  // The constant is declared further down, which works because this callback runs only after the
  // whole module has been evaluated.
  serve();
  jest.mocked(getPostDetail).mockResolvedValue(answer({id: 77}));
  jest.mocked(getCommentLecture).mockResolvedValue(answer({posts: []}));
  jest.mocked(getCourseWatching).mockResolvedValue(answer([{id: 1}, {id: 2}]));
});

const serve = (course?: Course) =>
  jest
    .mocked(getPregnantAssistantDetail)
    .mockImplementation(async ({day = 0}) => answer(dayOf(day, course)));

type Props = React.ComponentProps<typeof FeedCourseV3>;

/**
 * The props of the first rendering are kept and the changed ones laid over them, so change needs
 * to name only what differs.
 */
function showCard(props: Props = {}) {
  const card = (changed: Props = {}) => (
    <FeedCourseV3 data={days(3)} courseData={courseData} {...props} {...changed} />
  );
  const {rerender, ...view} = renderScreen(card());
  return {...view, change: (changed: Props) => rerender(card(changed))};
}

const events = () => jest.mocked(logEvent).mock.calls.map(([name]) => name);
const selected = () => screen.getByRole('tab', {selected: true}).textContent;
const isShown = (text: string) => screen.queryByText(text) !== null;

// Each row takes away one thing the card needs: a matching course id, a course, or days. The
// request must not go out either, as an invisible card has no use for it.
it.each([
  ['another course', {courseData: {course: {id: 52}}}],
  ['no course', {courseData: undefined}],
  ['no days', {data: []}],
])('shows and reads nothing with %s', (_case, props) => {
  expect(showCard(props).container.textContent).toBe('');
  expect(getPregnantAssistantDetail).not.toHaveBeenCalled();
});

// Status and variant work together: status 1 shows the lecture under the default variant but not
// under B, while status 3 shows it under B as well. An undefined status is still offered the
// course, yet without the label of the limited version.
it.each([
  {status: 0, variant: 'A', lecture: true, offered: true, limited: true},
  {status: 1, variant: 'default', lecture: true, offered: true, limited: true},
  {status: undefined, variant: 'A', lecture: true, offered: true, limited: false},
  {status: 2, variant: 'A', lecture: true, offered: false, limited: false},
  {status: 3, variant: 'B', lecture: true, offered: false, limited: false},
  {status: 1, variant: 'B', lecture: false, offered: false, limited: false},
])('offers the course to those who do not own it: %j', async ({status, variant, ...expected}) => {
  serve({status});
  showCard({configFeedCourse: variant});
  await screen.findByText('Record of day 3');
  // Offered demands both the registration button and the ad's action, so losing either one fails
  // the row.
  expect({
    lecture: isShown('Lecture 3'),
    offered: isShown('Try it') && isShown('Learn now'),
    limited: isShown('Bản giới hạn'),
  }).toEqual(expected);
});

it('opens the lecture of the chosen day and reports it', async () => {
  showCard();
  await screen.findByText('Record of day 3');
  fireEvent.click(screen.getByText('Day 4'));
  // Day 4 is chosen but its answer isn't there yet, so the old lecture is still on screen;
  // pressing it must open nothing.
  fireEvent.click(screen.getByText('Lecture 3'));
  expect(pushed()).toEqual([]);
  await screen.findByText('Lecture 4');
  fireEvent.click(screen.getByText('Lecture 4'));
  expect(pushed()).toMatchObject([
    {name: 'daily_practice_detail', hasTopBar: false, props: {practiceId: 904, currentWeek: 12}},
  ]);
  // One press gives two events because status 1 counts as a trial; the ignored press on the old
  // lecture adds none.
  expect(events()).toEqual(['feed_practice_click_trial_user', 'feed_practice_click']);
  // The text of preg_date follows the chosen day, 12 weeks and 4 days, not the 3 days in the
  // session.
  expect(logEvent).toHaveBeenLastCalledWith('feed_practice_click', {
    User_ID: '1',
    Course_id: '31',
    post_id: '77',
    preg_date: '12 tuần 4 ngày',
    Course_status: 'trial',
  });
});

it('asks for nothing about a practice without an id, and opens none', async () => {
  // The practice has a name only. Status 3 makes the course an owned one, so a single event per
  // sighting is expected.
  jest
    .mocked(getPregnantAssistantDetail)
    .mockResolvedValue(answer({...dayOf(3, {status: 3}), practices: [{name: 'Lecture 3'}]}));
  const {unmount} = showCard();
  await screen.findByText('Lecture 3');
  expect(getPostDetail).not.toHaveBeenCalled();
  expect(getCommentLecture).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Lecture 3'));
  expect(pushed()).toEqual([]);

  publish('FEED_COURSE_IMPRESSION');
  unmount();
  // Published after unmounting, to show that the subscription ended with the card: the log keeps
  // just the first impression.
  publish('FEED_COURSE_IMPRESSION');
  const paid = expect.objectContaining({post_id: 'undefined', Course_status: 'paid'});
  expect(jest.mocked(logEvent).mock.calls).toEqual([['feed_practice_impression', paid]]);
});

it('keeps to the day that was chosen last, whichever answer comes last', async () => {
  showCard();
  await screen.findByText('Record of day 3');
  let answerLate = (_: never) => {};
  // Holds back exactly one answer, the one for Day 4. The request for Day 5 falls to the usual
  // implementation and overtakes it.
  jest.mocked(getPregnantAssistantDetail).mockImplementationOnce(
    () =>
      new Promise(resolve => {
        answerLate = resolve;
      }),
  );
  fireEvent.click(screen.getByText('Day 4'));
  fireEvent.click(screen.getByText('Day 5'));
  await screen.findByText('Record of day 5');
  // Resolving inside act lets React process the late answer before the check; without it the test
  // could pass too early.
  await act(async () => answerLate(answer(dayOf(4))));
  expect(isShown('Record of day 5')).toBe(true);
});

it('keeps the day that it shows when another fails, and goes back to today with new days', async () => {
  const {change} = showCard();
  await screen.findByText('2 in the lecture');
  // Only the watchers fail, and only once, yet that is enough to give up the change to Day 4.
  jest.mocked(getCourseWatching).mockRejectedValueOnce(new Error('Down'));
  fireEvent.click(screen.getByText('Day 4'));
  await waitFor(() => expect(getCourseWatching).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(selected()).toBe('Day 3'));
  expect(isShown('Record of day 3')).toBe(true);
  // The day comes back without its watchers: the record of Day 3 remains, their count doesn't.
  expect(isShown('2 in the lecture')).toBe(false);
  // Its tab asks again, once a tap no longer counts as part of the first.
  await act(() => sleep(PRESS_WINDOW));
  fireEvent.click(screen.getByText('Day 4'));
  await screen.findByText('Record of day 4');
  expect(selected()).toBe('Day 4');

  // The same days in a new array: its identity, not its content, sends the card back to today.
  change({data: days(3)});
  await screen.findByText('Record of day 3');
  expect(selected()).toBe('Day 3');
  // Four reads: Day 3 at first, Day 4 whose watchers failed, Day 4 again, and Day 3 for the new
  // days.
  expect(getPregnantAssistantDetail).toHaveBeenCalledTimes(4);
});

// The shop row needs two things, a configured version equal to the device's and a product listed
// for course 31. With the version but no product, nothing opens, though the press is still logged.
it.each([
  ['the page of the trial', {}, {name: 'webview_register_trial_course', title: 'Try it'}],
  [
    'the page of the trial when no version is known',
    {deviceInfo: {version: ''}},
    {name: 'webview_register_trial_course'},
  ],
  [
    'the shop in a version under review',
    {configInterviewVersion: '5.0', configCourseProducts: [{courseId: 31, productId: 8}]},
    {name: 'ec_product_details', props: expect.objectContaining({productId: 8})},
  ],
  ['nothing when the shop has no such course', {configInterviewVersion: '5.0'}, undefined],
])('registers: %s', async (_case, session, expected) => {
  // Laid over the defaults of beforeEach before the card renders; keys that a row doesn't name
  // keep their values.
  Object.assign(Storage, session);
  showCard();
  fireEvent.click(await screen.findByText('Try it'));
  expect(events()[0]).toBe('Feedcourse_trial_register_button_click');
  expect(pushed()).toEqual(expected ? [expect.objectContaining(expected)] : []);
});
