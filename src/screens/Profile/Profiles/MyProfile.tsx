// The signed-in user's own profile with her posts, which can be narrowed to one kind.
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useOwnProfile} from '@/api/profiles/queries';
import type {UserProfileRecord} from '@/api/profiles/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {getUserIndicator} from '@/components/elements/UserIndicator';
import {CreateButton} from '@/components/feed/CreateButton';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {ContentTypeFilter} from '@/components/PostCards/ContentTypeFilter';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {BUTTON_SETTING} from '@/config/constants/navigation';
import type {ScreenProps} from '@/navigation';
import {useComponentReturned, useNavigationButtonPressed, useOwnTopBar} from '@/navigation/hooks';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme';
import {openSettings} from '../open';
import {ProfileCard} from './ProfileCard';
import {ProfilePosts, useUserPosts} from './ProfilePosts';

function openEditor() {
  logEvent(FIREBASE_LOG_EVENT.editorOpen);
  openBare(Screens.Post);
}

function onTopBarButton({buttonId}: {buttonId: string}) {
  if (buttonId === BUTTON_SETTING) openSettings();
}

function MyProfileHeader({user}: {user: UserProfileRecord}) {
  const {indicate, label} = getUserIndicator(user.type, 24);
  return (
    <ProfileCard
      user={user}
      isOwn
      badge={indicate}
      label={label}
      subtitle={user.officialAccount?.label}
    />
  );
}

export function MyProfile({componentId}: ScreenProps<typeof Screens.MyProfile>) {
  const {bottom} = useSafeAreaInsets();
  const {data: profile, isLoading, refetch} = useOwnProfile();
  // Every tap on a chip starts the list anew, also one on the selected chip.
  const [filter, setFilter] = useState({contentType: 0, taps: 0});
  const posts = useUserPosts({
    userId: Storage.user?.id ?? 0,
    pageSize: 20,
    contentType: filter.contentType,
    key: filter,
  });
  const write = usePressDebounce(openEditor);
  useOwnTopBar('Trang cá nhân', componentId);
  useNavigationButtonPressed(onTopBarButton, componentId);
  // She may have followed somebody, or written about herself, on a screen above.
  useComponentReturned(() => void refetch({cancelRefetch: false}), componentId);

  function content() {
    if (isLoading) return <ProgressBar />;
    if (!profile?.id) return <LoadFailed onRetry={refetch} />;
    const header = (
      <>
        <MyProfileHeader user={profile} />
        <ItemSeparator />
        <ContentTypeFilter
          selectedContentType={filter.contentType}
          onSelectFilter={contentType => setFilter(({taps}) => ({contentType, taps: taps + 1}))}
        />
      </>
    );
    return <ProfilePosts posts={posts} listName="user profile" ListHeaderComponent={header} />;
  }

  return (
    <View style={styles.screen}>
      {content()}
      <CreateButton inset={bottom} onPress={() => write()} />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
