import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {Colors} from '@/theme';

type ImagePreviewProps = {
  image?: {uri?: string; ratio?: number} | null;
  onRemove: () => void;
  type?: 'image' | 'video';
  width?: number;
};

/** What is attached to a text that is being written. */
export function ImagePreview({image, onRemove, type, width = 74}: ImagePreviewProps) {
  if (!image) return null;
  return (
    <View style={styles.row}>
      <View style={{width, height: width / (image.ratio || 1)}}>
        <Image source={{uri: image.uri}} accessibilityLabel="Ảnh đính kèm" style={styles.picture} />
        {type === 'video' && <VideoIndicator size={20} />}
        <Button
          icon="ic-close"
          iconSize={16}
          aria-label="Bỏ ảnh"
          onPress={onRemove}
          style={styles.remove}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#DADADA',
  },
  picture: {width: '100%', height: '100%', borderRadius: 4, backgroundColor: Colors.black200},
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    zIndex: 100,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Colors.white500,
    ...Colors.shadow_3,
  },
});
