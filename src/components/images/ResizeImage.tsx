import {Image, type ImageStyle} from 'expo-image';
import {useEffect, useState} from 'react';
import {Image as PlainImage, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';

type ResizeImageProps = {
  url?: string;
  width: number;
  /** The style of the empty view that stands for a missing picture. */
  style?: StyleProp<ViewStyle>;
  stylesImage?: StyleProp<ImageStyle>;
};

/** A picture as wide as it is told and as high as its own shape asks. */
export function ResizeImage({url, width, style, stylesImage}: ResizeImageProps) {
  const [shape, setShape] = useState<{url: string; ratio: number}>();
  useEffect(() => {
    if (!url) return;
    let isShown = true;
    PlainImage.getSize(
      url,
      (naturalWidth, naturalHeight) => {
        if (isShown) setShape({url, ratio: naturalHeight / naturalWidth});
      },
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [url]);

  if (!url) return <View style={style} />;
  if (shape?.url !== url) {
    return (
      <View style={[styles.waiting, {width, height: width}]}>
        <ProgressBar style={styles.spinner} />
      </View>
    );
  }
  return (
    <Image
      source={{uri: url}}
      style={[styles.picture, {width, height: width * shape.ratio}, stylesImage]}
    />
  );
}

const styles = StyleSheet.create({
  waiting: {alignItems: 'center', justifyContent: 'center'},
  spinner: {height: 30},
  picture: {marginVertical: 12},
});
