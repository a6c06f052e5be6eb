/*
 * Shows the pinned posts of a class as a row of cards that scrolls sideways, under a heading with
 * an optional link to manage them. The posts are read here by class id, while the right to manage
 * comes from the caller, which knows the class.
 */
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useClassStickyPosts} from '@/api/classes/queries';
import type {Id} from '@/api/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {ClassStickyPostItem} from '../ClassStickyPostItem';

type ClassStickyContentProps = {classId: Id; allowToSetStickyPost: boolean};

/** The pinned posts. Whoever may manage them sees the block also while there are none. */
export function ClassStickyContent({classId, allowToSetStickyPost}: ClassStickyContentProps) {
  // The cards are 80 narrower than the window so that the next one peeks in. At a width of 400 a
  // card takes 320 after a padding of 16, and with the gap of 12 the next card shows 52.
  const {width} = useWindowDimensions();
  // The default stands in while the posts are loading or could not be read, so both cases look
  // like having none.
  const {data: posts = []} = useClassStickyPosts(classId);
  // Members without the right therefore see nothing until posts arrive, and the block then pushes
  // the content below it down.
  if (posts.length === 0 && !allowToSetStickyPost) return null;

  const manage = () => openTitled(Screens.ClassStickyManager, 'Nội dung đáng chú ý', {classId});
  // The row of cards is left out when there are no posts, which leaves a manager the heading and
  // the link.
  return (
    <View>
      <View style={styles.header}>
        <Icon source={IconAssets.pin} width={20} height={20} fill={Colors.orange400} />
        <Text role="heading" style={styles.title}>
          Đáng chú ý
        </Text>
        {allowToSetStickyPost && (
          <TapArea aria-label="Quản lý" hitSlop={12} onPress={manage} style={styles.manage}>
            <Text style={styles.manageText}>Quản lý</Text>
            <FontIcon name="ic-chevron-right" size={16} color={Colors.primaryA500} />
          </TapArea>
        )}
      </View>
      {posts.length > 0 && (
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {posts.map(post => (
            <ClassStickyPostItem key={post.id} post={post} width={width - 80} />
          ))}
        </ScrollView>
      )}
      <ItemSeparator />
    </View>
  );
}

/**
 * Aligning the cards to the start lets each keep its own height instead of stretching to the
 * tallest.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  title: {...Typography['20m'], flex: 1, color: Colors.ink900},
  manage: {flexDirection: 'row', alignItems: 'center', gap: 2},
  manageText: {...Typography['14m'], color: Colors.primaryA500},
  cards: {alignItems: 'flex-start', gap: 12, paddingHorizontal: 16, paddingBottom: 16},
});
