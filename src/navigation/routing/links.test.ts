/*
 * Checks where links lead: each test hands an address to one of three routers and then looks at
 * what reached the navigation host, the system opener or the alert. The routers run for real,
 * while the host, the alert, the opener, the product lookup and the site's addresses are replaced.
 * They share the Storage object and the mocks, which are set anew before each test, so a test
 * changes them first and calls the router afterwards. handleDeeplinkNavigation and
 * deepLinkDirectToScreen can be awaited; handleLinkDirect can't, so tests that go through its
 * asynchronous part wait with `settle`.
 */
import {getOneProductIdFromVemaloProductId} from '@/api/shop/productRequests';
import {showAlert} from '@/platform/alert';
import {canOpen, open} from '@/platform/opener';
import {Storage} from '@/session/Storage';
import {host, pushed, raise, selectedTabs} from '../fakeHost';
import {deepLinkDirectToScreen, handleDeeplinkNavigation} from '.';
import {handleLinkDirect} from './handleLinkDirect';

// Jest lifts these calls above the imports, so a factory can't use an imported name and has to
// require the module itself. It gets the same fakeHost instance as the import above, which is why
// `pushed` sees what the routers push.
jest.mock('@/platform/navigation', () => require('../fakeHost'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
jest.mock('@/platform/opener', () => ({canOpen: jest.fn(), open: jest.fn()}));
jest.mock('@/api/shop/productRequests', () => ({getOneProductIdFromVemaloProductId: jest.fn()}));
// Keeps the real settings and replaces just the addresses, so that links on own.vn count as the
// site's own.
jest.mock('@/platform/settings', () => {
  const {settings} = jest.requireActual('@/platform/settings');
  const apiHostRoot = 'https://api.own.vn/';
  const own = {webDomain: 'own.vn', mainWebSite: 'https://www.own.vn', apiHostRoot};
  return {settings: {...settings, ...own}, ownSites: [apiHostRoot]};
});

const lookUp = jest.mocked(getOneProductIdFromVemaloProductId);
const web = 'https://www.own.vn';
/**
 * A timer fires after the promise callbacks already queued, so work that handleLinkDirect started
 * without awaiting has finished by then, given that the mocks answer at once.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));

beforeEach(() => {
  // Clears the recorded calls but not the mocked answers. Those are set again below, or a lookup
  // that one test made fail would still fail in the next.
  jest.clearAllMocks();
  // A stack that is neither the feed nor the shop, so a link to either has to select a tab.
  Storage.currentScreenStackId = 'StackNotify';
  Object.assign(Storage, {isLogin: true, user: {id: 42}});
  jest.mocked(canOpen).mockResolvedValue(true);
  jest.mocked(open).mockResolvedValue();
  lookUp.mockResolvedValue(900);
});

describe('handleDeeplinkNavigation', () => {
  // Builds the full record expected from `pushed`, so toEqual also catches a wrong stack, title or
  // top bar.
  const titled = (name: string, title: string, props = {}) => ({
    stackId: 'StackNotify',
    name,
    title,
    hasTopBar: true,
    props,
  });
  const bare = (name: string, props: object) => ({...titled(name, '', props), hasTopBar: false});

  // Ids taken from a path stay texts, as '7' from /tai-khoan/lan/7.html, while a product gets the
  // number 900 that the lookup answers and not the 1234 of its address.
  it.each([
    ['/ec/product/show/ao-so-sinh-1234.html', titled('ec_product_details', '', {productId: 900})],
    ['/course/me', titled('course_v2', 'Khóa học của tôi')],
    ['/user/personal?tab=course', titled('course_v2', 'Khóa học của tôi')],
    ['/user/personal', titled('user_account_home', 'Trang cá nhân', {user: {id: 42}})],
    ['/o/profile', titled('user_account_home', 'Trang cá nhân', {user: {id: 42}})],
    ['/o/profile/123', titled('user_profile', 'Trang cá nhân', {user: {id: '123'}})],
    ['/tai-khoan/lan/7.html', titled('user_profile', 'Trang cá nhân', {user: {id: '7'}})],
    ['/practices/5', bare('daily_practice_detail', {practiceId: '5'})],
    ['/post/8/binh-luan', bare('post_details', {postId: '8'})],
    ['/topics/9', bare('topic_profile', {topicId: '9'})],
    // Only a link that opens the application leads to the courses from here.
    ['/courses/me', titled('webview_screen', '', {uri: `${web}/courses/me`})],
    ['/gioi-thieu?x=1', titled('webview_screen', '', {uri: `${web}/gioi-thieu?x=1`})],
  ])('opens %s', async (path, screen) => {
    await handleDeeplinkNavigation(web + path);
    expect(pushed()).toEqual([screen]);
    expect(host.dismissModals).toHaveBeenCalled();
  });

  // The first two match a route but hold no number; the third has a lone percent sign, which can't
  // be decoded. The modals must stay too, since they are dismissed only once there is something to
  // open.
  it.each(['/post/abc', '/tai-khoan/lan', '/gioi-thieu?giam=50%'])(
    'opens nothing for %s',
    async path => {
      await handleDeeplinkNavigation(web + path);
      expect(host.push).not.toHaveBeenCalled();
      expect(host.dismissModals).not.toHaveBeenCalled();
      expect(open).not.toHaveBeenCalled();
    },
  );

  it.each([
    ['/home', 'StackNotify', 0],
    ['/feed', 'StackNotify', 0],
    ['/shop', 'StackFeed', 1],
    ['/ec/product/home', 'StackFeed', 1],
  ])('%s selects the tab from %s', async (path, currentStack, tab) => {
    Storage.currentScreenStackId = currentStack;
    await handleDeeplinkNavigation(web + path);
    expect(selectedTabs()).toEqual([tab]);
  });

  // Selecting the tab would be a second press, so the router pops the stack to its root.
  it('goes back to the first screen of a tab that is in front', async () => {
    Storage.currentScreenStackId = 'StackFeed';
    await handleDeeplinkNavigation(`${web}/home`);
    expect(host.popToRoot).toHaveBeenCalledWith('StackFeed');
    expect(selectedTabs()).toEqual([]);
  });

  // The 1234 belongs to the page name; the 12 of the campaign in the query must not be taken for
  // it.
  it('reads the product from the page, not from a campaign name', async () => {
    await handleDeeplinkNavigation(`${web}/ec/product/show/ao-1234.html?utm_campaign=sale-12-12`);
    expect(lookUp).toHaveBeenCalledWith(1234);
  });

  // Number() turns these answers into 0, 0 and NaN, which are falsy alike. The second half has the
  // lookup reject, which must end the same way and not throw.
  it.each([0, null, 'abc'])('opens nothing when the product is unknown (%p)', async answer => {
    lookUp.mockResolvedValue(answer as number);
    await handleDeeplinkNavigation(`${web}/ec/product/show/ao-1234.html`);
    lookUp.mockRejectedValue(new Error('offline'));
    await handleDeeplinkNavigation(`${web}/ec/product/show/ao-1234.html`);
    expect(host.push).not.toHaveBeenCalled();
    expect(host.dismissModals).not.toHaveBeenCalled();
  });

  it('opens nothing once she has gone elsewhere', async () => {
    lookUp.mockImplementation(async () => {
      // Puts the event off until the router is already waiting. Raised at once, it would come
      // while the argument of unlessMoved is still being evaluated, before there is anything to
      // notice the move.
      await null;
      raise('appeared', {componentName: 'notif_home'});
      return 900;
    });
    await handleDeeplinkNavigation(`${web}/ec/product/show/ao-1234.html`);
    await deepLinkDirectToScreen({url: `${web}/ec/product/show/ao-1234.html`});
    expect(host.push).not.toHaveBeenCalled();
  });

  // The host has to match as a whole: own.vn as the start of a longer host or the end of another
  // name does not count, nor does the right host under another scheme.
  it.each([
    'https://foreign.vn/post/8',
    'https://own.vn.foreign.vn/post/8',
    'https://notown.vn/post/8',
    'zalo://chat',
    'javascript://own.vn/%0aalert(1)',
  ])('leaves %s to the system', async link => {
    await handleDeeplinkNavigation(link);
    expect(open).toHaveBeenCalledWith(link);

    jest.mocked(canOpen).mockResolvedValue(false);
    await handleDeeplinkNavigation(link);
    // Still the one call from the first round: with canOpen answering false, the alert takes the
    // place of opening.
    expect(open).toHaveBeenCalledTimes(1);
    expect(showAlert).toHaveBeenCalledWith({title: 'Không thể mở đường dẫn', message: link});
    expect(host.push).not.toHaveBeenCalled();
  });
});

describe('handleLinkDirect', () => {
  const profile = {name: 'user_profile', title: 'Trang cá nhân', props: {user: {id: '55'}}};

  // No waiting is needed, as these routes push within the call. For /answer/show/55/77 the post is
  // the second segment from the end, so '55' and not '77'.
  it.each([
    ['/ec/cart/buy/5', {name: 'ec_cart_preview', title: 'Giỏ hàng'}],
    ['/ec/cart/show', {name: 'ec_cart_preview', props: {uri: `${web}/ec/cart/show`}}],
    ['/ano/qa/create', {name: 'web_view', title: 'Hỏi đáp', hasTopBar: true}],
    ['/question/create', {name: 'web_view', title: 'Hỏi đáp'}],
    ['/question/show/123.html', {name: 'post_details', title: 'Bài viết', props: {postId: 123}}],
    ['/question/show/123.html?from=a/b', {name: 'post_details', props: {postId: 123}}],
    ['/asst/topic/3', {name: 'web_view', title: 'Chủ đề'}],
    ['/answer/show/55/77', {name: 'post_details', props: {postId: '55'}, hasTopBar: false}],
    ['/club/view/Ten_cau_lac_bo/10196.html', {name: 'topic_profile', props: {topicId: '10196'}}],
    ['/o/profile/55', profile],
  ])('opens %s', (path, screen) => {
    expect(handleLinkDirect({url: web + path})).toBe(false);
    expect(pushed()).toEqual([expect.objectContaining(screen)]);
  });

  it.each([
    ['/ec/cart/show', 'ec_cart_preview'],
    ['/question/show/123.html', 'post_details'],
  ])('opens %s also for a link from before the site was encrypted', async (path, name) => {
    handleLinkDirect({url: `http://www.own.vn${path}`});
    await settle();
    expect(pushed()).toEqual([expect.objectContaining({name})]);
  });

  // Nothing goes to the system either. A page number without .html is not accepted, and a club
  // link that ends in a slash has an empty last segment, hence no topic.
  it.each([
    `${web}/question/show/123`,
    `${web}/club/view/`,
    `${web}/giam-50%`,
    'javascript://own.vn/ec/cart/show',
    'not an address',
  ])('opens nothing for %s', async url => {
    expect(handleLinkDirect({url})).toBe(false);
    await settle();
    expect(host.push).not.toHaveBeenCalled();
    expect(open).not.toHaveBeenCalled();
  });

  // None of these matches a route of handleLinkDirect, so they pass to handleDeeplinkNavigation,
  // and the push comes after the call has returned.
  it.each([
    ['/gioi-thieu', 'webview_screen'],
    ['/ec/product/show/ao-so-sinh-1234.html', 'ec_product_details'],
    ['/post/8', 'post_details'],
    ['/o/profile', 'user_account_home'],
  ])('opens %s as a link in a post would', async (path, name) => {
    handleLinkDirect({url: web + path});
    await settle();
    expect(pushed()).toEqual([expect.objectContaining({name})]);
  });

  // Paths that would match on the own site must not match on a foreign one, even with own.vn in
  // the query. The PDF is on the own site and still goes outside.
  it.each([
    'https://foreign.vn/ano/qa/create',
    'https://foreign.vn/ec/cart/show?host=own.vn',
    'https://foreign.vn/profile/55',
    'tel:19000000',
    `${web}/huong-dan.pdf`,
  ])('leaves %s to the system', async url => {
    handleLinkDirect({url});
    await settle();
    expect(open).toHaveBeenCalledWith(url);
    expect(host.push).not.toHaveBeenCalled();
  });

  // The route looks at the start of the path, so the query makes no difference. The stack id shows
  // that the login became the root.
  it('shows the login for a link to it', () => {
    handleLinkDirect({url: `${web}/user/login?next=1`});
    expect(Storage.currentScreenStackId).toBe('StackLogin');
  });
});

describe('deepLinkDirectToScreen', () => {
  // The number in a product's name goes through the lookup and gives 900; without one, the `id` of
  // the query is used as it stands, as the text '12'.
  it.each([
    ['/post/123', 'post_details', {postId: '123', shouldLoadPost: true}],
    ['/post/123?isVideo=1', 'video_post', {initialItem: {id: '123'}, shouldLoadPost: true}],
    ['/courses/me', 'course_v2', {}],
    ['/courses/31', 'onboarding_checking_course', {courseId: '31'}],
    ['/courses/32', 'daily_practice_course_listing', {courseId: '32'}],
    ['/practices/4', 'daily_practice_detail', {practiceId: '4'}],
    ['/v2_exercise/6', 'checking_exercise_v2', {exerciseId: '6'}],
    ['/tai-khoan/7', 'user_profile', {user: {id: '7'}}],
    ['/ec/product/show/ao-1234.html?utm=a-5', 'ec_product_details', {productId: 900}],
    ['/ec/product/show/ao?id=12', 'ec_product_details', {productId: '12'}],
  ])('puts the screen of %s on the current stack', async (path, name, props) => {
    await deepLinkDirectToScreen({url: web + path});
    expect(pushed()).toEqual([expect.objectContaining({stackId: 'StackNotify', name, props})]);
    expect(host.dismissModals).toHaveBeenCalled();
    // A tab selected again scrolls its list to the top: the user would lose her place.
    expect(selectedTabs()).toEqual([]);
  });

  it.each(['/topics/abc', '/gioi-thieu', '/post/1?giam=50%'])(
    'only comes to the front for %s',
    async path => {
      await deepLinkDirectToScreen({url: web + path});
      expect(selectedTabs()).toEqual([]);
      expect(host.push).not.toHaveBeenCalled();
    },
  );

  // The id in the query is no fallback for a failed lookup: 12 must not be opened in place of
  // 1234.
  it('opens no product that the service does not know', async () => {
    lookUp.mockRejectedValue(new Error('offline'));
    await deepLinkDirectToScreen({url: `${web}/ec/product/show/ao-1234.html?id=12`});
    expect(host.push).not.toHaveBeenCalled();
  });
});
