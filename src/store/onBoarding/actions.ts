// Action creators of the onboarding.
import {createAction} from '@reduxjs/toolkit';
import type {OnBoardingCategory} from '@/config/remoteConfigDefaults';
import {asyncAction} from '../actions';
import type {Callbacks} from '../serviceCall';

export const setOnBoardingStatus = createAction<boolean | number | undefined>(
  'ONBOARDING/SET_ONBOARDING_STATUS',
);
export const logOnBoardingSuccessStatus = createAction('ONBOARDING/LOG_ONBOARDING_SUCCESS_STATUS');
export const selectOnBoardingVersion = createAction<number>('ONBOARDING/SELECT_VERSION');
export const selectOnBoardingCategory = createAction<OnBoardingCategory>(
  'ONBOARDING/SELECT_PRODUCT_TYPE',
);
export const selectOnBoardingDate = createAction<unknown>(
  'ONBOARDING/SELECT_CHILD_OR_MOTHER_BIRTHDAY',
);

/** The page to show at the end. The service names one or the other address, or both. */
export type LandingLink = {url?: string; courseId?: number; landingPageUrl?: string};

export type LandingLinkRequest = {
  productLine?: 'momAndBabyCare' | 'loseWeight';
  /** Counts only without a `productLine`, and `note` only beside it. */
  productType?: string;
  note?: string;
  /** The user left the last question open. */
  skip?: boolean;
  /** Called once, with null when there is no page to show. */
  callback: (link: LandingLink | null) => void;
};

export const getLinkLandingPage = asyncAction<LandingLinkRequest, LandingLink | undefined>(
  'ONBOARDING/GET_LINK_LANDING_PAGE',
  'ONBOARDING/GET_LINK_LANDING_PAGE_SUCCESS',
  'ONBOARDING/GET_LINK_LANDING_PAGE_ERROR',
);

export const autoFollowGroupFBCampaign = asyncAction<
  {facebookCampaignId: string; phone: string} & Callbacks
>(
  'ONBOARDING/AUTO_FOLLOW_GROUP_FACEBOOK_CAMPAIGN',
  'ONBOARDING/AUTO_FOLLOW_GROUP_FACEBOOK_CAMPAIGN_SUCCESS',
  'ONBOARDING/AUTO_FOLLOW_GROUP_FACEBOOK_CAMPAIGN_ERROR',
);
