import {useState} from 'react';
import {type PickedPhoto, pickPhoto} from '@/platform/photoPicker';

export type AttachedPhoto = PickedPhoto & {ratio: number};

/** The one photo of a comment. A new pick replaces it; a cancelled one changes nothing. */
export function useAttachedPhoto(onPicked: () => void) {
  const [image, setImage] = useState<AttachedPhoto>();
  return {
    image,
    remove: () => setImage(undefined),
    async pick() {
      const photo = await pickPhoto();
      if (!photo) return;
      setImage({...photo, ratio: photo.width / photo.height});
      onPicked();
    },
  };
}
