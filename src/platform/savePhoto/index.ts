// Puts a photo of the web among the user's own.
import {cacheDirectory, deleteAsync, downloadAsync} from 'expo-file-system/legacy';
import {requestPermissionsAsync, saveToLibraryAsync} from 'expo-media-library/legacy';

export async function savePhoto(address: string): Promise<void> {
  // Newer systems save without the permission, so the answer decides nothing.
  await requestPermissionsAsync(true).catch(() => {});
  const {uri, status} = await downloadAsync(address, `${cacheDirectory}${Date.now()}.jpg`);
  try {
    if (status !== 200) throw new Error('The photo was not found');
    await saveToLibraryAsync(uri);
  } finally {
    await deleteAsync(uri, {idempotent: true});
  }
}
