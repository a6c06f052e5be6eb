// Keys under which features keep values on the device.
export const USER_APP_ID_KEY_STORE = 'USER_APP_ID';
export const SEARCH_HISTORY_DATA = 'searchHistoryData';
export const KEY_SHOW_MODAL_TOOLTIP = 'KEY_SHOW_MODAL_TOOLTIP_ASYNC_STORAGE';
/** The onboarding category that narrows the course suggestions, as JSON. */
export const ON_BOARDING_CATEGORY_KEY = 'onBoardingCate';
/** The finished lessons and practices whose points the service hasn't answered for, as JSON. */
export const UNPAID_COMPLETIONS = 'UNPAID_COMPLETIONS';
/** Names the sudoku that is running; its other entries mean nothing without it. */
export const RUNNING_SUDOKU_KEY = 'sudokuGame';
