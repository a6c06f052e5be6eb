import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ReviewImage} from '@/api/reviews/records';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {discussionsText} from '@/components/products/reviews/ReviewItem';
import {StarBadge} from '@/components/products/reviews/StarBadge';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

const MOST_LETTERS = 100;

/** One photo, with the beginning of its review over its lower edge. */
export function ReviewItemDetail({item: {url, post, review}}: {item: ReviewImage}) {
  const letters = [...(post?.content ?? '')];
  const isCut = letters.length > MOST_LETTERS;

  function openPost() {
    if (post?.id) openBare(Screens.PostDetail, {postId: post.id, shouldLoadPost: true}, 'Bài viết');
  }

  return (
    <View style={styles.page}>
      <LinkedPicture url={url} contentFit="contain" style={styles.photo} />
      <View style={[styles.band, {paddingBottom: useSafeAreaInsets().bottom + 16}]}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {post?.user?.name}
          </Text>
          <StarBadge star={review?.star} />
          <FontIcon name="ic-time" size={14} color={Colors.white400} style={styles.clock} />
          <TimeAgo date={post?.createdAt ?? 0} hasSuffix={false} style={styles.age} />
        </View>
        {letters.length > 0 && (
          <Text numberOfLines={3} style={styles.text}>
            {`${letters.slice(0, MOST_LETTERS).join('')}${isCut ? '...' : ''}`}
          </Text>
        )}
        {isCut && (
          <Button
            label="Xem thêm"
            onPress={openPost}
            style={styles.link}
            labelStyle={styles.name}
          />
        )}
        <Button
          icon="ic-chat"
          iconSize={18}
          iconColor={Colors.white500}
          label={discussionsText(post?.numberComment)}
          onPress={openPost}
          style={[styles.link, styles.discuss]}
          labelStyle={styles.text}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  photo: {width: '100%', height: '100%'},
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 6,
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  name: {...Typography['14b'], flexShrink: 1, color: Colors.white500},
  clock: {marginLeft: 'auto'},
  age: {...Typography['12r'], color: Colors.white400},
  text: {...Typography['14r'], color: Colors.white500},
  link: {alignSelf: 'flex-start'},
  discuss: {marginTop: 10},
});
