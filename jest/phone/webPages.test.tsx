import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {openBrowserAsync} from 'expo-web-browser';
import {Linking} from 'react-native';
import {Commands} from 'react-native-webview/src/RNCWebViewNativeComponent';
import {LandingPage} from '@/components/DailyPracticePost/Content/LandingPage';
import {WebPage} from '@/components/WebPage';
import {ADS_TYPE} from '@/config/constants/ads';
import {isOwnPage} from '@/navigation/addresses';
import {getStackComponentByNotificationOpened, NotificationServices} from '@/navigation/push';
import {showWebview} from '@/navigation/pushes';
import {directAds} from '@/navigation/routing/directAds';
import {openAnyPage} from '@/navigation/routing/open';
import {host} from '@/platform/navigation';
import {ChallengePage} from '@/platform/recaptcha/ChallengePage';
import {settings} from '@/platform/settings';
import {WebView} from '@/platform/webView';
import {BaseWebView} from '@/screens/WebView/BaseWebView';
import {givesWay, givesWayOnIPhone} from './standIns/webView';

jest.mock('expo-web-browser', () => ({openBrowserAsync: jest.fn(async () => ({}))}));

beforeEach(() => jest.clearAllMocks());

const tapPush = (query: string) => (webviewUrl: string) =>
  NotificationServices.directNotify({url: `?action=${query}`, webviewUrl});

it('loads the very address that was judged, though a system may read another host in the text', () => {
  render(<WebView uri={'https://own.vn\\@evil.example/x'} title="Trang" />);
  expect(screen.getByLabelText('Trang').props.newSource).toMatchObject({
    uri: 'https://own.vn/@evil.example/x',
  });
});

it('takes no host for its own that another system reads otherwise', () => {
  expect(new URL('https://evil.vn／.own.vn').hostname).toBe('evil.vn／.own.vn');
  expect(isOwnPage(`https://evil.vn／.${settings.webDomain}/x`)).toBe(false);
  expect(isOwnPage(`https://shop.${settings.webDomain}/x`)).toBe(true);
});

it.each([
  ['a user attached', (link: string) => openAnyPage(link, link)],
  ['an advertisement names', (url: string) => directAds({type: ADS_TYPE.website, url})],
  ['a banner names', (url: string) => showWebview(url)],
  ['a push names', tapPush('push_notification&endPointType=15')],
  ['a push about a consultation names', tapPush('remind_user_schedule')],
])('keeps a foreign page that %s out of the web view, which would let it listen', (_, open) => {
  const push = jest.spyOn(host, 'push').mockResolvedValue('');
  open('https://foreign.vn/x');
  expect(openBrowserAsync).toHaveBeenCalledWith('https://foreign.vn/x');
  expect(push).not.toHaveBeenCalled();

  open(`${settings.mainWebSite}/x`);
  expect(openBrowserAsync).toHaveBeenCalledTimes(1);
  expect(push).toHaveBeenCalledTimes(1);
});

it('shows no foreign page that a push names as the page of a practice', () => {
  const shownFor = (named: string) =>
    getStackComponentByNotificationOpened({
      url: '?action=push_notification&endPointType=12&practiceId=6&practiceType=25',
      url_webview: named,
    })?.props?.announced;
  const own = `${settings.mainWebSite}/x`;
  expect(shownFor('https://foreign.vn/x')).toMatchObject({type: 25, url: undefined});
  expect(shownFor(own)).toMatchObject({type: 25, url: own});
});

/** The web views on the screen, the one with the page first. */
const webViews = () => screen.UNSAFE_root.findAll(({type}) => String(type) === 'RNCWebView');

it('lets no foreign page take the place of an own one, also not while that is on its way', () => {
  const uri = `${settings.mainWebSite}/x`;
  render(<BaseWebView uri={uri} componentId="page" />);
  const [page] = webViews();
  expect(givesWay(page, `${settings.mainWebSite}/y`)).toBe(true);
  expect(openBrowserAsync).not.toHaveBeenCalled();
  expect(givesWay(page, 'https://foreign.vn/x')).toBe(false);
  expect(openBrowserAsync).toHaveBeenCalledWith('https://foreign.vn/x');
});

