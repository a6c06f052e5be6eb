import {StyleSheet, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {Picture} from '@/components/images/Picture';
import type {PickedMedia} from '@/platform/photoPicker';
import {Video} from '@/platform/video';
import {Colors, theme} from '@/theme';

export const TILE = {width: 80, height: 80, borderRadius: 8, borderWidth: 1} as const;

type MediaAssetItemProps = {
  asset: PickedMedia;
  index: number;
  onPressViewAsset: (index: number) => void;
  onPressDeleteAsset: (index: number) => void;
};

/** A picked photo or video in the editor's strip. */
export function MediaAssetItem({
  asset: {uri, type},
  index,
  onPressViewAsset,
  onPressDeleteAsset,
}: MediaAssetItemProps) {
  const isVideo = type.includes('video');
  const name = isVideo ? 'video' : `ảnh ${index + 1}`;
  return (
    <View>
      <Button
        aria-label={`Xem ${name}`}
        hitSlop={{}}
        onPress={() => onPressViewAsset(index)}
        style={styles.tile}
      >
        {isVideo ? (
          <>
            <Video uri={uri} paused muted fit="cover" onError={() => {}} style={styles.frame} />
            <FontIcon name="ic-play" size={16} color={Colors.white500} style={styles.play} />
          </>
        ) : (
          <Picture source={{uri}} style={styles.picture} />
        )}
      </Button>
      <Button
        icon="ic-close"
        iconSize={12}
        iconColor={Colors.white500}
        aria-label={`Xoá ${name}`}
        onPress={() => onPressDeleteAsset(index)}
        style={styles.delete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {...TILE, overflow: 'hidden', borderColor: Colors.ink100, backgroundColor: Colors.ink50},
  frame: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  picture: {width: '100%', height: '100%'},
  play: {
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT,
  },
  delete: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: Colors.red500,
  },
});
