/*
 * Keeps a draft of the chosen topics beside the search text, and hands it to the opener only on
 * confirm. The rows of the tree and the chips of the footer share one toggle, so both change the
 * same draft under the same limit. Leaving in another way drops the draft.
 */
import {useMemo, useState} from 'react';
import {FlatList} from 'react-native';
import type {EditorTopic} from '@/api/composer/records';
import {listOf} from '@/api/records';
import {SearchFrame} from '@/components/elements/SearchFrame';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {type ScreenProps, showToast} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {toggleTopic} from '../topicChoice';
import {matchingGroups} from './matching';
import {PostAddParentTopicItem} from './PostAddParentTopicItem';
import {PostAddTopicFooter} from './PostAddTopicFooter';

/** Lets a writer pick up to three topics from a tree that she can search. */
export function PostSearchTopics({
  componentId,
  data,
  oldSelectOptions,
  onSelectOptions,
}: ScreenProps<typeof Screens.PostSearchTopics>) {
  const [searchText, setSearchText] = useState('');
  // The old choice only starts the draft; a later change of oldSelectOptions doesn't reach it.
  const [chosen, setChosen] = useState(listOf(oldSelectOptions));
  const groups = useMemo(() => matchingGroups(listOf(data), searchText), [data, searchText]);

  const toggle = usePressDebounce((topic: EditorTopic) => {
    // undefined comes back only when a fourth topic is pressed. Taking off the last topic gives
    // [], which is truthy and so still counts as a change.
    const changed = toggleTopic(chosen, topic);
    if (changed) setChosen(changed);
    else showToast({message: 'Bạn chỉ được gắn tối đa 3 chủ đề', position: 'center'});
  });
  function confirm() {
    // goBack isn't awaited, so the opener gets the choice without waiting for this screen to
    // close.
    goBack(componentId);
    onSelectOptions?.(chosen);
  }

  return (
    <SearchFrame
      componentId={componentId}
      placeholder="Nhập từ khoá để tìm kiếm chủ đề"
      searchText={searchText}
      onChange={setSearchText}
    >
      <FlatList
        data={groups}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <PostAddParentTopicItem
            title={item.title}
            data={item.data}
            searchText={searchText}
            selectedTopics={chosen}
            onPressItem={toggle}
          />
        )}
        initialNumToRender={5}
        maxToRenderPerBatch={5}
        updateCellsBatchingPeriod={20}
        keyboardShouldPersistTaps="handled"
        {...dragHidesKeyboard}
      />
      <PostAddTopicFooter attachTopics={chosen} onPressNext={confirm} onPressDelete={toggle} />
    </SearchFrame>
  );
}
