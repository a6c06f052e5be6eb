// The ways from the onboarding's questions to its end.
import type {Dispatch} from '@reduxjs/toolkit';
import {Navigation, singleScreen, startApp} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {getLinkLandingPage, type LandingLink, logOnBoardingSuccessStatus} from '@/store/onBoarding';

type LandingPage = {uri?: string; courseId?: number; courseType?: number};

export function openLandingPage(componentId: string, page: LandingPage) {
  Navigation.push(componentId, singleScreen(Screens.OnBoardingLandingPage, page)).catch(() => {});
}

/** Leaves the onboarding for the five tabs, for good. */
export function finishOnBoarding(dispatch: Dispatch, tabIndex?: number) {
  dispatch(logOnBoardingSuccessStatus());
  startApp([], tabIndex);
}

type LinkQuestion = {productLine: 'momAndBabyCare' | 'loseWeight'; skip?: boolean};

/** The page that the service wants to be shown at the end, if any. */
export const askForLandingLink = (dispatch: Dispatch, question: LinkQuestion) =>
  new Promise<LandingLink | null>(callback => {
    dispatch(getLinkLandingPage.request({...question, note: '', callback}));
  });
