// Profiles, the people of the follow lists, and the bank account for payouts.
import type {Sent} from '../records';

export type UserProfileRecord = Sent<{
  id: number;
  name?: string;
  avatar?: string;
  /** A code of USER_TYPES. */
  type?: number;
  introduction?: string;
  /** Its description stands in place of the introduction. */
  officialAccount?: {label?: string; description?: string; hasTick?: number};
  statistic?: {
    numberFollowing?: number;
    numberFollower?: number;
    numberLikeAnswer?: number;
    numberLikeQuestion?: number;
  };
  /** 1 when the signed-in user follows this one. */
  isFollow?: number;
}>;

export type FollowListUser = Sent<{
  id: number;
  name?: string;
  image?: string;
  countFollower?: number;
  countPosts?: number;
  /** 1 when the signed-in user follows this one. */
  isFollowed?: number;
}>;

export type BankRecord = Sent<{id: number; name?: string; shortName?: string}>;

export type PayoutBankDetails = {
  bankId: number;
  accountNumber: string;
  accountName: string;
  branch: string;
};
