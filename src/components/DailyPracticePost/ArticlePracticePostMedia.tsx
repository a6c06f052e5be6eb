import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {ProgressBar} from '@/components/elements';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';

/** Type 1 holds Markdown, type 2 the address of a picture. */
export type ArticleBlock = {type: number; content: string};
const PICTURE = 2;

type ArticlePracticePostMediaProps = {
  content: ArticleBlock[];
  mediaWidth?: number;
  mediaHeight?: number;
  btnPlaySize?: number;
};

/** The first picture of an article; one taller than wide is cut to a square. */
export function ArticlePracticePostMedia({
  content,
  mediaWidth,
  mediaHeight,
  btnPlaySize = 80,
}: ArticlePracticePostMediaProps) {
  const window = useWindowDimensions();
  const [ratio, setRatio] = useState<number>();
  const picture = content.find(({type}) => type === PICTURE)?.content;
  if (!isLink(picture)) return null;

  const width = mediaWidth ?? window.width - 34;
  const height = mediaHeight || (ratio && width * Math.min(ratio, 1));
  return (
    <View style={{width, height: height ?? (window.width - 34) / 2}}>
      <Image
        source={picture}
        onLoad={({source}) => setRatio(source.height / source.width)}
        style={[StyleSheet.absoluteFill, styles.picture]}
      />
      {height ? <VideoIndicator size={btnPlaySize} /> : <ProgressBar style={styles.waiting} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {backgroundColor: Colors.ink50},
  waiting: {backgroundColor: Colors.white500},
});
