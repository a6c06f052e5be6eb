/*
 * Shows a drawing and a sentence in place of a deleted post, with the start of its text as its
 * name.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {firstOf} from '@/utils/texts';

const drawing = require('@assets/imgs/empty/empty-post.webp');
const LONGEST = 10;

/** In place of a post that has been deleted; `content` tells which one it was. */
export function PostDeleted({content}: {content: string}) {
  // Nine characters or fewer stay whole; longer text goes through firstOf and gets dots. An empty
  // text stays empty, which picks the sentence without a name below.
  const name = content.length < LONGEST ? content : `${firstOf(content, LONGEST)}...`;
  return (
    <View style={styles.box}>
      <Image source={drawing} contentFit="contain" style={styles.drawing} />
      <Text style={styles.text}>
        {name ? `Bài viết “${name}” \n đã bị xoá` : 'Bài viết này đã bị xoá'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: Colors.white500,
  },
  drawing: {width: 120, height: 120, marginBottom: 12},
  text: {...Typography['20m'], color: Colors.ink900, textAlign: 'center'},
});
