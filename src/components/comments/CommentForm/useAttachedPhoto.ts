import {useState} from 'react';
import type {NewComment} from '@/api/posts';
import {pickPhoto} from '@/platform/photoPicker';

/** The one photo of a comment. A new pick replaces it; a cancelled one changes nothing. */
export function useAttachedPhoto(onPicked: () => void) {
  const [image, setImage] = useState<NonNullable<NewComment['image']>>();
  return {
    image,
    attach: setImage,
    remove: () => setImage(undefined),
    async pick() {
      const photo = await pickPhoto();
      if (!photo) return;
      setImage({...photo, ratio: photo.width / photo.height});
      onPicked();
    },
  };
}
