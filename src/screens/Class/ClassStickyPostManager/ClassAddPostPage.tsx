// A search over the posts of a class, to select some and pin them.
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {addClassStickyPosts, searchClassPosts} from '@/api/classes/requests';
import type {PostRecord} from '@/api/posts';
import {type Id, listOf} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {SearchBarV2} from '@/components/elements/SearchBarV2';
import {useHasRested} from '@/components/hooks/useHasRested';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PagedList} from '@/components/lists/PagedList';
import {usePagedList} from '@/components/lists/usePagedList';
import {showToast} from '@/navigation';
import {Colors} from '@/theme';
import {FooterButton, PostRow, Spinner} from './parts';
import {SelectedPostItem} from './SelectedPostItem';
import {useChangePins} from './useChangePins';

const PAUSE = 500;
const MOST_SELECTED = 6;

type ClassAddPostPageProps = {classId: Id; onPinned: () => void};

export function ClassAddPostPage({classId, onPinned}: ClassAddPostPageProps) {
  const [search, setSearch] = useState('');
  const [selection, setSelection] = useState<{id: number; name: string}[]>([]);
  const postIds = selection.map(({id}) => id);
  const changePins = useChangePins(addClassStickyPosts);
  // An empty text finds all posts of the class.
  const hasPaused = useHasRested(search, PAUSE);
  const found = usePagedList({
    enabled: hasPaused,
    endsOn: 'emptyPage',
    load: async ({offset, limit}) =>
      listOf((await searchClassPosts({classId, search, offset, limit}))?.posts),
  });

  function toggle(id: number, name: string) {
    if (postIds.includes(id)) setSelection(selection.filter(post => post.id !== id));
    else if (selection.length < MOST_SELECTED) setSelection([...selection, {id, name}]);
    else showToast({message: 'Chỉ có thể ghim tối đa 6 bài viết!'});
  }

  async function pin() {
    if (await changePins({classId, postIds}, () => setSelection([]))) onPinned();
  }

  return (
    <>
      <SearchBarV2
        placeholder="Tìm kiếm bài viết"
        searchText={search}
        onSearchTextChange={setSearch}
        onPressClearSearch={() => setSearch('')}
      />
      <PagedList<PostRecord>
        list={{...found, isLoading: found.isLoading || !hasPaused}}
        renderItem={({item}) => (
          <PostRow post={item} selected={postIds.includes(item.id)} onPressSelect={toggle} />
        )}
        canRefresh={false}
        loading={<Spinner />}
        empty={<EmptyList type="user" label="Không tìm thấy bài viết nào!" />}
        {...dragHidesKeyboard}
      />
      {selection.length > 0 && (
        <View style={styles.chips}>
          {selection.map(post => (
            <SelectedPostItem key={post.id} {...post} onDelete={toggle} />
          ))}
        </View>
      )}
      <FooterButton title="Ghim bài mới" disabled={selection.length === 0} onPress={pin} />
    </>
  );
}

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    padding: 12,
    borderTopWidth: 0.5,
    borderTopColor: Colors.ink100,
  },
});
