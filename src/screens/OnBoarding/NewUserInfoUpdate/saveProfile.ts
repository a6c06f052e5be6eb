/*
 * Stores a new user's profile: first the photo, if there is one, then the fields together with the
 * stored image's name. Both steps run inside one whileBusy call. A failed upload only costs the
 * photo, while a failed update comes back to the caller as a message.
 */
import {type ImageUploadResult, uploadImage} from '@/api';
import {showToast, whileBusy} from '@/navigation';
import {logEvent} from '@/platform/analytics';
import type {PickedPhoto} from '@/platform/photoPicker';
import type {AppDispatch} from '@/store';
import {update} from '@/store/profiles/update';

type NewProfile = {
  name: string;
  /** "DD/MM/YYYY", or empty. */
  birthday: string;
  photo?: PickedPhoto;
};

/** A photo that can't be stored leaves the profile without one. */
async function upload(photo: PickedPhoto): Promise<string | undefined> {
  const stored: ImageUploadResult | undefined = await uploadImage(photo).catch(() => undefined);
  // A rejected upload and an answer without an image name end the same way: a toast and undefined.
  const name = stored?.data?.image_name;
  if (!name) showToast({message: 'Không thể tải ảnh lên'});
  return name;
}

/** Resolves with why it wasn't saved, if it wasn't. */
export const saveProfile = (dispatch: AppDispatch, {name, birthday, photo}: NewProfile) =>
  whileBusy(async () => {
    // The upload has to finish first, because the update sends the name it returns.
    const avatar = photo && (await upload(photo));
    const picture = avatar ? {avatar} : {};
    logEvent('new_user_info_update', {name, birthday, ...picture});

    // "22/01/2026" becomes "2026-01-22". An empty birthday stays empty, and birthDate is then left
    // out of the fields.
    const birthDate = birthday.split('/').reverse().join('-');
    return new Promise<string | undefined>(resolve => {
      const fields = {name, ...(birthDate && {birthDate}), ...picture};
      const onError = (message?: string) => resolve(message || 'Cập nhật thất bại!');
      dispatch(update(fields, () => resolve(undefined), onError));
    });
  });
