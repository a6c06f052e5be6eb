import {Image} from 'expo-image';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';

type ThumbnailProps = {uri?: string | null; size: number; style?: StyleProp<ViewStyle>};

/** The small picture of a product or a topic. Without a web address the frame stays empty. */
export const Thumbnail = ({uri, size, style}: ThumbnailProps) => (
  <View style={[styles.frame, {width: size, height: size}, style]}>
    {uri && isLink(uri) ? (
      <Image source={uri} recyclingKey={uri} style={StyleSheet.absoluteFill} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
});
