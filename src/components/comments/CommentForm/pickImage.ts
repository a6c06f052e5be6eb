import type {NewComment} from '@/api/posts';
import {pickPhoto} from '@/platform/photoPicker';

/** The one photo of a comment, or nothing when she has cancelled. */
export async function pickImage(): Promise<NewComment['image']> {
  const photo = await pickPhoto();
  return photo && {...photo, ratio: photo.width / photo.height};
}
