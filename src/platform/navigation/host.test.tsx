/*
 * Drives the navigation host through its public operations and checks what is drawn, what
 * listeners hear and when the promises settle. One set of listeners serves all tests and writes
 * into a shared log. Before each test a new view is rendered and the root is set to two tabs, home
 * and shop, after which the logs are emptied. The host keeps its tree and listeners at module
 * level, so the listeners are attached once, while the tree is renewed by setting the root.
 */
import {act, render, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {lazy, useEffect} from 'react';
import {Text, TextInput} from 'react-native';
import {crashReporter} from '@/platform/crashReporter';
import {orientation} from '@/platform/orientation';
import {host, type Layout, NavigationHostView, type ScreenLayout} from '.';

type PageProps = {componentId: string; title?: string};

/**
 * In order of arrival: "+id" for a screen that appeared, "-id" for one that disappeared, besides
 * the lines for tabs, modals and the pages themselves.
 */
const heard: string[] = [];
const renders: string[] = [];

/** Says when it hears of its own appearance, as a screen's hooks do. */
function Page({componentId, title = componentId}: PageProps) {
  // Written during rendering itself, so every redraw of a page leaves an entry.
  renders.push(title);
  useEffect(
    () =>
      host.onScreenAppeared(event => {
        if (event.componentId === componentId) heard.push(`${title} hears that it appeared`);
      }),
    [componentId, title],
  );
  return (
    <>
      <Text>{title}</Text>
      <TextInput placeholder={`note on ${title}`} />
    </>
  );
}

/**
 * The title is also the id, so a test addresses a screen by the text it shows.
 */
const page = (title: string, rest: Partial<ScreenLayout> = {}): ScreenLayout => ({
  kind: 'screen',
  name: 'page',
  id: title,
  props: {title},
  ...rest,
});
const tabs: Layout = {
  kind: 'tabs',
  id: 'tabs',
  children: ['home', 'shop'].map(id => ({
    kind: 'stack',
    id: `${id}Stack`,
    options: {bottomTab: {text: `to ${id}`}},
    children: [page(id)],
  })),
};
/**
 * A covered screen stays in the document under an aria-hidden parent, so being found is not
 * enough. The first half also keeps getByText from throwing when the text is absent.
 */
const visible = (text: string) => !!screen.queryByText(text) && !hiddenParent(text);
const hiddenParent = (text: string) => screen.getByText(text).closest('[aria-hidden=true]');

const factory = jest.fn(() => Page);
const launches = jest.fn();

// Attached once for the whole run; doing this before each test would log every event several
// times.
beforeAll(() => {
  host.registerScreen('page', factory);
  host.onAppLaunched(launches);
  host.onScreenAppeared(({componentId}) => heard.push(`+${componentId}`));
  host.onScreenDisappeared(({componentId}) => heard.push(`-${componentId}`));
  host.onTabSelected(event =>
    heard.push(`tab ${event.unselectedTabIndex} to ${event.selectedTabIndex}`),
  );
  host.onModalDismissed(({componentId}) => heard.push(`dismissed ${componentId}`));
});

beforeEach(async () => {
  render(<NavigationHostView />);
  await act(() => host.setRoot(tabs));
  // Setting the root draws home and makes it appear, which must not count towards the test.
  heard.length = 0;
  renders.length = 0;
});

it('tells once that the application is up, also a listener that comes later', async () => {
  // The launch state lives in the module, and the shared host has already told its launch. A fresh
  // copy starts ahead of it.
  jest.resetModules();
  const fresh: typeof import('./host') = require('./host');
  const late = jest.fn();
  // Nobody listens yet, so the news is kept for `late`; the second call finds it already told and
  // raises nothing.
  fresh.launched();
  fresh.host.onAppLaunched(late);
  fresh.launched();
  // Events are delivered in a microtask, so this lets them arrive before the counts are read.
  await act(async () => {});
  expect(late).toHaveBeenCalledTimes(1);
  expect(launches).toHaveBeenCalledTimes(1);
});

it('pushes and pops, telling the screens that come and go', async () => {
  await act(() => host.push('home', page('post')));
  expect([visible('home'), visible('post')]).toEqual([false, true]);
  await act(() => host.pop('post'));
  expect([visible('home'), screen.queryByText('post')]).toEqual([true, null]);
  // The shared listener was attached before the page's own effect, so "+post" comes before the
  // line of the page.
  expect(heard).toEqual([
    '-home',
    '+post',
    'post hears that it appeared',
    '-post',
    '+home',
    'home hears that it appeared',
  ]);
  // Home and post have the same registered name, and its factory is called only for the first use.
  expect(factory).toHaveBeenCalledTimes(1);
});

it('redraws no other screen for a push, a merge of options or a pop', async () => {
  await act(() => host.push('home', page('post')));
  act(() => host.mergeOptions('post', {topBar: {visible: true, title: {text: 'New title'}}}));
  expect(screen.getByRole('heading').textContent).toBe('New title');
  await act(() => host.pop('post'));
  // One entry: post was drawn once for the push. The new title changed the bar without redrawing
  // the page, and home was not redrawn when it came back.
  expect(renders).toEqual(['post']);
});

it('reports a selected tab, also when it was selected already, and attaches it then', async () => {
  expect(screen.queryByText('shop')).toBeNull();
  const select = (currentTabIndex: number) =>
    act(async () => host.mergeOptions('tabs', {bottomTabs: {currentTabIndex}}));
  await select(1);
  await select(1);
  // There is no eighth tab, so this one leaves neither an event nor a change.
  await select(7);
  await userEvent.click(screen.getByRole('tab', {name: 'to home'}));
  expect(heard.filter(event => event.startsWith('tab'))).toEqual([
    'tab 0 to 1',
    'tab 1 to 1',
    'tab 1 to 0',
  ]);
  expect([visible('home'), visible('shop')]).toEqual([true, false]);
});

it('closes a modal that is still opening, and settles every promise', async () => {
  const dialog = page('dialog', {options: {modalPresentationStyle: 'overCurrentContext'}});
  // Nothing is awaited between the four calls, so the dismissals meet a modal that is still on its
  // way in.
  await act(async () => {
    const all = [
      host.showModal(dialog),
      host.showModal(dialog),
      host.dismissModal('dialog'),
      host.dismissModal('dialog'),
    ];
    expect(await Promise.all(all)).toEqual(['dialog', 'dialog', 'dialog', 'dialog']);
  });
  expect(screen.queryByText('dialog')).toBeNull();
  // Two showings and two dismissals of one id give a single event, and the dialog never counts as
  // appeared.
  expect(heard).toEqual(['dismissed dialog']);
  // Once the modal has gone entirely, the same call is an error that names the id.
  await expect(host.dismissModal('dialog')).rejects.toThrow('"dialog"');
});

it('closes all modals at once', async () => {
  await act(async () => {
    for (const name of ['dialog', 'sheet']) await host.showModal(page(name));
  });
  await act(async () => host.dismissModals());
  expect(heard.filter(event => event.startsWith('dismissed'))).toHaveLength(2);
});

it('registers lazily, and refuses an id that stays unknown without showing anything', async () => {
  const register = jest.fn((name: string) => {
    if (name === 'late') host.registerScreen('late', () => lazy(async () => ({default: Page})));
  });
  host.setLazyRegistrator(register);
  // The registrator is asked but does not know this name, so the push fails before the tree
  // changes.
  await expect(host.push('home', page('x', {name: 'unknown'}))).rejects.toThrow('"unknown"');
  expect(visible('home')).toBe(true);
  await act(() => host.push('home', page('came late', {name: 'late'})));
  // The component is loaded lazily and may come after the push has resolved.
  await waitFor(() => expect(visible('came late')).toBe(true));
  expect(register.mock.calls).toEqual([['unknown'], ['late']]);
});

it('goes back with Escape and the browser, unless the screen in front takes it over', async () => {
  const handler = jest.fn(() => true);
  await act(() => host.push('home', page('first')));
  await act(() => host.push('home', page('second')));
  // Without an id the handler belongs to the screen in front, here `second`.
  const stop = host.onBackPressed(handler);
  await userEvent.keyboard('{Escape}');
  expect([handler.mock.calls.length, visible('second')]).toEqual([1, true]);
  stop();
  await userEvent.keyboard('{Escape}');
  await waitFor(() => expect(visible('first')).toBe(true));
  // Home is covered by `first`, so its handler must not be asked when the browser goes back.
  host.onBackPressed(handler, 'home');
  // Closing `second` takes the history from level 2 to 1, but not at once. Going back earlier
  // would be taken for that same journey and close nothing.
  await waitFor(() => expect(window.history.state).toEqual({level: 1}));
  await act(async () => window.history.back());
  await waitFor(() => expect(visible('home')).toBe(true));
  expect(handler).toHaveBeenCalledTimes(1);
});

it.each<[string, () => Promise<unknown>]>([
  ['a screen', () => host.push('home', page('post'))],
  ['a modal', () => host.showModal(page('dialog'))],
  ['another tab', async () => host.mergeOptions('tabs', {bottomTabs: {currentTabIndex: 1}})],
  ['a new root', () => host.setRoot(page('sign-in'))],
])('stands upright again as soon as %s comes to the front', async (_what, show) => {
  const turned = jest.fn();
  const stop = orientation.onTurned(turned);
  act(() => orientation.lockToLandscapeLeft());
  await act(show);
  expect(turned.mock.calls).toEqual([['LANDSCAPE-LEFT'], ['PORTRAIT']]);
  stop();
});

it('gives the focus back to the field that had it', async () => {
  await userEvent.click(screen.getByPlaceholderText('note on home'));
  await act(() => host.push('home', page('post')));
  // The covered field stays in the document and only loses the focus, which the pop then returns.
  expect(screen.getByPlaceholderText('note on home')).not.toBe(document.activeElement);
  await act(() => host.pop('post'));
  expect(screen.getByPlaceholderText('note on home')).toBe(document.activeElement);
});

describe('a screen that fails', () => {
  beforeEach(() => {
    // React also writes a caught rendering error to the console, which would clutter the output.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    jest.spyOn(crashReporter, 'recordError').mockImplementation(() => {});
    host.registerScreen('broken', () => () => {
      throw new Error('broken');
    });
  });
  afterEach(() => jest.restoreAllMocks());

  it.each([
    ['pushed', () => host.push('home', page('x', {name: 'broken'}))],
    ['in a modal', () => host.showModal(page('x', {name: 'broken'}))],
  ])('is reported and can be closed: %s', async (_case, show) => {
    await act(show);
    expect(crashReporter.recordError).toHaveBeenCalledWith(new Error('broken'));
    screen.getByText('Đã có lỗi xảy ra!');
    // By keyboard: a second click this soon would count as the second of a double one.
    screen.getByRole('button', {name: 'Quay lại'}).focus();
    await userEvent.keyboard('{Enter}');
    await waitFor(() => expect(visible('home')).toBe(true));
    expect(screen.queryByText('Đã có lỗi xảy ra!')).toBeNull();
  });

  it('does not stay in the way as an overlay', async () => {
    await act(() => host.showOverlay(page('x', {name: 'broken'})));
    // The failed overlay has been removed already, so there is nothing left to dismiss.
    await expect(host.dismissOverlay('x')).rejects.toThrow('x');
  });
});
