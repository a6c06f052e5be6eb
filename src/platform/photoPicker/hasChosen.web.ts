import type {ImagePickerResult} from 'expo-image-picker';

/** The library answers only once it has looked at the photo. Its field, the newest one, knows before. */
export const hasChosen = (launching: Promise<ImagePickerResult>) =>
  new Promise<boolean>((resolve, reject) => {
    const field = [...document.querySelectorAll<HTMLInputElement>('input[type=file]')].at(-1);
    field?.addEventListener('change', () => field.files?.length && resolve(true));
    launching.then(({canceled}) => resolve(!canceled), reject);
  });
