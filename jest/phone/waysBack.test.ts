// The ways out of a screen: what the back key does, and how the phone's picture lies afterwards.
import {fireEvent, screen} from '@testing-library/react-native/pure';
import {createElement} from 'react';
import {Keyboard} from 'react-native';
import {SAMPLES} from '@/app/registry/samples';
import {BannerSheet} from '@/components/images/ImageViewerModal/BannerSheet';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {backToTabRoot, pushModal} from '@/navigation';
import {openWithProps} from '@/navigation/openByAddress';
import {type RegisteredId, Screens} from '@/navigation/Screens';
import {startApp} from '@/navigation/startApp';
import {whileBusy} from '@/navigation/whileBusy';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {logOut} from '@/store/app';
import {picture} from './standIns/display';
import {FRAME} from './standIns/engine';
import {followLink, pressBackKey} from './standIns/system';
import {frontScreenId, launch, rememberKnownAccount} from './support/application';
import {finish, letPass, until} from './support/clock';
import {isReached} from './support/tap';

async function open(id: RegisteredId) {
  await finish(startApp());
  await finish(openWithProps(id, JSON.stringify(SAMPLES[id])));
  await letPass(1500);
}

beforeAll(async () => {
  await rememberKnownAccount();
  await launch();
});

it.each([
  Screens.CheckingExerciseV2,
  Screens.CourseLessonPost,
  Screens.CourseLessonVideo,
  Screens.DailyPracticeGame,
  Screens.EnglishExercisesChatBox,
  Screens.ListenAndRepeat,
  Screens.MyProfile,
  Screens.PointsPolicy,
  Screens.Post,
])('%s: the back key does what its own button does', async id => {
  async function leaveBy(press: () => void) {
    await open(id);
    press();
    await letPass(1000);
    return frontScreenId();
  }
  const byButton = await leaveBy(() => fireEvent.press(screen.getByLabelText('Quay lại')));
  expect(byButton).not.toBe(id);
  expect(await leaveBy(pressBackKey)).toBe(byButton);
});

it('tells the opener of a dialog also when the back key closes it', async () => {
  await finish(startApp());
  const onPause = jest.fn();
  await finish(pushModal(Screens.ModalStopTest, {onPause}));
  pressBackKey();
  await until(() => expect(frontScreenId()).toBe(Screens.Feed));
  expect(onPause).toHaveBeenCalledTimes(1);
});

it('keeps a finger off the screen below until the busy box has gone', async () => {
  await open(Screens.MyProfile);
  const button = screen.getByLabelText('Quay lại');
  let isBusy = true;
  const work = whileBusy(async () => {}).then(() => {
    isBusy = false;
  });
  for (await letPass(0); isBusy; await letPass(FRAME)) expect(isReached(button)).toBe(false);
  await work;
  expect(isReached(button)).toBe(true);
});

it('leaves the way out of an offer to be found by ear', async () => {
  const offer = {data: {popupBanner: 'https://vemalo.vn/offer.png'}};
  host.registerScreen('offer', () => () => createElement(BannerSheet, offer));
  const id = await finish(host.showModal({kind: 'screen', name: 'offer'}));
  const closing = await until(() => screen.getByLabelText('Đóng'));
  // An accessible view is one element, and hides what lies in it.
  for (let part = closing.parent; part; part = part.parent) {
    if (typeof part.type === 'string') expect(part.props.accessible).not.toBe(true);
  }
  expect(screen.queryAllByLabelText(/sheet/i).length).toBe(0);
  await finish(host.dismissModal(id));
});

it('puts the keyboard away when a menu opens, which would lie behind it', async () => {
  await open(Screens.Chat);
  const putAway = jest.spyOn(Keyboard, 'dismiss');
  await finish(pushModal(Screens.PickerModal, {}));
  expect(putAway).toHaveBeenCalledTimes(1);
});

it.each<[string, () => unknown, RegisteredId]>([
  ['the back key', pressBackKey, Screens.CourseLessonVideo],
  ['a link', () => followLink('vemalo://post/3001'), Screens.PostDetail],
  ['another tab', () => backToTabRoot(APP_BOTTOM_TAB_INDEX.notification), Screens.Notify],
  [
    'a dialog',
    () => pushModal(Screens.ModalSuccessLoyalty, {points: 10}),
    Screens.ModalSuccessLoyalty,
  ],
  ['a logout', () => Storage.CentralStore?.dispatch(logOut() as never), Screens.LogIn],
])(
  'a film in full screen that is left by %s leaves no screen on its side',
  async (_, leave, next) => {
    await open(Screens.CourseLessonVideo);
    fireEvent.press(await until(() => screen.getByLabelText('Toàn màn hình')));
    await until(() => expect(picture.isSideways).toBe(true));
    leave();
    await until(() => expect(frontScreenId()).toBe(next));
    await until(() => expect(picture.isSideways).toBe(false));
  },
);
