import type {OpenOptions} from '../support/app';

/** Opens the application for somebody who has signed in and still has the onboarding before her. */
export const beforeOnboarding = (as: OpenOptions['as'] = 'new'): OpenOptions => ({
  as,
  slices: {onBoarding: {version: 1, status: 'idle', selectedCategory: null}},
});
