// The page of an assistant: its header, then lists of posts. They are the rows of one long list, so
// that only the posts in view are drawn and reported as seen.
import type {ListRenderItem} from '@shopify/flash-list';
import {type ReactElement, useContext, useMemo} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Context} from '@/analytics';
import {useIsShown} from '@/api/posts/hidden';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {BottomInset} from '@/components/elements/BottomInset';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {FlashList} from '@/components/lists/FlashList';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {useSightings} from '@/components/lists/tracked/useSightings';
import {reportPost} from '@/components/lists/tracked/withPostImpression';
import {PostCard} from '@/components/PostCards';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {Colors, Typography} from '@/theme';

/**
 * One block of the page. The `boxName` starts the key of every row made from it, so two sections
 * of the same page must not share one.
 */
export type PostSection = {
  title?: string;
  /** Nothing while the posts are loading, and null when they could not be read. */
  listData?: PostRecord[] | null;
  /**
   * Called by the row that stands in for a list that could not be read.
   */
  onRetry: () => void;
  /**
   * Without it a list that was read and has nothing to show adds no row of its own, so at most the
   * title remains.
   */
  isShowEmpty?: boolean;
  /** What the events call the list. */
  boxName: string;
  listName?: string;
};

/**
 * A line of the long list, told apart by `type`. Each row carries its section, which lets
 * `renderRow` find the title, the retry handler and the names for events without closing over the
 * component.
 */
type Row = {key: string; section: PostSection} & (
  | {type: 'title' | 'loading' | 'failed' | 'empty'}
  | {type: 'post'; post: PostRecord; index: number}
);

/**
 * Flattens a section into rows. With `boxName` "a", a title and posts 7, 8 and 9 of which 8 is
 * hidden, it gives "a-title", then "a-7" at index 0 and "a-9" at index 1.
 */
function rowsOf(section: PostSection, isShown: (post: PostRecord) => boolean): Row[] {
  const {title, listData, isShowEmpty, boxName} = section;
  // Filtering comes before numbering, so an index counts shown posts only, and a list whose posts
  // are all hidden counts as empty. The rows below still test `listData` itself, because `posts`
  // cannot tell loading from failure.
  const posts = listOf(listData).filter(isShown);
  // Gives one row or none, ready to be spread. A section asks for each type once, so the type is
  // enough to keep the key unique within it.
  const rowIf = (isShown: unknown, type: 'title' | 'loading' | 'failed' | 'empty') =>
    isShown ? [{type, section, key: `${boxName}-${type}`}] : [];
  // Undefined, null and a list exclude one another, so at most one of the loading, failed and
  // empty rows appears.
  return [
    ...rowIf(title, 'title'),
    ...rowIf(listData === undefined, 'loading'),
    ...rowIf(listData === null, 'failed'),
    ...rowIf(isShowEmpty && listData && posts.length === 0, 'empty'),
    ...posts.map(
      (post, index): Row => ({type: 'post', section, post, index, key: `${boxName}-${post.id}`}),
    ),
  ];
}

/**
 * Shared by the card and the report of a seen post, so that both name the same place. The default
 * name applies when `listName` is undefined.
 */
const placeOf = ({boxName, listName = 'Trợ lý'}: PostSection) => ({
  listName,
  analyticsTraits: {ad_type: null, ad_id: null, position: null, tab_name: null, box_name: boxName},
});

/**
 * Stands outside the component, so its identity stays the same between renders. The separator
 * belongs to the post below it; index 0 starts anew in each section, so none is drawn right under
 * a title.
 */
const renderRow: ListRenderItem<Row> = ({item: row}) => {
  if (row.type === 'post') {
    return (
      <>
        {row.index > 0 && <ItemSeparator />}
        <PostCard post={row.post} index={row.index} {...placeOf(row.section)} />
      </>
    );
  }
  if (row.type === 'loading') return <ProgressBar style={styles.loading} />;
  if (row.type === 'failed') return <LoadFailedRow onRetry={row.section.onRetry} />;
  if (row.type === 'empty') return <EmptyList type="post" />;
  return (
    <Text role="heading" style={styles.title}>
      {row.section.title}
    </Text>
  );
};

type ListPostAssistantProps = {
  header: ReactElement;
  sections: PostSection[];
  isRefreshing: boolean;
  onRefresh: () => void;
};

export function ListPostAssistant({
  header,
  sections,
  isRefreshing,
  onRefresh,
}: ListPostAssistantProps) {
  const client = useContext(Context);
  const isShown = useIsShown();
  // A new array in `sections` rebuilds all rows, so the memo helps only while the caller keeps the
  // same array between renders.
  const rows = useMemo(
    () => sections.flatMap(section => rowsOf(section, isShown)),
    [sections, isShown],
  );
  const tracking = useSightings<Row>({
    data: rows,
    // The same key as in `keyExtractor`, so a sighting and a drawn row mean the same thing.
    idOf: row => row.key,
    isOn: client !== null,
    // Titles, bars and notices are sighted like other rows, but only posts are reported.
    onSeen: (threshold, sightings) => {
      for (const {item: row} of sightings) {
        if (!client || row.type !== 'post') continue;
        reportPost(client, threshold, {post: row.post, index: row.index, ...placeOf(row.section)});
      }
    },
  });

  // `getItemType` makes the list reuse a cell only for a row of the same type, so a post card is
  // not rebuilt out of a title.
  return (
    <FlashList
      data={rows}
      renderItem={renderRow}
      keyExtractor={row => row.key}
      getItemType={row => row.type}
      ListHeaderComponent={header}
      ListFooterComponent={BottomInset}
      maintainVisibleContentPosition={{disabled: true}}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
      {...tracking}
    />
  );
}

const styles = StyleSheet.create({
  title: {
    ...Typography['16b'],
    paddingHorizontal: 16,
    paddingVertical: 12,
    color: Colors.ink900,
    backgroundColor: Colors.ink50,
  },
  loading: {height: 100},
});
