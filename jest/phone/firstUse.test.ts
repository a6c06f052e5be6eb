// A mother's first minutes with the application on an Android phone. Each test goes on from the last.
import {fireEvent, screen} from '@testing-library/react-native/pure';
import {AppState} from 'react-native';
import {NOTIFY_CHANNEL} from '@/config/constants/notifications';
import {Screens} from '@/navigation/Screens';
import {startApp} from '@/navigation/startApp';
import {host} from '@/platform/navigation';
import {demoAccount} from '../../service/data/people';
import {notifications, tapNotification} from './standIns/notifications';
import {followLink, pressBackKey} from './standIns/system';
import {frontScreenId, launch} from './support/application';
import {finish, letPass, until} from './support/clock';
import {outside} from './support/outside';

const {service} = outside;

async function reach(screenId: string) {
  await until(() => expect(frontScreenId()).toBe(screenId));
  await letPass(1000);
}

async function goBackToFeed() {
  pressBackKey();
  await reach(Screens.Feed);
}

beforeAll(launch);

it('starts at the sign-in, with its channels made and no right asked for', () => {
  expect(frontScreenId()).toBe(Screens.LogIn);
  expect(notifications.channels).toHaveLength(Object.keys(NOTIFY_CHANNEL).length);
  expect(notifications.permissionRequests).toBe(0);
});

it('signs in by phone and shows the feed', async () => {
  fireEvent.changeText(screen.getByPlaceholderText('Nhập số điện thoại'), demoAccount.phone);
  fireEvent.press(await until(() => screen.getByText('TIẾP TỤC')));
  const field = await until(() => screen.getByPlaceholderText('Mã xác thực...'));
  fireEvent.changeText(field, await service.codeFor(demoAccount.phone));
  await until(() => screen.getAllByLabelText(/^Thích/, {includeHiddenElements: true}));
});

it('asks for the right to notify only when the tabs first open', async () => {
  await finish(startApp());
  await letPass(3000);
  expect(notifications.permissionRequests).toBe(1);
});

it('opens a post by a tap, and returns by the back key', async () => {
  // The bubble of the day.
  host.dismissModals();
  await reach(Screens.Feed);
  const [, secondPost] = screen.getAllByText('Bình luận');
  if (secondPost) fireEvent.press(secondPost);
  await reach(Screens.PostDetail);
  await goBackToFeed();
});

it.each(['vemalo://post/3001', 'vemalo:///post/3001', 'https://vemalo.vn/post/3001'])(
  'follows the link %s',
  async link => {
    followLink(link);
    await until(() => screen.getByText(/nghe được tim thai lần đầu/));
    await reach(Screens.PostDetail);
    await goBackToFeed();
  },
);

it.each(['active', 'background'] as const)(
  'shows a push of the local service while it is %s, and follows a tap on it',
  async state => {
    AppState.currentState = state;
    const data = {url: `${service.origin}/?action=chat&conversation_id=9`};
    const message = {userId: demoAccount.id, title: 'Lan', message: 'Chào mẹ', data};
    await service.post('/dev/push', message);
    await until(() => expect(notifications.shown).toHaveLength(1));
    const [shown] = notifications.shown.splice(0);
    expect(shown).toMatchObject({
      request: {content: {title: 'Lan', body: 'Chào mẹ'}},
      isSilent: false,
    });

    AppState.currentState = 'active';
    if (shown) tapNotification(shown);
    await reach(Screens.Chat);
    await goBackToFeed();
  },
);
