// The props of the screens of profiles and settings.
import type {BankRecord} from '@/api/profiles/records';
import type {Id} from '@/api/records';
import type {UserRecord} from '@/session/Storage';
import type {Screens} from '../Screens';
import type {NoParams} from './shared';

/** Only the id is read. */
type UserReference = {id?: Id | null; name?: string | null; avatar?: string | null};

/** Takes the message that tells of an accepted change. */
type Editing = {updateSuccess?: (message: string) => void};

export type ProfilesParams = {
  [Screens.UserSetting]: {user?: UserRecord};
  [Screens.MyProfile]: {user?: UserReference};
  [Screens.UserProfile]: {
    user: UserReference;
    /** Called when the screen closes; without a value when it never showed the profile. */
    updateFollowUser?: (isFollowed?: boolean) => void;
  };
  [Screens.ProfileListFollower]: NoParams;
  [Screens.ProfileListFollow]: NoParams;
  [Screens.Profile]: NoParams;
  [Screens.EditName]: Editing & {name?: string | null};
  [Screens.EditPhone]: Editing & {phone?: string | null};
  [Screens.EditIntroduction]: Editing & {introduction?: string | null};
  [Screens.AccountAndSecurity]: NoParams;
  [Screens.ChangePassword]: NoParams;
  [Screens.PaymentInfo]: NoParams;
  [Screens.SelectBanks]: {
    data: BankRecord[];
    /** Holds the present choice, if there is one. */
    oldSelectOptions?: BankRecord[];
    onSelectOptions?: (chosen: [BankRecord]) => void;
  };
};
