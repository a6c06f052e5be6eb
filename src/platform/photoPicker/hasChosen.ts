import type {ImagePickerResult} from 'expo-image-picker';
import {Platform} from 'react-native';

/**
 * Tells whether the open library has been left with a choice. An iPhone's closes at once and answers
 * only when the photo has come from iCloud, so there the cover lies below it from the start.
 */
export const hasChosen = async (launching: Promise<ImagePickerResult>) =>
  Platform.OS === 'ios' || !(await launching).canceled;
