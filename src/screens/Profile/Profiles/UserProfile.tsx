// One user's profile: a header that scrolls away, above her posts and, of a shop, its products.
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {UserProfileRecord} from '@/api/profiles/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {CollapsingHeader, type CollapsingHeaderHandle} from '@/components/lists/CollapsingHeader';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {USER_TYPES} from '@/config/constants/users';
import type {ScreenProps} from '@/navigation';
import {useComponentReturned} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {useSignIns} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {askWorker} from '@/store/askWorker';
import {getUserProfileInfo} from '@/store/profiles/actions';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {type Activity, UserPosts, UserProducts} from './profileTabs';
import {UserProfileHeader} from './UserProfileHeader';
import {useProfileFollow} from './useProfileFollow';

const MEMBER_TABS = [{key: '0', title: 'Bài viết', List: UserPosts}];
const SHOP_TABS = [...MEMBER_TABS, {key: '1', title: 'Sản phẩm', List: UserProducts}];
const ACCENT = '#ff6699';

export function UserProfile({
  componentId,
  user,
  updateFollowUser,
}: ScreenProps<typeof Screens.UserProfile>) {
  const userId = user?.id;
  const dispatch = useDispatch();
  async function load() {
    if (!userId) return;
    const found = await askWorker<UserProfileRecord | null>(callbacks =>
      dispatch(getUserProfileInfo.request({userId, ...callbacks})),
    );
    if (found?.id) return found;
  }
  const {data: profile, isLoading, retry} = useLoaded(load, `${userId} ${useSignIns()}`);
  const isOwn = profile?.id === Storage.user?.id;
  // From her own profile she opens lists of people, and the changes of her data.
  useComponentReturned(() => {
    if (profile && isOwn) retry();
  }, componentId);
  const following = useProfileFollow(profile, updateFollowUser);
  const [index, setIndex] = useState(0);
  const frame = useRef<CollapsingHeaderHandle>(null);
  const busy = useRef({glide: false, refresh: false});

  if (!profile) {
    if (isLoading) return <ProgressBar />;
    const message = 'Không lấy được thông tin người dùng. Vui lòng thử lại sau!';
    return <LoadFailed message={message} onRetry={retry} />;
  }

  function onPressTab(_tab: unknown, chosen: number) {
    if (busy.current.glide || busy.current.refresh) return;
    if (chosen === index) frame.current?.scrollToTop();
    else setIndex(chosen);
  }
  function onBusy(activity: Activity, isBusy: boolean) {
    busy.current[activity] = isBusy;
  }
  const tabs = profile.type === USER_TYPES.shop ? SHOP_TABS : MEMBER_TABS;

  return (
    <CollapsingHeader
      ref={frame}
      header={
        <View style={styles.header}>
          <UserProfileHeader user={profile} {...following} />
        </View>
      }
      tabBar={
        tabs.length > 1 && (
          <ScrollableTabBar
            data={tabs}
            activeTabIndex={index}
            onChangeTab={onPressTab}
            tabStyle={styles.tab}
            activeTabStyle={styles.tab}
            activeTextStyle={styles.activeTitle}
            underlineStyle={styles.underline}
            style={styles.bar}
          />
        )
      }
      tabs={tabs}
      index={index}
      onIndexChange={setIndex}
      renderPage={({List, title}) => <List user={profile} displayName={title} onBusy={onBusy} />}
      style={styles.screen}
    />
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: Colors.white500},
  header: {borderBottomWidth: 1, borderBottomColor: Colors.ink50},
  bar: {height: 40, backgroundColor: Colors.white500},
  tab: {width: Dimens.width / SHOP_TABS.length, height: 40},
  activeTitle: {color: ACCENT},
  underline: {bottom: 0, width: '100%', height: 2, backgroundColor: ACCENT},
});
