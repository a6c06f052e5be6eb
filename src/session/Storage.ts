// What the running application knows about its user, its device and its place in the navigation.
// One record in memory, readable from everywhere; nothing of it is written to the device.
import type {Sent} from '@/api/records';
import type {DeviceInfo} from '@/platform/deviceInfo';
import type {NavigationConstants} from '@/platform/navigation/types';
import type {RemoteValues, SpeechModuleConfigs} from './remoteValues';

export type AuthType = 'phone_otp' | 'phone_number' | 'apple' | 'facebook' | 'google';

/** The signed-in user as the service sends it; an empty record when nobody is signed in. */
export type UserRecord = {id?: number} & Sent<{
  name?: string;
  avatar?: string;
  /** A code of USER_TYPES. */
  type?: number;
  phone?: string;
  introduction?: string;
  /** Unix seconds. */
  createdAt?: number;
  babies?: {id?: number; info?: {name?: string; birthdate?: number; gender?: number}}[];
  userPregnancy?: {week?: number; day?: number; dueDate?: string};
  isMaster?: boolean;
  isTrialStudent?: boolean;
  onboardingSuccess?: boolean | number;
  statistic?: {numberFollowTopic?: number} & Record<string, unknown>;
  // Added by the client from the sign-in answer.
  authType?: AuthType;
  newUser?: boolean;
  isStudent?: boolean;
  groups?: unknown;
}>;

/** The course in use, which question, exercise and share screens read. */
export type SelectedCourse = {
  courseId?: number;
  courseName?: string;
  courseImage?: string;
  courseStatus?: number;
  exerciseId?: number;
  practiceId?: number | string;
  /** A shared result goes to this group, with this product and topic. */
  groupId?: number;
  productId?: number;
  topic?: {id?: number | null; name?: string | null};
};

/** What higher layers add to the record: the store names itself here, in `src/store/index.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be extended from elsewhere.
export interface SessionParts {}

type SessionRecord = {
  currentScreenId: string;
  speechModuleConfigs: SpeechModuleConfigs;
  courseRegisterAdConfig: Record<string, unknown> | null;
  badgeCount: number;
  deviceInfo: Partial<DeviceInfo>;
  /** The web site shares the sign-in already, so web pages can open at once. */
  synchronizing: boolean;
  fcmToken: string;
  /** The stack that a push without a target of its own goes to. */
  currentScreenStackId: string;
  isLogin: boolean;
  accessToken: string;
  user: UserRecord | undefined;
  selectedCourseStatistic: SelectedCourse | undefined;
  navigationConstants: Partial<NavigationConstants>;
} & {[Key in keyof RemoteValues]: RemoteValues[Key] | null};

const session: SessionRecord = {
  currentScreenId: '',
  speechModuleConfigs: {},
  courseRegisterAdConfig: null,
  badgeCount: 0,
  deviceInfo: {},
  synchronizing: false,
  fcmToken: '',
  currentScreenStackId: '',
  isLogin: false,
  accessToken: '',
  user: undefined,
  selectedCourseStatistic: undefined,
  navigationConstants: {},
  configUpgradePremiumCourse: null,
  configFeedCourseButton: null,
  configFeedCourseAbTestingNew: null,
  configCreatePostUIAbTesting: null,
  configCourseAdsBanner: null,
  configCTApregnantCourse: null,
  configPregnantLectureAds: null,
  configDovudeviPracticeLDP: null,
  configFilterCourseList: null,
  configCartVoucher: null,
  configQuestionExpertBanner: null,
  configInterviewVersion: null,
  configCourseProducts: null,
  configBottomBarIcon: null,
  configSignUpPhoto: null,
};

export const Storage = session as SessionRecord & SessionParts;
