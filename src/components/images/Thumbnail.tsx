import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';
import {Picture} from './Picture';

type ThumbnailProps = {uri?: string | null; size: number; style?: StyleProp<ViewStyle>};

/** The small picture of a product or a topic. Without a web address the frame stays empty. */
export const Thumbnail = ({uri, size, style}: ThumbnailProps) => (
  <View style={[styles.frame, {width: size, height: size}, style]}>
    {isLink(uri) && <Picture source={{uri}} style={styles.picture} />}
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
  picture: {width: '100%', height: '100%'},
});
