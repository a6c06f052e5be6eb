// The shop's search, which looks for products when the user pauses in typing.
import {useRef} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SearchBarWhite} from '@/components/elements/SearchBarWhite';
import {useTimer} from '@/components/hooks/useTimer';
import {type SearchProductHandle, SearchProductPage} from '@/components/products/SearchProductPage';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';

const PAUSE = 500;

export function ProductSearch({componentId}: ScreenProps<typeof Screens.ProductSearch>) {
  const {top} = useSafeAreaInsets();
  const results = useRef<SearchProductHandle>(null);
  const searchText = useRef('');
  const submitSearch = useRef('');
  const pause = useTimer();

  function search() {
    const text = searchText.current;
    if (text === submitSearch.current) return;
    submitSearch.current = text;
    results.current?.getListData(text);
  }

  function type(text: string) {
    searchText.current = text;
    if (text) pause.start(search, PAUSE);
    else pause.stop();
  }

  function submit() {
    Keyboard.dismiss();
    if (!searchText.current) {
      showAlert({title: 'Thông báo', message: 'Hãy nhập ít nhất 1 kí tự để tìm kiếm!'});
    }
  }

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <SearchBarWhite
        placeholder="Tìm kiếm sản phẩm"
        onSearchTextChange={type}
        onPressClearSearch={() => type('')}
        onSubmitSearch={submit}
        onPressBack={() => {
          pause.stop();
          Keyboard.dismiss();
          goBack(componentId);
        }}
      />
      <SearchProductPage
        ref={results}
        onFailure={() => {
          submitSearch.current = '';
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
