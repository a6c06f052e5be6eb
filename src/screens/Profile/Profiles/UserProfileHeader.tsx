// The top of a profile as everybody sees it, with the buttons to follow and to write. On her own
// profile, the user finds the ways to her data and her settings in their place.
import {StyleSheet, Text} from 'react-native';
import type {UserProfileRecord} from '@/api/profiles/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {getUserIndicator} from '@/components/elements/UserIndicator';
import {UserLabel} from '@/components/elements/UserLabel';
import {chatWith} from '@/components/people/chatWith';
import {USER_TYPES} from '@/config/constants/users';
import {requireLogin} from '@/navigation';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {openProfileInfo, openSettings} from '../open';
import {ProfileCard} from './ProfileCard';

type Following = {isFollowed: boolean; onPressFollow: () => void};
type Shown = {user: UserProfileRecord; isOwn: boolean};

export function UserProfileHeader({user, ...following}: {user: UserProfileRecord} & Following) {
  const {type, officialAccount} = user;
  const isOwn = user.id === Storage.user?.id;
  const tick = officialAccount?.hasTick === 1 && (
    <Icon
      source={IconAssets.blue_tick}
      width={20}
      height={20}
      fill={Colors.primaryA500}
      style={styles.tick}
    />
  );
  return (
    <ProfileCard
      user={user}
      isOwn={isOwn}
      badge={getUserIndicator(type, 24).indicate ?? tick}
      label={officialAccount?.label ? <UserLabel label={officialAccount.label} /> : null}
      buttons={
        <>
          <ProfileFollowOrEditButton isOwn={isOwn} {...following} />
          {(isOwn || type !== USER_TYPES.teacher) && (
            <ProfileChatOrSettingButton user={user} isOwn={isOwn} />
          )}
        </>
      }
    />
  );
}

function ProfileFollowOrEditButton({
  isOwn,
  isFollowed,
  onPressFollow,
}: {isOwn: boolean} & Following) {
  const isFilled = !isOwn && !isFollowed;
  const followTitle = isFollowed ? 'Đang theo dõi' : 'Theo dõi';
  return (
    <TapArea
      onPress={isOwn ? openProfileInfo : () => requireLogin(onPressFollow)}
      style={[styles.pill, styles.wide, isFilled && styles.filled]}
    >
      <Text style={[styles.title, isFilled && styles.filledTitle]}>
        {isOwn ? 'Thông tin cá nhân' : followTitle}
      </Text>
    </TapArea>
  );
}

const ProfileChatOrSettingButton = ({user, isOwn}: Shown) => (
  <TapArea
    aria-label={isOwn ? 'Cài đặt' : 'Nhắn tin'}
    onPress={isOwn ? openSettings : () => chatWith(user)}
    style={styles.pill}
  >
    <FontIcon name={isOwn ? 'ic-setting' : 'ic-chat'} size={24} color={Colors.ink900} />
  </TapArea>
);

const styles = StyleSheet.create({
  tick: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    padding: 2,
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  pill: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 18,
  },
  wide: {flex: 1, paddingHorizontal: 4},
  filled: {borderColor: Colors.primaryA500, backgroundColor: Colors.primaryA500},
  title: {...Typography['14m'], color: Colors.ink900, textAlign: 'center'},
  filledTitle: {color: Colors.white500},
});
