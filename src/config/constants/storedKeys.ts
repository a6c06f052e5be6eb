// Keys under which features keep values on the device. Each says whose the value is.

/** A logout removes what is stored under these. */
export const KEYS_OF_USER: string[] = [];

function ofUser(key: string) {
  KEYS_OF_USER.push(key);
  return key;
}

const ofPhone = (key: string) => key;

export const USER_APP_ID_KEY_STORE = ofUser('USER_APP_ID');
export const SEARCH_HISTORY_DATA = ofUser('searchHistoryData');
export const KEY_SHOW_MODAL_TOOLTIP = ofPhone('KEY_SHOW_MODAL_TOOLTIP_ASYNC_STORAGE');
/** The onboarding category that narrows the course suggestions, as JSON. */
export const ON_BOARDING_CATEGORY_KEY = ofUser('onBoardingCate');
/** The finished lessons and practices whose points the service hasn't answered for, as JSON. */
export const UNPAID_COMPLETIONS = ofUser('UNPAID_COMPLETIONS');
/** Names the sudoku that is running; its other entries mean nothing without it. */
export const RUNNING_SUDOKU_KEY = ofUser('sudokuGame');
/** The time at which the store's review prompt was asked for. */
export const ASKED_FOR_REVIEW = ofPhone('in_App_Review');
export const ASKED_TO_NOTIFY = ofPhone('ASKED_TO_NOTIFY');
