import type {BottomSheetModal} from '@gorhom/bottom-sheet';
import {memo, useRef} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import {Button} from '@/components/elements/Button';
import {useLastCall} from '@/components/hooks/useLastCall';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {PickedMedia} from '@/platform/photoPicker';
import {Colors} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {type Media, withoutItem, withPicked} from '../Editor/draft';
import {MediaAssetItem, TILE} from './MediaAssetItem';
import {MediaPickerBottomSheet} from './MediaPickerBottomSheet';

const SCROLL_AFTER = 500;

type MediaStripProps = {media: Media; onChange: (change: (media: Media) => Media) => void};

/** The photos or the video of a post, after the tile that adds to them. */
export const MediaStrip = memo(function MediaStrip({media, onChange}: MediaStripProps) {
  const {kind, items} = media;
  const sheet = useRef<BottomSheetModal>(null);
  const strip = useRef<ScrollView>(null);
  const scrollToEnd = useLastCall(() => strip.current?.scrollToEnd(), SCROLL_AFTER);

  function add() {
    Keyboard.dismiss();
    sheet.current?.present();
  }
  function take(picked: 'photo' | 'video', pickedItems: PickedMedia[]) {
    onChange(held => withPicked(held, picked, pickedItems));
    scrollToEnd();
  }
  function view(index: number) {
    const opening =
      kind === 'video'
        ? pushModal(Screens.ModalVideo, {videoUrl: items[index]?.uri ?? ''})
        : pushModal(Screens.ImageViewModal, {images: items.map(({uri}) => ({url: uri})), index});
    opening.catch(() => {});
  }

  return (
    <>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.strip}
      >
        <Button aria-label="Thêm ảnh hoặc video" onPress={add} style={styles.add}>
          <Icon source={IconAssets.camera2} width={32} height={32} fill={Colors.primaryA500} />
        </Button>
        {items.map((asset, index) => (
          <MediaAssetItem
            // biome-ignore lint/suspicious/noArrayIndexKey: the same photo may be picked twice
            key={`${index}-${asset.uri}`}
            asset={asset}
            index={index}
            onPressViewAsset={view}
            onPressDeleteAsset={() => onChange(held => withoutItem(held, asset))}
          />
        ))}
      </ScrollView>
      <MediaPickerBottomSheet
        refBottomSheet={sheet}
        currentAssetsCount={items.length}
        isVideo={kind === 'video'}
        onMediaAssetsSelected={take}
      />
    </>
  );
});

const styles = StyleSheet.create({
  strip: {gap: 12, padding: 16},
  add: {
    ...TILE,
    borderStyle: 'dashed',
    borderColor: Colors.primaryB200,
    backgroundColor: Colors.primaryB50,
  },
});
