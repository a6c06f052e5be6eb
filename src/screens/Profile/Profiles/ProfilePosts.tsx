// The posts of one user, on her own profile screen and on the one that others see.
import type {FlashListProps} from '@shopify/flash-list';
import {useMemo} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {checkedPage} from '@/api/paging';
import {listedPosts} from '@/api/posts/listed';
import type {PostRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ListEnd} from '@/components/elements/ListEnd';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {PagedList} from '@/components/lists/PagedList';
import {TrackPostList} from '@/components/lists/tracked';
import {usePagedList} from '@/components/lists/usePagedList';
import {PostCard} from '@/components/PostCards';
import {askWorker} from '@/store/askWorker';
import {getAllUserPosts} from '@/store/profiles/actions';

/** A profile's list marks its end only under a page that is not full. */
export const endOf = (items: unknown[], pageSize: number) =>
  items.length % pageSize > 0 ? <ListEnd /> : null;

type PostsQuery = {userId: Id; pageSize: number; contentType?: number; key?: unknown};

export function useUserPosts({userId, pageSize, contentType, key}: PostsQuery) {
  const dispatch = useDispatch();
  const list = usePagedList({
    key,
    pageSize,
    endsOn: 'emptyPage',
    async load({offset, limit}): Promise<PostRecord[]> {
      const readAt = Date.now();
      const page = await askWorker<PostRecord[] | null>(callbacks =>
        dispatch(getAllUserPosts.request({userId, offset, limit, contentType, ...callbacks})),
      );
      return listedPosts(checkedPage(page ?? []), readAt);
    },
  });
  return {...list, end: endOf(list.items, pageSize)};
}

type ProfilePostsProps = Omit<FlashListProps<PostRecord>, 'data' | 'renderItem' | 'onRefresh'> & {
  posts: ReturnType<typeof useUserPosts>;
  listName: string;
  tabName?: string | null;
  canRefresh?: boolean;
};

export function ProfilePosts({posts, listName, tabName = null, ...listProps}: ProfilePostsProps) {
  const traits = useMemo(
    () => ({
      ad_type: null,
      ad_id: null,
      tab_name: tabName,
      position: null,
      box_name: null,
      topic_id: null,
    }),
    [tabName],
  );
  return (
    <PagedList
      list={posts}
      renderList={props => (
        <TrackPostList {...props} listName={listName} analyticsTraits={traits} />
      )}
      renderItem={({item, index}) => (
        <PostCard
          post={item}
          index={index}
          listName={listName}
          isValidLocationToAnswerStudentQuestion
          analyticsTraits={{
            ...traits,
            ad_id: item.ads?.id ?? null,
            ad_type: item.ads?.type ?? null,
            position: index + 1,
          }}
        />
      )}
      ItemSeparatorComponent={ItemSeparator}
      maintainVisibleContentPosition={{disabled: true}}
      loading={<ProgressBar style={styles.loading} />}
      empty={<EmptyList label="Chưa có bài viết nào!" />}
      end={posts.end}
      {...listProps}
    />
  );
}

const styles = StyleSheet.create({loading: {height: 150}});
