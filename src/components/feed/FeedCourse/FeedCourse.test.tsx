/*
 * Covers the daily course in the feed at three levels: a single lecture, the checklist of
 * practices, and the whole card with its lesson tabs. Lectures and checklist are rendered directly
 * with props, while the card gets its data from a mocked request through the query cache. Taps are
 * judged by the screens pushed, the toasts shown and the events logged. Completions and
 * impressions arrive over buses that outlive a component, so the tests also check what happens
 * after it is unmounted.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import type {FeedCourseData} from '@/api/feed/records';
import {fetchFeedCourse} from '@/api/feed/requests';
import type {RecommendedPractice} from '@/api/practice/records';
import {host, pushed} from '@/navigation/fakeHost';
import {logEvent} from '@/platform/analytics';
import {publish} from '@/session/bus';
import {Services} from '@/session/services';
import {renderScreen} from '@/testing/renderScreen';
import {FeedCourse} from '.';
import {FeedCourseLecture} from './FeedCourseLecture';
import {FeedPracticeCheckList} from './FeedPracticeCheckList';
import {feedCourseKeys} from './useFeedCourse';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));
jest.mock('@/api/feed/requests', () => ({fetchFeedCourse: jest.fn()}));

/**
 * Reduces each event to its name and course status, which some events carry as `Course_status` and
 * others as `status`. Item impressions are left out, since they come from showing an item and not
 * from a tap.
 */
const events = () =>
  jest
    .mocked(logEvent)
    .mock.calls.filter(([name]) => !name.endsWith('_item_impression'))
    .map(([name, params]) => [name, params?.Course_status ?? params?.status]);

// Clears the recorded calls only; implementations given to the mocks stay.
beforeEach(() => jest.clearAllMocks());

describe('a lecture', () => {
  // Columns: course id, practice type, course status, expected screen and its props. The course
  // counts as well as the type: type 5 opens the listing in course 31 but the practice's own page
  // in course 63.
  it.each([
    [46, 3, 2, 'daily_practice_course_listing', {courseId: 46, courseType: 4}],
    [41, 3, 1, 'daily_practice_course_listing_v2', {courseId: 41, courseType: 4, practiceId: 7}],
    [31, 5, 3, 'daily_practice_course_listing_v2', {courseId: 31, courseType: 2, practiceId: 7}],
    [
      31,
      4,
      0,
      'practice_sudoku',
      {courseId: 31, courseStatus: 0, practiceId: 7, isCompleted: false},
    ],
    [63, 5, 2, 'daily_practice_detail', {practiceId: 7}],
  ])(
    'of course %i and type %i opens for status %i',
    (courseId, type, courseStatus, name, props) => {
      // The prefix is doubled on purpose: the button must be named with just one of them.
      const practice = {id: 7, type, name: 'Bài giảng: Bài giảng: Hát ru', isCompleted: 0};
      renderScreen(<FeedCourseLecture {...{practice, courseId, courseStatus}} />);
      fireEvent.click(screen.getByRole('button', {name: 'Bài giảng: Hát ru'}));
      expect(pushed()).toMatchObject([{name, props}]);
      // Statuses 0 and 1 are reported as trial, 2 and 3 as paid; a trial also logs an event of its
      // own before the common one.
      const isTrial = courseStatus < 2;
      expect(events()).toEqual([
        ['practice_item_click', String(courseStatus)],
        ...(isTrial ? [['feed_practice_click_trial_user', 'trial']] : []),
        ['feed_practice_click', isTrial ? 'trial' : 'paid'],
      ]);
    },
  );
});

