export const TAB_ROOT_ID = 'bottom-tabs-root';

export const APP_BOTTOM_TAB_INDEX = {
  feed: 0,
  ecommerce: 1,
  study: 2,
  notification: 3,
  profile: 4,
} as const;

/** The tabs' stacks are `feed`, `ecommerce`, `study`, `notify` and `profile`, in tab order. */
export const APP_STACK_ID = {
  feed: 'StackFeed',
  ecommerce: 'StackECommere',
  study: 'StackStudy',
  notify: 'StackNotify',
  inbox: 'StackInbox',
  profile: 'StackProfile',
  onBoarding: 'OnBoarding',
  login: 'StackLogin',
  update: 'Update',
  explore: 'StackExplore',
} as const;

// Buttons of the top bar.
export const BUTTON_SETTING = 'button_setting';
export const BUTTON_BACK_TRIAL_COURSE = 'event_button';
export const BUTTON_BACK_SCREEN_SURVEY_QUESTION = 'event_back_screen_survey_question';
