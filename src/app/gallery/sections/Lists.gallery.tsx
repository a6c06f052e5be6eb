/*
 * Samples of the pieces around a list: a scrolling tab bar, a list that tracks which posts are
 * seen, the empty states and the end mark. The tab bar keeps its active index here, and the
 * tracked list runs on six fixed posts.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {EmptyList, ListEnd, ScrollableTabBar} from '@/components/elements';
import {TrackPostList} from '@/components/lists/tracked';
import {Colors, Typography} from '@/theme';
import type {Section} from '../section';

const tabs = [
  'Tất cả',
  'Dinh dưỡng',
  'Thai giáo',
  'Chăm sóc bé',
  'Sức khoẻ mẹ',
  'Đồ dùng',
  'Góc tâm sự',
].map(title => ({title}));

/**
 * The callback's first argument is not needed; the index comes second.
 */
function Tabs() {
  const [active, setActive] = useState(0);
  return (
    <ScrollableTabBar
      data={tabs}
      activeTabIndex={active}
      onChangeTab={(_, index) => setActive(index)}
    />
  );
}

const sponsored = {
  id: 1,
  title: 'Bài được tài trợ, có hai sản phẩm',
  ads: {id: 5, type: 1},
  products: [
    {id: 11, name: 'Sữa bầu'},
    {id: 12, name: 'Gối ngủ'},
  ],
};
/**
 * The ids run from 1 to 6 without a repeat, as the key extractor relies on them. In the 240 point
 * frame only one post of 200 fits whole, so scrolling brings others into view.
 */
const posts = [sponsored, ...[2, 3, 4, 5, 6].map(id => ({id, title: `Bài viết ${id}`}))];

/** Logs which of its posts come into view, and for how long. */
const SeenPosts = () => (
  <View style={styles.frame}>
    <TrackPostList
      listName="gallery"
      data={posts}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) => <Text style={styles.post}>{item.title}</Text>}
    />
  </View>
);

/**
 * Gives a label and component pair. The const assertion types it as a tuple, the shape that
 * Object.fromEntries expects of an entry.
 */
const emptyOf = (type: string) => [`EmptyList, ${type}`, () => <EmptyList type={type} />] as const;

export const Lists: Section = {
  ScrollableTabBar: Tabs,
  TrackPostList: SeenPosts,
  ...Object.fromEntries(
    ['post', 'user', 'picture', 'comment', 'product', 'cart', 'coupon', 'course'].map(emptyOf),
  ),
  ListEnd: () => <ListEnd />,
};

const styles = StyleSheet.create({
  frame: {height: 240, backgroundColor: Colors.black50},
  post: {...Typography['16r'], height: 200, padding: 16, color: Colors.ink900},
});
