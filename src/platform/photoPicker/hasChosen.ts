import type {ImagePickerResult} from 'expo-image-picker';

/** Tells whether the open library has been left with a choice. */
export const hasChosen = async (launching: Promise<ImagePickerResult>) =>
  !(await launching).canceled;
