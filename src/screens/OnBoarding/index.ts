// The questions of the onboarding, which load in one piece: the next page opens at once.
export {OnBoardingSelectCategories} from './OnBoardingSelectCategories';
export {OnBoardingSelectStatus} from './OnBoardingSelectStatus';
