/*
 * Draws one lesson title as a square tab. Selection is only announced to accessibility here; its
 * visible sign is the Pointer that the parent draws, which relies on the tab being TAB_SIZE wide.
 */
import {StyleSheet, Text} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, Typography} from '@/theme';
import {TAB_SIZE} from './Pointer';

type LessonTabProps = {title?: string | null; isSelected: boolean; onPress: () => void};

export const LessonTab = ({title, isSelected, onPress}: LessonTabProps) => (
  <Touchable role="tab" aria-selected={isSelected} onPress={onPress} style={styles.tab}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  tab: {width: TAB_SIZE, height: TAB_SIZE, alignItems: 'center', justifyContent: 'center'},
  title: {...Typography['12b'], width: TAB_SIZE, color: Colors.primaryB300, textAlign: 'center'},
});