describe('when the web site is encrypted', () => {
  const at = (path: string) => `https://${settings.webDomain}${path}`;
  const unsafe = (path: string) => `http://${settings.webDomain}${path}`;
  const source = () => webViews()[0]?.props.newSource.uri;
  let site: {restore(): void};
  beforeEach(() => {
    site = jest.replaceProperty(settings, 'mainWebSite', at('') as never);
  });
  afterEach(() => site.restore());

  it('an own page that is named without encryption comes with it', () => {
    const push = jest.spyOn(host, 'push').mockResolvedValue('');
    openAnyPage(unsafe('/x'));
    expect(push.mock.lastCall?.[1]).toMatchObject({props: {uri: at('/x')}});
    render(<WebPage uri={unsafe('/x')} />);
    expect(source()).toBe(at('/x'));
  });

  it.each([
    ['Android', givesWay],
    ['an iPhone', givesWayOnIPhone],
  ])('on %s so does one to which a page links or redirects, each time', (_, givesWay) => {
    render(<WebPage uri={at('/x')} />);
    expect(givesWay(webViews()[0], unsafe('/y'))).toBe(false);
    expect(source()).toBe(at('/y'));

    const [page] = webViews();
    act(() => page?.props.onLoadingStart({nativeEvent: {url: at('/z')}}));
    jest.advanceTimersByTime(5000);
    page?.props.onTouchEnd({});
    expect(givesWay(page, unsafe('/y'))).toBe(false);
    // The old view has been told that address before.
    expect(webViews()[0]).not.toBe(page);
    expect(source()).toBe(at('/y'));

    const [other] = webViews();
    act(() => other?.props.onLoadingStart({nativeEvent: {url: at('/z')}}));
    expect(givesWay(other, unsafe('/z'))).toBe(false);
    // Android leaves a view alone that shows the address already, be it from before a sent form.
    expect(webViews()[0]).not.toBe(other);
    expect(source()).toBe(at('/z'));
    expect(openBrowserAsync).not.toHaveBeenCalled();
  });

  it.each([
    ['to itself', ['/x'], '/x'],
    ['to a sign-in and back', ['/login', '/x'], '/login'],
  ])('a page may lead %s without encryption once, and ends the second time', (_, ways, again) => {
    const onLoadEnd = jest.fn();
    render(<WebPage uri={at('/x')} onLoadEnd={onLoadEnd} />);
    for (const way of ways) {
      expect(givesWayOnIPhone(webViews()[0], unsafe(way))).toBe(false);
      expect(source()).toBe(at(way));
    }
    expect(onLoadEnd).not.toHaveBeenCalled();
    expect(givesWayOnIPhone(webViews()[0], unsafe(again))).toBe(false);
    expect(screen.getByText('Chưa mở được trang này')).toBeOnTheScreen();
    expect(onLoadEnd).toHaveBeenCalled();
  });

  it('a page may do so again on the way from the address that signs her in', () => {
    const {rerender} = render(<WebPage uri={at('/x')} />);
    givesWay(webViews()[0], unsafe('/x'));
    rerender(<WebPage uri={at('/sso')} />);
    givesWay(webViews()[0], unsafe('/x'));
    expect(source()).toBe(at('/x'));
  });
});

it('shows the page that she was on again when the system has ended its process', () => {
  const next = `${settings.mainWebSite}/y`;
  render(<WebView uri={`${settings.mainWebSite}/x`} headers={{AppID: '13'}} />);
  const [ended] = webViews();
  act(() => ended?.props.onLoadingStart({nativeEvent: {url: next}}));
  act(() => ended?.props.onRenderProcessGone({nativeEvent: {didCrash: false}}));
  const [renewed] = webViews();
  // The old one draws nothing any more, whatever it is told to load.
  expect(renewed).not.toBe(ended);
  expect(renewed?.props.newSource).toEqual({uri: next, headers: [{name: 'AppID', value: '13'}]});
});

