import {memo, useRef} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLastCall} from '@/components/hooks/useLastCall';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {MediaSource} from '@/platform/photoPicker';
import type {AppDispatch} from '@/store';
import {Colors} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {type Media, withoutItem, withPicked} from '../Editor/draft';
import {chooseMedia} from './chooseMedia';
import {MediaAssetItem, TILE} from './MediaAssetItem';

const SCROLL_AFTER = 500;

const SOURCES: {key: MediaSource; icon: string; title: string}[] = [
  {key: 'camera', icon: 'ic-camera', title: 'Chụp ảnh ngay'},
  {key: 'photo', icon: 'ic-picture', title: 'Chọn từ thư viện ảnh'},
  {key: 'video', icon: 'ic-player-play-circle', title: 'Chọn từ thư viện video'},
];

type MediaStripProps = {
  media: Media;
  onChange: (change: (media: Media) => Media) => void;
  /** What she has picked is not there yet. */
  isTaking: boolean;
  onTaking: (isTaking: boolean) => void;
};

/** The photos or the video of a post, after the tile that adds to them. */
export const MediaStrip = memo(function MediaStrip({
  media,
  onChange,
  isTaking,
  onTaking,
}: MediaStripProps) {
  const {kind, items} = media;
  const dispatch = useDispatch<AppDispatch>();
  const strip = useRef<ScrollView>(null);
  const scrollToEnd = useLastCall(() => strip.current?.scrollToEnd(), SCROLL_AFTER);

  async function take(source: MediaSource) {
    const held = {currentAssetsCount: items.length, isVideo: kind === 'video'};
    // A video may have to come from the cloud first, and a cheap phone draws photos slowly.
    onTaking(true);
    const picked = await dispatch(chooseMedia(source, held));
    onTaking(false);
    if (picked.length === 0) return;
    onChange(media => withPicked(media, source === 'video' ? 'video' : 'photo', picked));
    scrollToEnd();
  }
  function add() {
    Keyboard.dismiss();
    const onPressOption = (source: string) => take(source as MediaSource);
    pushModal(Screens.CommentEditModal, {options: SOURCES, onPressOption}).catch(() => {});
  }
  function view(index: number) {
    const opening =
      kind === 'video'
        ? pushModal(Screens.ModalVideo, {videoUrl: items[index]?.uri ?? ''})
        : pushModal(Screens.ImageViewModal, {images: items.map(({uri}) => ({url: uri})), index});
    opening.catch(() => {});
  }

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.strip}
    >
      <Button
        aria-label="Thêm ảnh hoặc video"
        // A second pick may arrive before the first, which would then take its place.
        disabled={isTaking}
        onPress={add}
        style={styles.add}
      >
        {isTaking ? (
          <ProgressBar color={Colors.primaryA500} />
        ) : (
          <Icon source={IconAssets.camera2} width={32} height={32} fill={Colors.primaryA500} />
        )}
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
