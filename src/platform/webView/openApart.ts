import {openBrowserAsync} from 'expo-web-browser';
import {Platform} from 'react-native';

/**
 * Android's web view gives every page the microphone and the camera once the application may use them.
 * There a page that nobody vouches for belongs in the system's browser.
 */
export const canHoldForeignPages = Platform.OS !== 'android';

/** Opens the page in the system's browser, over the application. */
export function openApart(address: string) {
  openBrowserAsync(address).catch(() => {});
}
