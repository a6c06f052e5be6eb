// Sample props for the screens of profiles and settings.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies profile and settings screens with props; the edit screens for name, phone and
 * introduction each start from a filled value. Bank ids 1 and 7 are not positions in the list, so
 * a choice has to be matched by id.
 */
export const profilesSamples = {
  [Screens.UserSetting]: {},
  [Screens.MyProfile]: {},
  [Screens.UserProfile]: {user: {id: 12}},
  [Screens.ProfileListFollower]: {},
  [Screens.ProfileListFollow]: {},
  [Screens.Profile]: {},
  [Screens.EditName]: {name: 'Nguyễn Thu Hà'},
  [Screens.EditPhone]: {phone: '0900000001'},
  [Screens.EditIntroduction]: {introduction: 'Mẹ bầu lần hai ở Hà Nội'},
  [Screens.AccountAndSecurity]: {},
  [Screens.ChangePassword]: {},
  [Screens.PaymentInfo]: {},
  [Screens.SelectBanks]: {
    data: [
      {id: 1, name: 'Ngân hàng Ngoại thương Việt Nam', shortName: 'Vietcombank'},
      {id: 7, name: 'Ngân hàng Á Châu', shortName: 'ACB'},
    ],
  },
} satisfies SampleTable;
