// The faces of the application, as style fragments. `loadFonts.ts` loads them.
export const Fonts = {
  fontBold: {fontFamily: 'Roboto-Bold'},
  fontHeavy: {fontFamily: 'Roboto-Black'},
  fontLight: {fontFamily: 'Roboto-Light'},
  fontMedium: {fontFamily: 'Roboto-Medium'},
  fontRegular: {fontFamily: 'Roboto-Regular'},
  fontSemiBold: {fontFamily: 'Roboto-SemiBold'},
} as const;
