// One review in a list. A tap opens it as a post, where it can be discussed.
import {memo} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {getPostContent, type ListTraits, setSourceEvent, useAnalytics} from '@/analytics';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {Avatar} from '@/components/images/Avatar';
import {pushToUserProfile} from '@/navigation/pushes';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {LinkedPicture} from '../LinkedPicture';
import {HorizontalProductItem} from '../listItems/HorizontalProductItem';
import {StarBadge} from './StarBadge';

type ReviewItemProps = {
  post: PostRecord;
  star?: number | null;
  /** It counts from 0. */
  index: number;
  listName: string;
  analyticsTraits?: ListTraits | null;
  /** Runs before the post opens. */
  onPressItem?: () => void;
  hideProduct?: boolean;
  /** Only the author's name can be pressed. */
  disable?: boolean;
};

export const discussionsText = (count?: number | null) => `${count || ''} thảo luận`;

export const ReviewItem = memo(function ReviewItem({
  post,
  star,
  index,
  listName,
  analyticsTraits,
  onPressItem,
  hideProduct,
  disable,
}: ReviewItemProps) {
  const analytics = useAnalytics();
  const {user} = post;
  const photos = listOf(post.images).flatMap(image => image?.url || []);
  const product = hideProduct ? undefined : listOf(post.products)[0];

  function openPost() {
    const traits = {
      ...analyticsTraits,
      position: String(index + 1),
      ad_id: String(post.ads?.id ?? ''),
      ad_type: String(post.ads?.type ?? ''),
      post_id: String(post.id),
      ...getPostContent(post),
    };
    onPressItem?.();
    analytics.post('post_click', traits);
    const props = {postId: post.id, analyticsTraits: setSourceEvent(traits)};
    openBare(Screens.PostDetail, props, 'Bài viết');
  }

  return (
    <View role="article" style={styles.item}>
      <View style={styles.row}>
        <Avatar source={{uri: user?.avatar ?? ''}} owner={user?.id} size={32} />
        <View style={styles.body}>
          <TapArea role="link" disabled={disable} onPress={openPost}>
            <View style={styles.bubble}>
              <Text style={styles.text}>{post.content}</Text>
              {photos.length > 0 && (
                <ScrollView
                  horizontal
                  showsHorizontalScrollIndicator={false}
                  contentContainerStyle={styles.photos}
                >
                  {photos.map((url, place) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: a photo is its place in the row
                    <LinkedPicture key={place} url={url} style={styles.photo} />
                  ))}
                </ScrollView>
              )}
            </View>
            <View style={styles.footer}>
              <TimeAgo date={post.createdAt ?? 0} style={styles.note} />
              <Text style={styles.note}>{discussionsText(post.numberComment)}</Text>
            </View>
          </TapArea>
          {/* The name lies over the bubble, since one control must not hold another. */}
          <View style={styles.author}>
            <TapArea
              role="link"
              onPress={() => user?.id && pushToUserProfile({id: user.id})}
              style={styles.nameArea}
            >
              <Text numberOfLines={1} style={styles.name}>
                {user?.name}
              </Text>
            </TapArea>
            <StarBadge star={star} />
          </View>
        </View>
      </View>
      {product && (
        <HorizontalProductItem
          data={product}
          index={0}
          listName={listName}
          analyticsTraits={analyticsTraits}
          containerStyle={styles.product}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  item: {gap: 8, paddingHorizontal: 16, paddingVertical: 6, backgroundColor: Colors.white500},
  row: {flexDirection: 'row', gap: 8},
  body: {flex: 1},
  bubble: {gap: 8, padding: 10, paddingTop: 34, borderRadius: 12, backgroundColor: Colors.gray6},
  author: {
    position: 'absolute',
    top: 8,
    left: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'box-none',
  },
  nameArea: {flexShrink: 1},
  name: {...Typography['14m'], color: Colors.ink900},
  text: {...Typography['14r'], color: Colors.ink900},
  photos: {gap: 6},
  photo: {width: 72, height: 72, borderRadius: 6},
  footer: {flexDirection: 'row', gap: 16, paddingHorizontal: 10, paddingTop: 4},
  note: {...Typography['12r'], color: Colors.ink400},
  product: {backgroundColor: Colors.gray6},
});
