// What the user allows the application to do with the camera and the photo library.
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import {Linking} from 'react-native';

type Permission = 'camera' | 'gallery';

/** "denied" can be asked for again; only the system's settings can change "blocked". */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

function statusOf({granted, canAskAgain, accessPrivileges}: MediaLibraryPermissionResponse) {
  if (accessPrivileges === 'limited') return 'limited';
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const checkPermission = async (permission: Permission): Promise<PermissionStatus> =>
  statusOf(
    await (permission === 'camera'
      ? getCameraPermissionsAsync()
      : getMediaLibraryPermissionsAsync()),
  );

/** Shows the system's question, where the system still asks it. */
export const requestPermission = async (permission: Permission): Promise<PermissionStatus> =>
  statusOf(
    await (permission === 'camera'
      ? requestCameraPermissionsAsync()
      : requestMediaLibraryPermissionsAsync()),
  );

/** Opens the application's page of the system's settings. A browser has none. */
export async function openSettings(): Promise<void> {
  await Linking.openSettings?.().catch(() => {});
}
