// The people and the topics that the signed-in user follows, side by side.
import {useState} from 'react';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {TabPages} from '@/components/lists/TabPages';
import {FIREBASE_SET_SCREEN} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import {useComponentDidAppear} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {logScreenView} from '@/platform/analytics';
import {ProfileListFollowTopic} from './ProfileListFollowTopic';
import {ProfileListFollowUser} from './ProfileListFollowUser';

const TABS = [
  {key: 'user', title: 'Người dùng', Page: ProfileListFollowUser},
  {key: 'topic', title: 'Chủ đề', Page: ProfileListFollowTopic},
];

export function ListFollowing({componentId}: ScreenProps<typeof Screens.ProfileListFollow>) {
  const [index, setIndex] = useState(0);

  function logView() {
    const {accountListFollowingUser, accountListFollowingGroup} = FIREBASE_SET_SCREEN;
    const name = index === 0 ? accountListFollowingUser : accountListFollowingGroup;
    logScreenView({screen_name: name, screen_class: name});
  }
  useComponentDidAppear(logView, componentId);
  useDidMountEffect(logView, [index]);

  return (
    <TabPages
      tabs={TABS}
      index={index}
      onIndexChange={setIndex}
      renderPage={({Page}) => <Page />}
    />
  );
}
