import type {ImageStyle} from 'expo-image';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Image} from './Image';
import {useImageRatio} from './useImageRatio';

type ResizeImageProps = {
  url?: string;
  width: number;
  /** The style of the empty view that stands for a missing picture. */
  style?: StyleProp<ViewStyle>;
  stylesImage?: StyleProp<ImageStyle>;
};

/** A picture as wide as it is told and as high as its own shape asks. */
export function ResizeImage({url, width, style, stylesImage}: ResizeImageProps) {
  const ratio = useImageRatio(url);
  if (!url) return <View style={style} />;
  if (!ratio) {
    return (
      <View style={[styles.waiting, {width, height: width}]}>
        <ProgressBar style={styles.spinner} />
      </View>
    );
  }
  return (
    <Image
      source={{uri: url}}
      style={[styles.picture, {width, height: width / ratio}, stylesImage]}
    />
  );
}

const styles = StyleSheet.create({
  waiting: {alignItems: 'center', justifyContent: 'center'},
  spinner: {height: 30},
  picture: {marginVertical: 12},
});
