/*
 * Draws a course's posts as a list of cards, in one of two list components. If the caller hands
 * over the rest of its page, that content goes into the header of a list that scrolls the whole
 * page; otherwise the posts go into a list meant to sit inside a page. Loading, failure and
 * emptiness share the list's empty slot, so heading and footer are passed on in each of these
 * states.
 */
import type {FlashListProps, FlashListRef} from '@shopify/flash-list';
import type {ReactElement, ReactNode, Ref} from 'react';
import {useCallback} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {TrackPostList} from '@/components/lists/tracked';
import {PostsInPage} from '@/components/lists/tracked/inPage';
import {PostCard} from '@/components/PostCards/PostCard';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {blockStyles} from './look';

/**
 * The ref is an ordinary prop here. It is not picked out below, so it travels with onScroll in the
 * remaining props to whichever list is chosen.
 */
type DailyPracticeSocialProps = Pick<FlashListProps<PostRecord>, 'onScroll'> & {
  ref?: Ref<FlashListRef<PostRecord>>;
  posts: PostRecord[];
  isLoading: boolean;
  /** Only when the posts could not be had. */
  onRetry?: () => void;
  showTitle?: boolean;
  /** Whether the cards have their comments. */
  showFooter?: boolean;
  renderFooter?: ReactElement | null;
  /**
   * The rest of a page that ends in this block. The block then scrolls that page itself, so that
   * only the posts near the screen are drawn, and only those in view count as seen.
   */
  above?: ReactNode;
};

const LIST_NAME = 'Thực hành mỗi ngày';
const TRAITS = {
  ad_type: null,
  ad_id: null,
  position: null,
  tab_name: null,
  box_name: HOME_EC_BOX_NAME.dailyPracticeSocial,
};
/**
 * One shared array, so that the list's data keeps its identity from render to render while
 * loading.
 */
const NONE: PostRecord[] = [];
const keyOf = ({id}: PostRecord) => String(id);

/** The posts of a course's community. */
export function DailyPracticeSocial({
  posts,
  isLoading,
  onRetry,
  showTitle = true,
  showFooter,
  renderFooter,
  above,
  ...scrolling
}: DailyPracticeSocialProps) {
  // The function changes only with showFooter, so other renders of this block do not hand the list
  // a new item renderer.
  const renderItem = useCallback(
    ({item, index}: {item: PostRecord; index: number}) => (
      <PostCard
        post={item}
        index={index}
        listName={LIST_NAME}
        analyticsTraits={TRAITS}
        showFooter={showFooter}
      />
    ),
    [showFooter],
  );
  // The two are different component types. If the content above appears or disappears during the
  // block's life, React unmounts one list and mounts the other, and the scroll position goes with
  // it, so a caller should settle on one form.
  const PostList = above ? TrackPostList : PostsInPage;
  // The caller's props are spread first, so the fixed ones below win. While loading the data is
  // empty even if posts are already there, which brings up the progress bar. Afterwards an empty
  // list shows the retry row if onRetry was given and the plain empty notice if not; with posts
  // present, neither appears.
  return (
    <PostList
      {...scrolling}
      listName={LIST_NAME}
      analyticsTraits={TRAITS}
      data={isLoading ? NONE : posts}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ItemSeparatorComponent={ItemSeparator}
      ListHeaderComponent={
        <>
          {above}
          {showTitle && <Heading />}
        </>
      }
      ListEmptyComponent={
        isLoading ? (
          <View style={styles.loading}>
            <ProgressBar />
          </View>
        ) : (
          <View style={[blockStyles.card, styles.empty, above ? styles.endOfPage : null]}>
            {onRetry ? <LoadFailedRow onRetry={onRetry} /> : <EmptyList />}
          </View>
        )
      }
      ListFooterComponent={renderFooter}
      scrollEventThrottle={16}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{disabled: true}}
    />
  );
}

const Heading = () => (
  <View style={styles.heading}>
    <View style={styles.mark} />
    <Text role="heading" style={styles.title}>
      Cộng đồng học tập
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 13},
  mark: {width: 3, height: 20, borderRadius: 2, backgroundColor: Colors.ink300},
  title: {...Typography['14m'], color: Colors.ink900},
  loading: {height: 160},
  empty: {paddingBottom: 48},
  // The section can be scrolled up to the navigator, although it is short.
  endOfPage: {marginBottom: Dimens.height / 2},
});
