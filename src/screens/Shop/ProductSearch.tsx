// The shop's search, which looks for products when the user pauses in typing.
import {useEffect, useRef} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SearchBarWhite} from '@/components/elements/SearchBarWhite';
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
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function search() {
    const text = searchText.current;
    if (!text) {
      showAlert({title: 'Thông báo', message: 'Hãy nhập ít nhất 1 kí tự để tìm kiếm!'});
    } else if (text !== submitSearch.current) {
      submitSearch.current = text;
      results.current?.getListData(text);
    }
  }

  function type(text: string) {
    searchText.current = text;
    if (!text) return;
    clearTimeout(pause.current);
    pause.current = setTimeout(search, PAUSE);
  }

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <SearchBarWhite
        placeholder="Tìm kiếm sản phẩm"
        onSearchTextChange={type}
        onPressClearSearch={() => type('')}
        onSubmitSearch={() => Keyboard.dismiss()}
        onPressBack={() => {
          clearTimeout(pause.current);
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
