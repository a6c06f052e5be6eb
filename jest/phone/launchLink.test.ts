// Links of the web site that are tapped elsewhere on the phone.
import {Linking} from 'react-native';
import {Screens} from '@/navigation/Screens';
import {currentTree} from '@/platform/navigation/shownTree';
import {rootStack} from '@/platform/navigation/state/tree';
import {Storage} from '@/session/Storage';
import {pressBackKey} from './standIns/system';
import {
  buildActivityAnew,
  frontScreenId,
  launch,
  rememberKnownAccount,
} from './support/application';
import {letPass, until} from './support/clock';

const followers = new Set<(link: {url: string}) => void>();
jest.mocked(Linking.addEventListener).mockImplementation((_kind, follow) => {
  followers.add(follow);
  return {remove: () => followers.delete(follow)} as never;
});

it('opens the screen of the link that launched it', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue('https://vemalo.vn/post/3001');
  await rememberKnownAccount();
  await launch();
  await until(() => expect(frontScreenId()).toBe(Screens.PostDetail));
});

it('opens the next link too, after the back key has closed the activity', async () => {
  const opened = () => rootStack(currentTree())?.screens.map(({name}) => name);
  // Another size of the system's letters.
  await buildActivityAnew();
  expect(opened()).toEqual([Screens.Feed, Screens.PostDetail]);

  for (const [link, screenId] of [
    ['https://vemalo.vn/post/3001', Screens.PostDetail],
    ['https://vemalo.vn/topics/205', Screens.TopicProfile],
  ] as const) {
    pressBackKey();
    await until(() => expect(opened()).toEqual([Screens.Feed]));
    pressBackKey();
    jest.mocked(Linking.getInitialURL).mockResolvedValue(link);
    await buildActivityAnew();
    await until(() => expect(opened()).toEqual([Screens.Feed, screenId]));
    await buildActivityAnew();
    expect(opened()).toEqual([Screens.Feed, screenId]);
  }
});

it('opens the screen of a link while it runs, also over the sign-in', async () => {
  async function tap(url: string) {
    // A screen that is still on its way would count as a move of hers.
    await letPass(1000);
    for (const follow of followers) follow({url});
  }
  await tap('https://vemalo.vn/topics/205');
  await until(() => expect(frontScreenId()).toBe(Screens.TopicProfile));

  const {logOut} = await import('@/store/app/logOut');
  Storage.CentralStore.dispatch(logOut());
  await until(() => expect(frontScreenId()).toBe(Screens.LogIn));
  await tap('https://vemalo.vn/post/3001');
  await until(() => expect(frontScreenId()).toBe(Screens.PostDetail));
});
