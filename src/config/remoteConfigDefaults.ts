// What holds for each key of the remote configuration while the service has no value for it.
import {settings} from '@/platform/settings';
import type {RemoteValues, SpeechModuleConfigs} from '@/session/remoteValues';
import {LOYALTY_BANNER_DEFAULTS, type LoyaltyBannerConfig} from './loyaltyBannerDefaults';

/**
 * Both flags are required, so a default has to decide for each platform separately. The two
 * switches of this type below, `BMIToolConfig` and `configInAppReview`, start on for Android and
 * off for iOS.
 */
type PlatformSwitch = {enableOnAndroid: boolean; enableOnIOS: boolean};
type BackgroundUpload = {enableUploadVideo: boolean; allowCompression: boolean};

/** An offer on the first page of the onboarding. */
export type OnBoardingCategory = {
  id: number;
  /** May hold a line break. */
  name: string;
  desc: string;
  image: string;
  /** An address here makes the whole offer this one picture. */
  banner: string;
  type: string;
  /**
   * The built-in offers show both cases: id 7 carries `linkLandingPage` as well, id 12 has this
   * address alone.
   */
  urlLandingPage?: string;
  /** Opened in place of `urlLandingPage`. */
  linkLandingPage?: string;
  courseId?: number;
  courseType?: number;
};

/**
 * The type of a default decides how its key is read: `fetchRemoteValue` takes a key with a text
 * default as it stands and parses every other one as JSON. So `configFeedCourseAbTestingNew`, with
 * its default 'A', is published as a bare B; quotation marks around it would become part of the
 * value. The fields taken over from `RemoteValues` keep their names, and a required field added
 * there needs a default here too, unless it joins the omitted names.
 */
export type RemoteConfig = {
  speechModuleConfigs: SpeechModuleConfigs;
  /**
   * One value carries both platforms, and `requestUploadVideoPostConfigs` returns the whole
   * record, so the caller picks its platform. That fetcher keeps nothing: each call asks again.
   */
  backgroundUploadConfigs: {android: BackgroundUpload; ios: BackgroundUpload};
  loginScreenConfig: {
    hideByPassButton: boolean;
    hideFacebookLoginButton: boolean;
    /** The chance of each onboarding version to be drawn. */
    onBoardingVersionsWeight: number[];
    /**
     * Null is a regular value here and also the default, so a reader has to check for the record
     * before it looks at `enable`.
     */
    recaptcha: {enable: boolean; siteKey: string; baseUrl: string} | null;
  };
  BMIToolConfig: PlatformSwitch;
  ZaloConnectUR: {zaloConnectURL: string};
  onBoardingCategoryConfig: OnBoardingCategory[];
  loyaltyBannerConfig: LoyaltyBannerConfig;
  configInAppReview: PlatformSwitch;
  /**
   * Registered remotely without the `config` prefix that the field has in `RemoteValues`.
   * `remoteConfig.ts` copies this default to `configCTApregnantCourse`, so renaming either side
   * means changing the mapping there.
   */
  CTApregnantCourse: RemoteValues['configCTApregnantCourse'];
  CustomerSupportURL: {landingPageURL: string};
} & Omit<RemoteValues, 'configCTApregnantCourse' | 'configInterviewVersion' | 'configSignUpPhoto'>;

/**
 * Built once, when the module loads, so the addresses taken from `settings` are fixed from then
 * on. After a failed fetch the callers receive these very objects, not copies: changing one in
 * place would change the default for everybody else. An empty list and an empty record are
 * defaults in their own right, and their kind matters, because `inShapeOf` compares a fetched
 * value with it. The empty `icon` texts of the bottom bar make `Tab` draw its built-in icons.
 */
export const REMOTE_CONFIG_DEFAULTS: RemoteConfig = {
  speechModuleConfigs: {
    iosSpeechModule: 'speechace',
    androidSpeechModule: 'speechace',
    speechace: {apiKey: ''},
  },
  backgroundUploadConfigs: {
    android: {enableUploadVideo: true, allowCompression: true},
    ios: {enableUploadVideo: true, allowCompression: true},
  },
  loginScreenConfig: {
    hideByPassButton: false,
    hideFacebookLoginButton: false,
    onBoardingVersionsWeight: [1, 1],
    recaptcha: null,
  },
  BMIToolConfig: {enableOnAndroid: true, enableOnIOS: false},
  ZaloConnectUR: {zaloConnectURL: settings.chatLink},
  onBoardingCategoryConfig: [
    {
      id: 7,
      name: 'CHĂM SÓC\nTHAI KỲ',
      desc: 'Bác sĩ Sản phụ khoa',
      image: `${settings.imageHost}/onboarding/pregnancy.webp`,
      banner: '',
      type: 'pregnancy',
      urlLandingPage: `${settings.pregnancyCourseWebSite}/cham-soc-thai-ky`,
      linkLandingPage: `${settings.pregnancyCourseWebSite}/cham-soc-thai-ky/dang-ky`,
      courseId: 31,
    },
    {
      id: 12,
      name: 'CHĂM SÓC\nBÉ 0-1 TUỔI',
      desc: 'Bác sĩ Nhi',
      image: `${settings.imageHost}/onboarding/infancy.webp`,
      banner: '',
      type: 'infancy',
      urlLandingPage: `${settings.childrenCourseWebSite}/cham-soc-be`,
      courseId: 41,
    },
  ],
  loyaltyBannerConfig: LOYALTY_BANNER_DEFAULTS,
  configInAppReview: {enableOnAndroid: true, enableOnIOS: false},
  configUpgradePremiumCourse: {
    pregnant: {upgradeBannerImageUrl: null, link: null},
    children: {upgradeBannerImageUrl: null, link: null},
    enableOpenLink: false,
    QnABannerUrl: '',
  },
  configFeedCourseButton: {
    pregnant: {link: null},
    children: {link: null},
    cta: 'Học thử',
    enable: false,
  },
  configFeedCourseAbTestingNew: 'A',
  configCreatePostUIAbTesting: {
    createPostType: 'circle_button',
    createPostText: 'Bạn đang nghĩ gì?',
  },
  configCourseAdsBanner: {enableOpenLink: false},
  CTApregnantCourse: {
    subCTA: {name: 'Tư vấn thêm', link: settings.chatLink},
    mainCTA: {name: 'Kích hoạt VIP', link: `${settings.pregnancyCourseWebSite}/nang-cap-khoa-hoc`},
    practiceListCTA: 'Kích hoạt VIP để xem toàn bộ nội dung',
  },
  CustomerSupportURL: {landingPageURL: `${settings.consultationWebSite}/tro-giup-khoa-hoc`},
  configPregnantLectureAds: [],
  configDovudeviPracticeLDP: [],
  configFilterCourseList: [],
  configCartVoucher: {},
  configQuestionExpertBanner: {},
  configCourseProducts: [],
  configBottomBarIcon: [
    {index: 0, title: 'Trang chủ', icon: ''},
    {index: 1, title: 'Mua sắm', icon: ''},
    {index: 2, title: 'Học tập', icon: ''},
    {index: 3, title: 'Thông báo', icon: ''},
    {index: 4, title: 'Cá nhân', icon: ''},
  ],
};
