// The props of the screens of profiles and settings.
import type {Id} from '@/api/records';
import type {UserRecord} from '@/session/Storage';
import type {Screens} from '../Screens';

type UserReference = Pick<UserRecord, 'name' | 'avatar'> & {id?: Id};

export type ProfilesParams = {
  [Screens.UserSetting]: {user?: UserRecord};
  [Screens.MyProfile]: {user: UserReference};
  [Screens.UserProfile]: {
    user: UserReference;
    updateFollowUser?: (isFollowed: boolean) => void;
  };
};
