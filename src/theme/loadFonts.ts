// The files behind the font families of the application.
import {loadFontFiles} from '@/platform/fonts';

let loading: Promise<void> | undefined;

/** Resolves when the application can draw its texts and icons; the files are fetched once a run. */
export function loadFonts(): Promise<void> {
  loading ??= loadFontFiles({
    first: {
      'Roboto-Regular': require('@assets/fonts/Roboto-Regular.ttf'),
      icomoon: require('@assets/fonts/icomoon.ttf'),
      Ionicons: require('@assets/fonts/Ionicons.ttf'),
    },
    next: {
      'Roboto-Medium': require('@assets/fonts/Roboto-Medium.ttf'),
      'Roboto-Bold': require('@assets/fonts/Roboto-Bold.ttf'),
    },
    others: {
      'Roboto-SemiBold': require('@assets/fonts/Roboto-SemiBold.ttf'),
      'Roboto-Light': require('@assets/fonts/Roboto-Light.ttf'),
      'Roboto-Black': require('@assets/fonts/Roboto-Black.ttf'),
    },
  });
  return loading;
}
