// The screens of profiles and settings.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

export const profilesScreens = {
  // The file and the export are called Setting, the folder Settings.
  [Screens.UserSetting]: () =>
    import('@/screens/Profile/Settings/Setting').then(({Setting}) => Setting),
  [Screens.MyProfile]: () =>
    import('@/screens/Profile/Profiles/MyProfile').then(({MyProfile}) => MyProfile),
  [Screens.UserProfile]: () =>
    import('@/screens/Profile/Profiles/UserProfile').then(({UserProfile}) => UserProfile),
  // ListFollower and ListFollowing differ by their ending alone, and the id of the second ends in
  // Follow. Swapping the two components would pass the table's check, as the value type is the
  // same for every id.
  [Screens.ProfileListFollower]: () =>
    import('@/screens/Profile/Follows/ListFollower').then(({ListFollower}) => ListFollower),
  [Screens.ProfileListFollow]: () =>
    import('@/screens/Profile/Follows/ListFollowing').then(({ListFollowing}) => ListFollowing),
  // Profile opens ProfileInfo; MyProfile and UserProfile above are other ids with other
  // components.
  [Screens.Profile]: () =>
    import('@/screens/Profile/ProfileInfo/ProfileInfo').then(({ProfileInfo}) => ProfileInfo),
  // The three edit screens are exports of one module, editScreens, so loading the first brings in
  // all three; the later loaders find the module already there.
  [Screens.EditName]: () =>
    import('@/screens/Profile/ProfileInfo/editScreens').then(({EditName}) => EditName),
  [Screens.EditPhone]: () =>
    import('@/screens/Profile/ProfileInfo/editScreens').then(({EditPhone}) => EditPhone),
  [Screens.EditIntroduction]: () =>
    import('@/screens/Profile/ProfileInfo/editScreens').then(
      ({EditIntroduction}) => EditIntroduction,
    ),
  [Screens.AccountAndSecurity]: () =>
    import('@/screens/Profile/Security/AccountAndSecurity').then(
      ({AccountAndSecurity}) => AccountAndSecurity,
    ),
  // ChangePassword opens the component named Password.
  [Screens.ChangePassword]: () =>
    import('@/screens/Profile/Security/Password').then(({Password}) => Password),
  [Screens.PaymentInfo]: () =>
    import('@/screens/Profile/Payout/PaymentInfo').then(({PaymentInfo}) => PaymentInfo),
  [Screens.SelectBanks]: () =>
    import('@/screens/Profile/Payout/SelectBanks').then(({SelectBanks}) => SelectBanks),
} satisfies ScreenTable;
