/*
 * Shows an article's first picture with a video indicator over it. The size comes from the props
 * where they are given, and otherwise from the window and the picture's own ratio, which is known
 * only after loading. Until there is a height, a progress bar covers a box of provisional size.
 */
import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {ArticleBlock} from '@/api/practice/records';
import type {Sent} from '@/api/records';
import {ProgressBar} from '@/components/elements';
import {Image} from '@/components/images/Image';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';

const PICTURE = 2;

type ArticlePracticePostMediaProps = {
  content: Sent<ArticleBlock>[];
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
  // Height divided by width, undefined until the picture has loaded.
  const [ratio, setRatio] = useState<number>();
  const picture = content.find(block => block?.type === PICTURE)?.content;
  if (!isLink(picture)) return null;

  const width = mediaWidth ?? window.width - 34;
  // With a window 434 wide the width is 400: a picture of 1000 by 500 gets a height of 200, and
  // one of 1000 by 1500 is held to 400. A mediaHeight of 0 counts as not given.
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
