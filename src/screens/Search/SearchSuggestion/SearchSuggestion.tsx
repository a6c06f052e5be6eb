// Where a search is typed: under the bar stand the history and topics, or suggestions for the text.
import {useRef} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {clipped} from '@/components/elements/clipped';
import {SearchBarV2} from '@/components/elements/SearchBarV2';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {Colors} from '@/theme';
import {isChildTopic} from '../searchTopic';
import {SearchHistory, type SearchHistoryHandle} from './SearchHistory';
import {SlidingPanel} from './SlidingPanel';
import {SearchSuggestChildTopics, SearchSuggestHighlightTopics} from './topicLists';
import {useSearchText} from './useSearchText';

export function SearchSuggestion({
  searchTopic,
  componentId,
}: ScreenProps<typeof Screens.SearchSuggestion>) {
  const {top} = useSafeAreaInsets();
  // SearchHistory keeps its own entries, so a new search is handed to it through this ref instead
  // of through props.
  const history = useRef<SearchHistoryHandle>(null);
  const {text, suggestedFor, showsSuggestions, type, clear, submit} = useSearchText();
  // Without a topic the suggestions are asked for with the topic id 0.
  const topicId = searchTopic?.id ?? 0;

  // The bar, the history rows and both topic lists all end here. An empty text only brings up the
  // alert; a text of spaces isn't empty and is searched.
  function search(searchText: string) {
    if (!searchText) {
      showAlert({title: 'Thông báo', message: 'Hãy nhập ít nhất 1 kí tự để tìm kiếm!'});
      return;
    }
    // This puts a tapped name into the bar and settles which suggestions stay, so the screen is in
    // order when the user returns from the results.
    submit(searchText);
    Keyboard.dismiss();
    // Nothing waits for the history to be stored, so the results open without delay.
    history.current?.addToSearchHistory(searchText);
    // The results screen gets `clear`, through which it can empty the bar on this screen.
    openBare(Screens.SearchResults, {searchTopic, searchText, callbackClearSearch: clear});
  }

  // The same element goes into whichever branch is drawn below, so the ref and the press handler
  // are the same in both.
  const pastSearches = <SearchHistory ref={history} onPressItem={search} />;
  // A child topic gets the history alone. Otherwise the history and the highlighted topics stay
  // mounted under the panel, so clearing the text uncovers them without a new start; `aria-hidden`
  // keeps screen readers off them while they are covered.
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <SearchBarV2
        autoFocus
        searchText={text}
        onSearchTextChange={type}
        onSubmitSearch={() => search(text)}
        onPressClearSearch={clear}
        onPressBack={() => {
          Keyboard.dismiss();
          goBack(componentId);
        }}
      />
      {isChildTopic(searchTopic) ? (
        <ScrollView keyboardShouldPersistTaps="handled" {...dragHidesKeyboard}>
          {pastSearches}
        </ScrollView>
      ) : (
        <View style={[styles.fill, clipped]}>
          <View aria-hidden={showsSuggestions} style={styles.fill}>
            <SearchSuggestHighlightTopics header={pastSearches} onPressItem={search} />
          </View>
          <SlidingPanel isIn={showsSuggestions}>
            <SearchSuggestChildTopics
              search={suggestedFor}
              topicId={topicId}
              onPressItem={search}
            />
          </SlidingPanel>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  fill: {flex: 1},
});
