import CookieManager from '@preeternal/react-native-cookie-manager';

/** Signs the user out of the pages that web views show. */
export async function clearWebSession(): Promise<void> {
  await CookieManager.clearAllStores();
}
