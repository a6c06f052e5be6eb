import {act, render, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useContext} from 'react';
import {Text} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {Context} from '@/analytics';
import {NavigationContext} from '@/navigation/NavigationContext';
import {type RegisteredId, type ScreenId, Screens} from '@/navigation/Screens';
import {crashReporter} from '@/platform/crashReporter';
import {host, NavigationHostView} from '@/platform/navigation';
import type {ScreenComponent} from '@/platform/navigation/types';
import {restartApp} from '@/platform/restart';
import {queryClientPersister} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {initializeStore} from '@/store';
import {registerScreens} from '.';
import {SCREENS} from './screens';
import {EAGER_SCREENS, WRAPPER_SETS, type Wrapper} from './wrapperSets';

jest.mock('@/platform/restart', () => ({restartApp: jest.fn()}));

const allScreens = WRAPPER_SETS.flatMap(({screens}) => screens);

const show = (name: ScreenId, props: Record<string, unknown> = {}, id?: string) =>
  act(() =>
    host.setRoot({kind: 'stack', id: 'stack', children: [{kind: 'screen', name, props, id}]}),
  );

beforeAll(() => {
  Storage.CentralStore = initializeStore();
  registerScreens();
});

// It begins with the root of the test before, whose code is loaded by then.
beforeEach(() => act(async () => void render(<NavigationHostView />)));

it('holds every screen of the table but one, once, in its wrappers', () => {
  const using = (wrapper: Wrapper) =>
    WRAPPER_SETS.filter(({wrappers}) => wrappers.includes(wrapper)).flatMap(({screens}) => screens)
      .length;
  expect(new Set(allScreens).size).toBe(178);
  expect(Object.values(Screens).filter(id => !allScreens.includes(id as RegisteredId))).toEqual([
    Screens.ModalAlertLockTest,
  ]);
  expect((['gestures', 'application', 'safeArea', 'bottomSheets'] as const).map(using)).toEqual([
    107, 140, 16, 3,
  ]);
});

it('registers 25 screens at once, and each other one when it is asked for', async () => {
  expect(allScreens.filter(host.isRegistered)).toHaveLength(25);
  expect(EAGER_SCREENS.every(host.isRegistered)).toBe(true);
  await show(Screens.PointsPolicy);
  expect(allScreens.filter(host.isRegistered)).toHaveLength(26);
  await expect(show(Screens.ModalAlertLockTest)).rejects.toThrow(Screens.ModalAlertLockTest);
});

it('finds a component behind every line of the table', async () => {
  for (const load of Object.values(SCREENS))
    expect(typeof (await load())).toMatch(/function|object/);
});

describe('a built screen', () => {
  const put = (id: RegisteredId, component: ScreenComponent) => {
    SCREENS[id] = async () => component;
  };

  it('gets its own component id and the props of its caller, and no more', async () => {
    put(Screens.PostDetail, props => {
      const {componentId} = useContext(NavigationContext);
      const hasInsets = Boolean(useContext(SafeAreaInsetsContext));
      const hasAnalytics = Boolean(useContext(Context));
      return <Text>{JSON.stringify({props, componentId, hasInsets, hasAnalytics})}</Text>;
    });
    await show(Screens.PostDetail, {postId: 5}, 'post-1');
    const shown = JSON.parse((await screen.findByText(/postId/)).textContent ?? '');
    expect(shown).toEqual({
      props: {postId: 5, componentId: 'post-1'},
      componentId: 'post-1',
      hasInsets: true,
      hasAnalytics: true,
    });
  });

  it('shows the fallback when it fails, reports it, and can restart without the data', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const forget = jest.spyOn(queryClientPersister, 'removeClient');
    const report = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => {});
    put(Screens.UserProfile, () => {
      throw new Error('x');
    });
    await show(Screens.UserProfile);
    await screen.findByText('Đã có lỗi xảy ra!');
    screen.getByText('Error: x.');
    expect(report.mock.calls.length).toBeGreaterThanOrEqual(2);
    const before = report.mock.calls.length;
    await userEvent.click(screen.getByRole('button', {name: 'Khởi động lại'}));
    expect(report).toHaveBeenCalledTimes(before + 1);
    expect(forget).toHaveBeenCalledTimes(1);
    expect(restartApp).toHaveBeenCalledTimes(1);
  });

  it('can be loaded again when its code did not arrive', async () => {
    const load = jest
      .fn()
      .mockRejectedValueOnce(new Error('offline'))
      .mockResolvedValue(() => <Text>here at last</Text>);
    SCREENS[Screens.CourseFolders] = load;
    await show(Screens.CourseFolders);
    await userEvent.click(await screen.findByRole('button', {name: 'Thử lại'}));
    await screen.findByText('here at last');
  });

  it('is loaded anew at its next opening when its code did not arrive', async () => {
    const load = jest.fn().mockRejectedValue(new Error('offline'));
    SCREENS[Screens.CourseList] = load;
    await show(Screens.CourseList);
    await screen.findByRole('button', {name: 'Thử lại'});
    expect(load).toHaveBeenCalledTimes(1);
    await show(Screens.PointsPolicy);
    load.mockResolvedValue(() => <Text>here at last</Text>);
    await show(Screens.CourseList);
    await screen.findByText('here at last');
  });
});
