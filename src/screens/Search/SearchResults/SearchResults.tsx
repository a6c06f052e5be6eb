// What one search has found, in four tabs. A search inside a topic finds only posts.
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SearchBarV2} from '@/components/elements/SearchBarV2';
import {TabPages} from '@/components/lists/TabPages';
import {EvenTabBar} from '@/components/lists/TabPages/EvenTabBar';
import {type SearchProductHandle, SearchProductPage} from '@/components/products/SearchProductPage';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {type SearchPostHandle, SearchPostPage} from './SearchPostPage';
import {SearchTopicPage} from './SearchTopicPage';
import {SearchUserPage} from './SearchUserPage';

/**
 * The keys choose the page in `renderPage`, and the order sets the index. `pressTab` counts on the
 * posts being first, so moving that tab means changing both places.
 */
const TABS = [
  {key: '0', title: 'Bài viết'},
  {key: '1', title: 'Chủ đề'},
  {key: '2', title: 'Chuyên gia'},
  {key: '3', title: 'Sản phẩm'},
];

/**
 * With a topic the posts stand alone, without tabs; otherwise the four tabs appear. The search bar
 * cannot be edited here, so a new text means going back to the opener.
 */
export function SearchResults({
  searchText = '',
  searchTopic,
  callbackClearSearch,
  componentId,
}: ScreenProps<typeof Screens.SearchResults>) {
  const {top} = useSafeAreaInsets();
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <SearchBarV2
        editable={false}
        searchText={searchText}
        searchTopic={searchTopic}
        onPressClearSearch={() => {
          // The opener clears its text before this screen closes, so it is not seen with the old
          // one. Going back by the arrow skips this and leaves the text as it was.
          callbackClearSearch?.();
          goBack(componentId);
        }}
        onPressBack={() => goBack(componentId)}
      />
      {isNullOrEmpty(searchTopic) ? (
        <ResultTabs searchText={searchText} />
      ) : (
        <SearchPostPage searchText={searchText} searchTopic={searchTopic} />
      )}
    </View>
  );
}

/** A page searches when it is first turned to, and keeps its list from then on. */
function ResultTabs({searchText}: {searchText: string}) {
  // The one index for both ways of changing tabs, turning the page and pressing the bar.
  const [index, setIndex] = useState(0);
  const posts = useRef<SearchPostHandle>(null);

  function pressTab(pressed: number) {
    // A press on the posts tab scrolls up only if that tab is open already. From index 2 a press
    // on 0 just switches and keeps the scroll position; at index 0 it scrolls, and setting the
    // same index changes nothing.
    if (pressed === 0 && index === 0) posts.current?.scrollToTop();
    setIndex(pressed);
  }

  return (
    <TabPages
      tabs={TABS}
      index={index}
      onIndexChange={setIndex}
      renderTabBar={() => <EvenTabBar tabs={TABS} index={index} select={pressTab} />}
      renderPage={({key}) => {
        if (key === '0') return <SearchPostPage ref={posts} searchText={searchText} />;
        if (key === '1') return <SearchTopicPage searchText={searchText} />;
        if (key === '2') return <SearchUserPage searchText={searchText} />;
        // Takes any key not matched above, which among the present tabs is just '3'.
        return <FoundProducts searchText={searchText} />;
      }}
    />
  );
}

/**
 * The product page takes its text through its handle and not as a prop, so this wrapper turns a
 * changed prop into a call.
 */
function FoundProducts({searchText}: {searchText: string}) {
  const page = useRef<SearchProductHandle>(null);
  // React attaches the ref before it runs effects, so the page is there at the first call. Each
  // new text asks again.
  useEffect(() => page.current?.getListData(searchText), [searchText]);
  return <SearchProductPage ref={page} />;
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