it('takes a page on an iPhone for loaded at its end, and not before it begins', () => {
  const url = `${settings.mainWebSite}/x`;
  const onNavigation = jest.fn();
  render(<WebView uri={url} onNavigation={onNavigation} />);
  const [page] = webViews();
  const state = {url, loading: false};
  act(() => page?.props.onLoadingStart({nativeEvent: {...state, navigationType: 'other'}}));
  act(() => page?.props.onLoadingFinish({nativeEvent: state}));
  expect(onNavigation.mock.calls).toMatchObject([[{loading: true}], [{loading: false}]]);
});

it('takes what a page on an iPhone loads into its frames for no tapped link', () => {
  const uri = `${settings.mainWebSite}/x`;
  const onTap = jest.fn(() => false);
  render(<WebView uri={uri} shouldLoad={onTap} />);
  const [page] = webViews();
  const film = 'https://www.youtube.com/embed/1';
  expect(givesWayOnIPhone(page, film, {isInFrame: true})).toBe(true);
  expect(onTap).not.toHaveBeenCalled();
  expect(givesWayOnIPhone(page, 'tel:19000000', {isInFrame: true})).toBe(false);
  expect(givesWayOnIPhone(page, `${settings.mainWebSite}/y`)).toBe(false);
});

it.each([
  ["a practice's page", <LandingPage key="" url="https://a.vn/x" />],
  ['the challenge', <ChallengePage key="" address="https://a.vn/x" onMessage={() => {}} />],
])("does not show the library's own words when %s fails to load", (_, page) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  render(page);
  const nativeEvent = {description: 'net::ERR_INTERNET_DISCONNECTED'};
  const failure = {nativeEvent, persist() {}, isDefaultPrevented: () => false};
  act(() => webViews()[0]?.props.onLoadingError(failure));
  expect(screen.queryByText(/Error/)).toBeNull();
});

it("lets a practice's page lead to its place when it is tried again", () => {
  render(<LandingPage url="https://a.vn/x" />);
  const event = {nativeEvent: {}, persist() {}, isDefaultPrevented: () => false};
  act(() => webViews()[0]?.props.onLoadingError(event));
  fireEvent.press(screen.getByText('Thử lại'));
  const [again] = webViews();
  expect(givesWay(again, 'https://www.a.vn/x')).toBe(true);
  act(() => again?.props.onLoadingFinish(event));
  expect(givesWay(again, 'https://www.a.vn/y')).toBe(false);
});

it('hands a hotline and a document to the system when she taps them, and dials for no page', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);
  const links = ['tel:19000000', 'mailto:me@vemalo.vn', `${settings.mainWebSite}/huong-dan.pdf`];
  render(<WebPage uri={`${settings.mainWebSite}/x`} />);
  const [page] = webViews();
  expect(givesWay(page, 'tel:8888')).toBe(false);
  expect(openURL).not.toHaveBeenCalled();

  page?.props.onTouchEnd({});
  expect(links.filter(link => givesWay(page, link))).toEqual([]);
  expect(openURL.mock.calls.flat()).toEqual(links);
  jest.advanceTimersByTime(1000);
  expect(givesWay(page, 'tel:8888')).toBe(false);
  expect(openURL).toHaveBeenCalledTimes(links.length);
});

it('leaves a foreign page that Android has loaded because the answer came too late', () => {
  const goBack = jest.spyOn(Commands, 'goBack').mockReturnValue();
  render(<WebPage uri={`${settings.mainWebSite}/x`} />);
  const [page] = webViews();
  const foreign = 'https://foreign.vn/x';
  givesWay(page, foreign);
  const show = (url: string) =>
    act(() => page?.props.onLoadingStart({nativeEvent: {url, canGoBack: true}}));
  show(`${settings.mainWebSite}/y`);
  expect(goBack).not.toHaveBeenCalled();
  show(foreign);
  expect(goBack).toHaveBeenCalledTimes(1);
});
