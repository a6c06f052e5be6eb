// The camera and the microphone, for a video call inside a web page.
import {getRecordingPermissionsAsync, requestRecordingPermissionsAsync} from 'expo-audio';
import {checkPermission, openSettings, requestPermission} from '.';

/** What only the system's settings can allow leads there. The page copes with a refusal itself. */
export async function askForCallPermissions(): Promise<void> {
  const [camera, microphone] = await Promise.all([
    checkPermission('camera'),
    getRecordingPermissionsAsync(),
  ]);
  if (camera === 'blocked' || (!microphone.granted && !microphone.canAskAgain)) openSettings();
  // The system asks one question at a time.
  if (camera === 'denied') await requestPermission('camera');
  if (!microphone.granted && microphone.canAskAgain) await requestRecordingPermissionsAsync();
}
