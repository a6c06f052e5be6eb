// How far the user has come with the onboarding, and the calls that belong to it.
export * from './actions';
