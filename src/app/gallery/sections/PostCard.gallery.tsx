/*
 * Fills a gallery section with whole post cards, one entry for each sample in cards and two
 * special cases. The function card turns a post into a component without props, which the gallery
 * can render like the handwritten entries.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {PostCard} from '@/components/PostCards';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme';
import {cards} from '../cardSamples';
import type {Section} from '../section';

const traits = {tab_name: 'discover', box_name: 'gallery'};

const Frame = ({children}: {children: ReactNode}) => <View style={styles.card}>{children}</View>;

const card = (post: PostRecord) => () => (
  <Frame>
    <PostCard post={post} index={0} analyticsTraits={traits} listName="Gallery" />
  </Frame>
);

/**
 * The copy gets its own id and zeroed counts, so the sample that it spreads stays as it was.
 */
const draft = {...cards['With a photo'], id: 1, numberLike: 0, numberComment: 0, comments: []};

/**
 * The signed-in user's entry builds its post inside the arrow, so Storage.user is read at render
 * and not at module load.
 */
export const WholePostCards: Section = {
  ...Object.fromEntries(Object.entries(cards).map(([name, post]) => [name, card(post)])),
  'Of the signed-in user': () => card({...draft, id: 3012, user: Storage.user})(),
  'Being uploaded, without a footer': () => (
    <Frame>
      <PostCard post={draft} index={0} isUploadingPost showFooter={false} />
    </Frame>
  ),
};

const styles = StyleSheet.create({card: {marginHorizontal: -16, backgroundColor: Colors.ink50}});
