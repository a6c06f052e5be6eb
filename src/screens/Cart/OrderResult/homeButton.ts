/** The back button over a placed order. It leads home, so it can't have the id that pops one screen. */
export const HOME_BUTTON_ID = '_GOHOME';
