// The screens of this area that several others lead to, each under its title.
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';

/** The tabs of the screen continue the bar. */
const FLAT_BAR = {elevation: 0};

export const openSettings = () => openTitled(Screens.UserSetting, 'Cài đặt');
export const openProfileInfo = () => openTitled(Screens.Profile, 'Thông tin cá nhân');
export const openFollowers = () => openTitled(Screens.ProfileListFollower, 'Người theo dõi');
export const openFollowing = () => openTitled(Screens.ProfileListFollow, 'Theo dõi', {}, FLAT_BAR);

/** `type` is the tab: 0 for people, 1 for topics. */
export const openSuggestions = (type: number) =>
  openTitled(Screens.Suggestion, 'Khám phá', {type}, FLAT_BAR);