describe('the checklist', () => {
  async function showCheckList(practices: RecommendedPractice[] | undefined, courseStatus = 0) {
    // Stands in for the Redux store: a dispatched action is answered at once through its own
    // success callback, so no reducer or saga is involved.
    const store = {
      getState: () => ({}),
      subscribe: () => () => {},
      dispatch: ({payload}: {payload: {callbackSuccess: (data: object) => void}}) =>
        payload.callbackSuccess({practices}),
    };
    const view = renderScreen(
      <FeedPracticeCheckList {...{practiceId: 7, courseStatus, courseType: 2, courseId: 31}} />,
      {store: store as never},
    );
    await act(async () => {});
    return view;
  }
  // The props of the first overlay shown, or undefined when there was none.
  const toast = () => (host.showOverlay.mock.calls as unknown as [{props: object}][])[0]?.[0].props;
  const locked = {message: 'Đăng ký khoá học ngay để mở khoá bài học này!'};

  // A game opens from status 2 on, or earlier if it is marked as trial; otherwise a toast asks to
  // register. Music opens at status 0 even without that mark, and an exercise without an id ends
  // in a toast.
  it.each([
    ['a game', {type: 4, trial: 0}, 0, locked],
    ['a game', {type: 4, trial: 0}, 1, locked],
    ['a game', {type: 4, trial: 0}, 2, 'practice_sudoku'],
    ['a game', {type: 4, trial: 0}, 3, 'practice_sudoku'],
    ['a game on trial', {type: 4, trial: 1}, 0, 'practice_sudoku'],
    ['an exercise', {type: 6, exerciseId: 5, exerciseType: 1}, 2, 'multiple_resource_layout'],
    ['an exercise that is missing', {type: 6}, 2, {message: 'Hiện chưa thể làm bài tập này!'}],
    ['music', {type: 1, trial: 0}, 0, 'daily_practice_course_listing_v2'],
  ])('takes a tap on %s %j for status %i', async (_case, practice, courseStatus, expected) => {
    await showCheckList([{practiceId: 8, name: 'Bài 1', ...practice}], courseStatus);
    fireEvent.click(screen.getByRole('button', {name: 'Bài 1'}));
    // The click is logged even when the practice turns out to be locked.
    expect(events()).toEqual([['practice_item_click', String(courseStatus)]]);
    expect(pushed()[0]?.name ?? toast()).toEqual(expected);
  });

  it('counts a completion once, also of a practice that it does not show', async () => {
    // Two of five are done at the start, and the count covers all five although only two are
    // listed.
    const done = [1, 0, 1, 0, 0];
    const {unmount} = await showCheckList(
      done.map((isCompleted, index) => ({practiceId: index, name: `Bài ${index}`, isCompleted})),
    );
    expect(screen.getAllByRole('button', {name: /^Bài/})).toHaveLength(2);
    const other = jest.fn();
    Services.EventEmitter.on('completeDailyPractice', other);
    // Only the first 3 adds to the count, from 2 to 3: the second repeats it, 0 was done from the
    // start and 99 is not in the list.
    for (const id of [3, 3, 0, 99]) {
      act(() => Services.EventEmitter.emit('completeDailyPractice', id));
    }
    screen.getByText('Đã hoàn thành: 3/5 bài');
    unmount();
    Services.EventEmitter.emit('completeDailyPractice', 1);
    // Four calls from the loop and one after the unmount: the checklist must remove its own
    // listener and leave those of others in place.
    expect(other).toHaveBeenCalledTimes(5);
  });

  it('stands empty without practices', async () => {
    await showCheckList(undefined);
    screen.getByText('Đã hoàn thành: 0/0 bài');
    screen.getByText('Xem thêm');
  });
});

describe('the card', () => {
  // A complete card whose active lesson is T3. An override of undefined really removes a field,
  // because the spread copies it.
  const card = (change: Partial<FeedCourseData> = {}): FeedCourseData => ({
    course: {id: 52, type: 3, status: 2},
    title: 'Hôm nay',
    lessons: [{title: 'T2'}, {title: 'T3', active: true}],
    currentProgress: {title: 'Fruit'},
    ...change,
  });
  const answer = (data: FeedCourseData | null) =>
    jest.mocked(fetchFeedCourse).mockResolvedValue(data);

  function showCard() {
    const view = renderScreen(<FeedCourse />);
    return {client: view.queryClient, ...view};
  }
  const selected = () => screen.getByRole('tab', {selected: true}).textContent;

  it.each([
    ['no answer', null],
    ['no course', card({course: undefined})],
    ['an empty progress', card({currentProgress: {}, practice: [{id: 7}]})],
  ])('shows nothing with %s', async (_case, data) => {
    answer(data);
    const {client, container} = showCard();
    // The card is empty before the answer too, so the check means something only once the data is
    // in the cache.
    await waitFor(() => expect(client.getQueryData(feedCourseKeys.today)).toEqual(data));
    expect(container.textContent).toBe('');
  });

  it("goes back to today's lesson when new data comes", async () => {
    answer(card());
    const {client} = showCard();
    await screen.findByText('Fruit');
    expect(selected()).toBe('T3');

    // Set before the tap, because choosing T2 makes the card fetch again.
    answer(card({currentProgress: {title: 'Colours'}}));
    fireEvent.click(screen.getByText('T2'));
    await screen.findByText('Colours');
    expect(selected()).toBe('T2');

    // The photo makes this card differ from the cached one. React Query by default keeps the old
    // object for equal data, and the card would then see no change.
    act(() => client.setQueryData(feedCourseKeys.today, card({photo: 'https://a.vn/b.png'})));
    await screen.findByText('Fruit');
    expect(selected()).toBe('T3');
  });

  it('reports what is seen until it goes away', async () => {
    answer(card());
    const {unmount} = showCard();
    // Published before the data is there, so it must not be reported; of the three impressions
    // only the one between loading and unmounting counts.
    publish('FEED_COURSE_IMPRESSION');
    await screen.findByText('Fruit');
    publish('FEED_COURSE_IMPRESSION');
    publish('FEED_COURSE_VIEW_INSTANT');
    unmount();
    publish('FEED_COURSE_IMPRESSION');
    expect(events()).toEqual([
      ['feed_practice_impression', 'paid'],
      ['feed_practice_view', 'paid'],
    ]);
  });
});
