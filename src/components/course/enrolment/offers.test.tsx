/*
 * Renders the offer boxes and the banner over locked content, and checks their texts, what they
 * log and where a press leads. Navigation, analytics and the opener are mocked, so a destination
 * is read from the calls they received. The configuration is written straight into the shared
 * Storage object, which has to happen before a render. Fake timers let the countdown of an offer
 * run without waiting.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {pushToProductDetail, showWebview} from '@/navigation';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {open} from '@/platform/opener';
import {Storage} from '@/session/Storage';
import {UpgradeCoursePremiumBanner} from '../banners/UpgradeCoursePremiumBanner';
import {CourseStatusFreemiumRegister} from './CourseStatusFreemiumRegister';
import {CourseStatusOwnAd} from './CourseStatusOwnAd';
import {CourseStatusTrialRegister} from './CourseStatusTrialRegister';

jest.mock('@/navigation');
jest.mock('@/navigation/routing/open');
jest.mock('@/platform/analytics');
// This mock has to return a promise, which an automatic mock would not. Clearing the mocks between
// cases keeps the implementation.
jest.mock('@/platform/opener', () => ({open: jest.fn(async () => {})}));

const PAGE = 'https://vemalo.vn/offer';
const place = {courseId: 41, practiceId: 5, source: 'text', enableLogImpression: true};
const press = () => fireEvent.click(screen.getByRole('button'));

// The clock starts at 0, so an end time in seconds is also the distance from now. Only the Android
// switch is on, which makes these cases depend on Constants.isIOS being false.
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({now: 0});
  Storage.courseRegisterAdConfig = {enableOnAndroid: true};
});
afterEach(() => jest.useRealTimers());

describe('the offer to a user of the free edition', () => {
  const endingIn = (minutes: number) => {
    const offer = {backgroundImage: `${PAGE}.png`, urlLandingPage: PAGE, endTime: minutes * 60};
    return render(
      <CourseStatusFreemiumRegister {...place} courseStatus={3} courseAdvertise={offer} />,
    );
  };
  // Both are in minutes: 60 and 1440.
  const [HOUR, DAY] = [60, 24 * 60];

  it.each([
    [6 * DAY + 2 * HOUR, '6 NGÀY'],
    [3 * HOUR + 10, '3 GIỜ'],
    [25, '25 PHÚT'],
    [15, 'RẤT ÍT THỜI GIAN'],
  ])('words %i minutes as %s', (minutes, text) => {
    endingIn(minutes);
    expect(screen.getByText(text)).toBeTruthy();
  });

  // 6 days and 13 hours pass both limits of isFarAway, while the 6 days and 2 hours above fail the
  // one on hours and are shown. At -1 the offer has already ended.
  it.each([6 * DAY + 13 * HOUR, -1])('is neither shown nor counted at %i minutes', minutes => {
    expect(endingIn(minutes).container.textContent).toBe('');
    expect(logEvent).not.toHaveBeenCalled();
  });

  it('counts down to 0, and opens the page of its course', () => {
    endingIn(HOUR + 5);
    // 65 minutes less 60 leaves 5. The next hour would give -55, which partsOf raises to 0.
    act(() => jest.advanceTimersByTime(60 * 60_000));
    expect(screen.getByText('0 ngày 0 giờ 5 phút')).toBeTruthy();
    act(() => jest.advanceTimersByTime(60 * 60_000));
    expect(screen.getByText('0 ngày 0 giờ 0 phút')).toBeTruthy();
    press();
    expect(openTitled).toHaveBeenCalledWith(
      Screens.WebViewRegisterTrialCourse,
      'Đăng ký khoá học giáo dục sớm',
      expect.objectContaining({uri: PAGE, courseId: 41, courseStatus: 3}),
    );
    // The redraws of the countdown add no impression, because the place of the offer stays the
    // same.
    expect(jest.mocked(logEvent).mock.calls.map(([name]) => name)).toEqual([
      'course_ad_impression',
      'course_ad_click',
    ]);
  });
});

// The texts run together in textContent: 94 / 20 gives the rating 4.7, followed directly by the
// count 20, hence 4.720. The saving is 899000 - 599000 = 300000, and equal prices show none. With
// no votes the rating reads 0.0, followed by the count 0.
it.each([
  [
    {price: 599000, priceMarket: 899000, productVoteTotal: 94, productVoteCount: 20},
    /599\.000đ899\.000đ\(Tiết kiệm 300\.000đ\)4\.720 đánh giá/,
  ],
  [{price: 599000, priceMarket: 599000, productVoteCount: 0}, /599\.000đ0\.00 đánh giá/],
])('shows a user in trial the prices and the rating (%#)', (offer, text) => {
  const {container} = render(<CourseStatusTrialRegister {...place} courseAdvertise={offer} />);
  expect(container.textContent).toMatch(text);
});

it('keeps the offers from a platform that may not have them, but not the one for owners', () => {
  Storage.courseRegisterAdConfig = {enableOnAndroid: false, studentAdConfig: {productId: 12}};
  render(
    <>
      <CourseStatusTrialRegister
        {...place}
        courseAdvertise={{title: 'Offer', urlLandingPage: PAGE}}
      />
      <CourseStatusOwnAd {...place} />
    </>,
  );
  expect(screen.queryByText('Offer')).toBeNull();
  // getByRole throws unless there is exactly one button, so this also proves that the owners' box
  // is the only one to press.
  press();
  expect(pushToProductDetail).toHaveBeenCalledWith(12, {referUserId: 3278, referPostId: 380043});
});

describe('the banner over locked content', () => {
  const CHAT = 'https://zalo.me/1';
  // Fills Storage for one course and then draws the banner. The version under review and the
  // version of the device are separate settings, and the cases play them against each other.
  async function showFor(
    courseId: number,
    reviewedVersion: string | null,
    version?: string,
    enableOpenLink = true,
  ) {
    Storage.configUpgradePremiumCourse = {
      pregnant: {upgradeBannerImageUrl: null, link: PAGE},
      children: {upgradeBannerImageUrl: null, link: CHAT},
      enableOpenLink,
    };
    Storage.configCourseProducts = [
      {courseId: 31, productId: 12},
      {courseId: 63, productId: 13},
    ];
    Storage.configInterviewVersion = reviewedVersion;
    Storage.deviceInfo = {version};
    render(<UpgradeCoursePremiumBanner data={{courseId}} />);
    // Lets promises that the banner started settle before a case looks at it.
    await act(async () => {});
  }
  // Gives the first argument of the last call to each way out, in the order web view, opener,
  // shop. A way that wasn't taken gives undefined, so one comparison also shows that nothing else
  // opened.
  async function pressFor(...course: Parameters<typeof showFor>) {
    await showFor(...course);
    press();
    return [showWebview, open, pushToProductDetail].map(way => jest.mocked(way).mock.lastCall?.[0]);
  }

  // Equal versions send course 31 to the shop instead of its page, but two empty ones don't count
  // as equal. Course 63 goes to its product, 13.
  it.each([
    ['a page', 31, '1.0', '2.0', [PAGE, undefined, undefined]],
    ['a page while no version is known', 31, '', '', [PAGE, undefined, undefined]],
    ['the chat', 41, null, '2.0', [undefined, CHAT, undefined]],
    ['the shop while the store reviews', 31, '2.0', '2.0', [undefined, undefined, 12]],
    ['the shop for other courses', 63, null, '2.0', [undefined, undefined, 13]],
  ])('opens %s', async (_name, courseId, reviewed, version, opened) => {
    expect(await pressFor(courseId, reviewed, version)).toEqual(opened);
  });

  // Course 9 has no entry among the products. In the last case product 12 exists and the versions
  // match, yet the switch still wins.
  it.each<[string, Parameters<typeof showFor>]>([
    ['when nothing sells the course', [9, null]],
    ['while it is switched off', [31, null, '2.0', false]],
    ['while it is switched off and the store reviews', [31, '2.0', '2.0', false]],
  ])('is no button %s', async (_case, course) => {
    await showFor(...course);
    expect(screen.queryByRole('button')).toBeNull();
  });
});
