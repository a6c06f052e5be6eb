import {BottomSheetModal} from '@gorhom/bottom-sheet';
import {type RefObject, useMemo} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {Button} from '@/components/elements/Button';
import {Picture} from '@/components/images/Picture';
import {SheetBackdrop} from '@/components/modals/SheetBackdrop';
import type {MediaSource, PickedMedia} from '@/platform/photoPicker';
import type {AppDispatch} from '@/store';
import {Typography} from '@/theme';
import {chooseMedia, type HeldMedia, refreshPermissions} from './chooseMedia';

const HEIGHT = 226;

const CHOICES = [
  {id: 'camera', name: 'Chụp ảnh ngay', icon: require('@assets/icons/composer/camera.webp')},
  {id: 'photo', name: 'Chọn từ thư viện ảnh', icon: require('@assets/icons/composer/photo.webp')},
  {id: 'video', name: 'Chọn từ thư viện video', icon: require('@assets/icons/composer/video.webp')},
] as const;

type MediaPickerBottomSheetProps = HeldMedia & {
  refBottomSheet: RefObject<BottomSheetModal | null>;
  onMediaAssetsSelected: (kind: 'photo' | 'video', items: PickedMedia[]) => void;
};

/** Offers the camera and the libraries. The permissions are read anew whenever it has gone down. */
export function MediaPickerBottomSheet({
  refBottomSheet,
  onMediaAssetsSelected,
  ...held
}: MediaPickerBottomSheetProps) {
  const dispatch = useDispatch<AppDispatch>();
  const {bottom} = useSafeAreaInsets();
  const snapPoints = useMemo(() => [HEIGHT + bottom], [bottom]);

  async function choose(source: MediaSource) {
    const items = await dispatch(chooseMedia(source, held));
    if (items.length === 0) return;
    refBottomSheet.current?.dismiss();
    onMediaAssetsSelected(source === 'video' ? 'video' : 'photo', items);
  }

  return (
    <BottomSheetModal
      ref={refBottomSheet}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      accessible={false}
      backdropComponent={SheetBackdrop}
      onDismiss={() => dispatch(refreshPermissions())}
    >
      {CHOICES.map(({id, name, icon}) => (
        <Button
          key={id}
          label={name}
          hitSlop={{}}
          labelStyle={Typography['16r']}
          onPress={() => choose(id)}
          style={styles.choice}
        >
          <Picture source={icon} style={styles.icon} />
        </Button>
      ))}
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  choice: {height: 60, justifyContent: 'flex-start', gap: 16, paddingHorizontal: 16},
  icon: {width: 48, height: 48},
});
