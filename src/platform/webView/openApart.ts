import {openBrowserAsync} from 'expo-web-browser';
import {Platform} from 'react-native';

/**
 * Android's web view gives every page the microphone and the camera once the application may use them.
 * There a page that nobody vouches for opens in the system's browser, over the application. Returns
 * false where a web view is safe.
 */
export function openApart(address: string): boolean {
  if (Platform.OS !== 'android') return false;
  openBrowserAsync(address).catch(() => {});
  return true;
}
