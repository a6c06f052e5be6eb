import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useIsOpen} from '@/components/hooks/useIsOpen';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {pushModal, requireLogin, showToast} from '@/navigation';
import {pickPhoto} from '@/navigation/pickPhoto';
import {Screens} from '@/navigation/Screens';
import {uploadBabyAvatar} from '@/store/family/actions';
import {selectYoungestChild} from '@/store/family/slices';

/** Asks for the youngest child's birthday and gender. */
export const askForBaby = () =>
  requireLogin(() => pushModal(Screens.ModalUpdateInfoBaby).catch(() => {}));

/**
 * The photo of the youngest child, and the way to another one. A new photo shows while it is
 * uploaded, and gives way to the old one when that fails. Without a child, one is asked for first.
 */
export function useBabyPhoto() {
  const dispatch = useDispatch();
  const child = useSelector(selectYoungestChild);
  const [uploading, setUploading] = useState<string>();
  const isOpen = useIsOpen();

  const change = usePressDebounce(async () => {
    if (!child?.id) return askForBaby();
    const photo = await pickPhoto();
    if (!photo || !isOpen()) return;
    setUploading(photo.uri);
    function done(isStored: boolean) {
      setUploading(latest => (latest === photo?.uri ? undefined : latest));
      if (!isStored) showToast({message: 'Cập nhật thông tin con thất bại'});
    }
    dispatch(uploadBabyAvatar(photo, child.id, done));
  });

  return {image: uploading ?? child?.image, isUploading: Boolean(uploading), change};
}
