import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen';

/** Keeps the splash screen until `hideSplash`. To be called before anything is drawn. */
export const keepSplash = (): void => void preventAutoHideAsync().catch(() => {});
export const hideSplash = (): void => void hideAsync().catch(() => {});
