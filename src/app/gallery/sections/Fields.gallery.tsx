/*
 * Samples of the text field and of the two search bars. Most are fixed props that show one state
 * each, such as empty, labelled, in error or used as a picker. Two small components hold state
 * where a sample has to react: one for the typed text, one for delaying the bar that takes the
 * focus.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {FloatLabelTextField, SearchBarV2, SearchBarWhite} from '@/components/elements';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {Colors} from '@/theme';
import type {Section} from '../section';

const toTheEdges = {marginHorizontal: -16};
const endGlyph = {marginRight: 12};

/**
 * The text lives here and goes back in as searchText, so typing shows only through setText. Clear
 * and back both just empty it.
 */
function SearchHeader() {
  const [text, setText] = useState('');
  return (
    <View style={toTheEdges}>
      <SearchBarV2
        searchText={text}
        onSearchTextChange={setText}
        onPressClearSearch={() => setText('')}
        onPressBack={() => setText('')}
      />
    </View>
  );
}

/**
 * The bar is mounted only after a tap; mounted together with the other samples, it would take the
 * focus as soon as the section appeared. Nothing sets the flag back, so the bar stays until the
 * sample is mounted again.
 */
function FocusedSearch() {
  const [isShown, setIsShown] = useState(false);
  if (!isShown) return <Button label="SearchBarWhite" onPress={() => setIsShown(true)} />;
  return (
    <View style={toTheEdges}>
      <SearchBarWhite />
    </View>
  );
}

export const Fields: Section = {
  'FloatLabelTextField, empty': () => <FloatLabelTextField placeholder="Họ và tên" />,
  'FloatLabelTextField, with its label': () => (
    <FloatLabelTextField showFloatLabel placeholder="Họ và tên" value="Nguyễn Thị Hương" />
  ),
  'FloatLabelTextField, error': () => (
    <FloatLabelTextField
      showFloatLabel
      placeholder="Số điện thoại"
      keyboardType="phone-pad"
      value="0912"
      hasError="Số điện thoại không hợp lệ. Mẹ hãy kiểm tra lại và nhập đủ mười chữ số, bắt đầu bằng số 0"
    />
  ),
  'FloatLabelTextField, picker': () => (
    <FloatLabelTextField
      placeholder="Tỉnh, thành phố"
      editable={false}
      onPress={() => {}}
      inputAccessory={() => (
        <FontIcon name="ic-chevron-down" color={Colors.ink400} style={endGlyph} />
      )}
    />
  ),
  SearchBarV2: SearchHeader,
  'SearchBarV2, in a topic': () => (
    <View style={toTheEdges}>
      <SearchBarV2
        searchText="ăn dặm"
        searchTopic={{name: 'Dinh dưỡng cho bé từ sáu tháng tuổi'}}
      />
    </View>
  ),
  'SearchBarWhite, at a tap: it takes the focus': FocusedSearch,
};
