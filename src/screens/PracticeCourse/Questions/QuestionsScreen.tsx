import type {ReactNode} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {goBack} from '@/navigation/goBack';
import {Colors} from '@/theme';

type QuestionsScreenProps = {
  componentId: string;
  title: string;
  /** The list. */
  children: ReactNode;
  /** Where the user writes. */
  footer: ReactNode;
};

/** The frame of the list of questions, and of the list of one question's answers. */
export function QuestionsScreen({componentId, title, children, footer}: QuestionsScreenProps) {
  const {bottom} = useSafeAreaInsets();
  function close() {
    Keyboard.dismiss();
    goBack(componentId);
  }
  return (
    <View style={[styles.screen, {paddingBottom: bottom}]}>
      <ScreenHeader title={title} onBack={close} />
      <View style={styles.list}>{children}</View>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  list: {flex: 1},
});
