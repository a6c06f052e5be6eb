/*
 * Shows a picture with an animation over its frame while it loads; one flag, switched by the
 * image's own load events, connects the two.
 */
import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import {Image} from '@/components/images/Image';
import {Animations} from '@/theme/animations';

/**
 * The opacity applies to the picture alone, so a faded picture still has a fully visible loader.
 * The style goes to the frame and must give it a size, because the picture is positioned
 * absolutely.
 */
type BabyPictureProps = {source: string; opacity?: number; style?: StyleProp<ViewStyle>};

/** Key it by its address: until a picture has loaded, a baby turns in its place. */
export function BabyPicture({source, opacity, style}: BabyPictureProps) {
  // Starts as true so that the loader is there from the first render, before the image reports
  // anything.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={[styles.frame, style]}>
      <Image
        source={source}
        contentFit="contain"
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
        style={[StyleSheet.absoluteFill, {opacity}]}
      />
      {isLoading && (
        <View role="status" aria-label="Đang tải">
          <VectorAnimation source={Animations.LOADING_BABY} style={styles.loading} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {alignItems: 'center', justifyContent: 'center'},
  loading: {width: 100, height: 100},
});
