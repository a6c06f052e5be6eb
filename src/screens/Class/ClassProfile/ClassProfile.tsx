// One class: what it is, the ways to its members and its plan, what is pinned, and its posts.
import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useClassProfile} from '@/api/classes/queries';
import {descriptionOf} from '@/api/classes/records';
import {fetchClassPosts} from '@/api/classes/requests';
import type {PostRecord} from '@/api/posts';
import {HeaderWithSearch} from '@/components/elements/HeaderWithSearch';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {PagedList} from '@/components/lists/PagedList';
import {TrackPostList} from '@/components/lists/tracked';
import {usePagedList} from '@/components/lists/usePagedList';
import {DescriptionSheet} from '@/components/modals/DescriptionSheet';
import {PostCard} from '@/components/PostCards';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {classListProps} from '../classListProps';
import {ClassInfo} from './ClassInfo';
import {ClassProfileTabBar} from './ClassProfileTabBar';
import {ClassStickyContent} from './ClassStickyContent';
import {ComposeButton} from './ComposeButton';

/**
 * Given to both the tracking list and its cards, so that the two report under one name.
 */
const LIST_NAME = 'class profile';
/**
 * The list sends these as they are; each card replaces only position, counted from 1, so the card
 * at index 0 reports 1.
 */
const TRAITS = {
  ad_type: null,
  ad_id: null,
  tab_name: null,
  position: null,
  box_name: null,
  topic_id: null,
};

/**
 * The class and its posts are read separately, and the pinned block reads its own data, so the
 * posts can show while the class is missing.
 */
export function ClassProfile({classId, componentId}: ScreenProps<typeof Screens.ClassProfile>) {
  const {data: group, isError, refetch} = useClassProfile(classId);
  // Lets the first tab scroll the list back to its top.
  const scroller = useRef<FlashListRef<PostRecord>>(null);
  // Stays set on its own, but the sheet also needs the class to be loaded.
  const [isDescribed, setIsDescribed] = useState(false);
  // Keyed by the class, which ties the loaded posts to it.
  const posts = usePagedList({
    key: classId,
    endsOn: 'emptyPage',
    load: ({offset, limit}) => fetchClassPosts({classId, offset, limit}),
  });

  // One retry for both reads. The posts are always retried, the class only when it has not been
  // read, so a good class is not fetched again.
  function retry() {
    posts.retry();
    if (!group) refetch();
  }

  // The tabs wait for the class, which would push them away under the finger.
  const isOpening = !group && posts.isLoading;
  // A loaded class is shown even if a later read of it fails. The small failure row appears only
  // while the posts have not failed; when they have, the list is left to offer the joined retry,
  // and two notices do not stand together. Without a class the tabs are still drawn once the posts
  // have settled, with no course id and no right to manage pinned posts.
  const header = isOpening ? null : (
    <>
      {group ? (
        <ClassInfo group={group} onPressDetailDescription={() => setIsDescribed(true)} />
      ) : isError && !posts.hasFailed ? (
        <LoadFailedRow onRetry={refetch} />
      ) : null}
      <ClassProfileTabBar
        classId={classId}
        courseId={group?.courseIds?.[0]}
        onPressPosts={() => scroller.current?.scrollToOffset({offset: 0, animated: true})}
      />
      <ItemSeparator />
      <ClassStickyContent classId={classId} allowToSetStickyPost={!!group?.allowToSetStickyPost} />
    </>
  );

  // Here retry is spread after the posts and so replaces their own retry, which would leave the
  // class unread. The compose button comes after the list in order to lie above it.
  return (
    <View style={styles.screen}>
      <HeaderWithSearch title="Lớp học" onPressBack={() => goBack(componentId)} />
      <PagedList<PostRecord>
        ref={scroller}
        {...classListProps({...posts, retry}, {label: 'Chưa có bài viết nào!'})}
        renderList={props => (
          <TrackPostList {...props} listName={LIST_NAME} analyticsTraits={TRAITS} />
        )}
        renderItem={({item, index}) => (
          <PostCard
            listName={LIST_NAME}
            post={item}
            index={index}
            analyticsTraits={{...TRAITS, position: index + 1}}
          />
        )}
        ListHeaderComponent={header}
        ItemSeparatorComponent={ItemSeparator}
        maintainVisibleContentPosition={{disabled: true}}
      />
      <ComposeButton classId={classId} />
      {isDescribed && group ? (
        <DescriptionSheet
          description={descriptionOf(group)}
          onClose={() => setIsDescribed(false)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
