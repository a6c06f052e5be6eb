import {isAvailableAsync, requestReview} from 'expo-store-review';

/** Asks the store for its prompt to rate the application. The store decides whether it shows. */
export async function requestStoreReview(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
