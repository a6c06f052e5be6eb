import {useState} from 'react';
import {useClassStickyPosts} from '@/api/classes/queries';
import {removeClassStickyPosts} from '@/api/classes/requests';
import type {Id} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {FlashList} from '@/components/lists/FlashList';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {FooterButton, PostRow, Spinner} from './parts';
import {useChangePins} from './useChangePins';

type ClassPinnedPostPageProps = {classId: Id; onPressAdd: () => void};

/** The pinned posts, to select and take down. */
export function ClassPinnedPostPage({classId, onPressAdd}: ClassPinnedPostPageProps) {
  const {data, isFetching, refetch} = useClassStickyPosts(classId);
  const posts = data ?? [];
  const [postIds, setPostIds] = useState<number[]>([]);
  const unpin = useChangePins(removeClassStickyPosts);
  const toggle = (id: number) =>
    setPostIds(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));

  return (
    <>
      <FlashList
        data={posts}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <PostRow post={item} selected={postIds.includes(item.id)} onPressSelect={toggle} />
        )}
        ListEmptyComponent={
          data ? (
            <EmptyList label="Bạn chưa ghim bài viết nào!" />
          ) : isFetching ? (
            <Spinner />
          ) : (
            <LoadFailed onRetry={refetch} />
          )
        }
        maintainVisibleContentPosition={{disabled: true}}
      />
      {posts.length === 0 ? (
        <FooterButton title="Ghim bài mới" disabled={!data} onPress={onPressAdd} />
      ) : (
        <FooterButton
          title="Bỏ ghim"
          disabled={postIds.length === 0}
          onPress={() => unpin({classId, postIds}, () => setPostIds([]))}
        />
      )}
    </>
  );
}
