// The shapes of the remote-configuration values that the session keeps for the run.

type CourseLink = {link: string | null};
type PopupBanner = {popupBanner?: string; popupUrl?: string};
type NamedLink = {name: string; link: string};

export type SpeechModuleConfigs = {
  iosSpeechModule?: string;
  androidSpeechModule?: string;
  speechace?: {apiKey?: string};
};

export type RemoteValues = {
  configUpgradePremiumCourse: {
    pregnant: CourseLink & {upgradeBannerImageUrl: string | null};
    children: CourseLink & {upgradeBannerImageUrl: string | null};
    enableOpenLink: boolean;
    QnABannerUrl?: string;
    QnABanner_pregnant?: PopupBanner;
    QnABanner_children?: PopupBanner;
  };
  configFeedCourseButton: {
    pregnant: CourseLink;
    children: CourseLink;
    cta: string;
    enable: boolean;
  };
  configFeedCourseAbTestingNew: string;
  configCreatePostUIAbTesting: {createPostType?: string; createPostText: string};
  configCourseAdsBanner: {enableOpenLink: boolean};
  configCTApregnantCourse: {subCTA: NamedLink; mainCTA: NamedLink; practiceListCTA: string};
  configPregnantLectureAds: {weekApply: number[]; banner: string; url: string}[];
  configDovudeviPracticeLDP: {practiceID: number; url: string}[];
  configFilterCourseList: {cateId: number | null; title: string}[];
  configCartVoucher: {
    discountVoucherText?: string;
    maxValueVoucher?: number;
    freeshipVoucherText?: string;
    minOrderVoucherFreeship?: number;
  };
  configQuestionExpertBanner: {
    banner?: string;
    ldpUrl?: string;
    popupBanner?: string;
    popupUrl?: string;
  };
  configInterviewVersion: string;
  configCourseProducts: {courseId: number; productId: number}[];
  configBottomBarIcon: {index: number; title: string; icon: string}[];
  configSignUpPhoto: string;
};
