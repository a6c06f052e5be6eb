/*
 * Lays a screen out under a SearchBarV2 and keeps no text of its own. Typing and clearing both
 * reach the caller through onChange, the latter as an empty string, and the caller's searchText
 * flows back into the bar.
 */
import type {ReactNode} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SearchBarV2} from '@/components/elements/SearchBarV2';
import {goBack} from '@/navigation/goBack';
import {Colors} from '@/theme';

type SearchFrameProps = {
  componentId: string;
  placeholder: string;
  autoFocus?: boolean;
  searchText: string;
  /**
   * It has to lead to a new searchText, or neither typing nor the clear button has a lasting
   * effect.
   */
  onChange: (text: string) => void;
  children: ReactNode;
};

/** A screen under a search bar, whose "Hủy" leaves it without a choice. */
export function SearchFrame({componentId, onChange, children, ...bar}: SearchFrameProps) {
  const {top} = useSafeAreaInsets();
  // The keyboard is put away before the screen is left, and onChange isn't called.
  function cancel() {
    Keyboard.dismiss();
    goBack(componentId);
  }
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <SearchBarV2
        {...bar}
        onSearchTextChange={onChange}
        onPressClearSearch={() => onChange('')}
        onPressBack={cancel}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
