/*
 * Lays out a centred one-line title with a close button over one of its edges. The button is
 * positioned absolutely, so it takes no room from the title.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Colors, Typography} from '@/theme';

/**
 * The value of closeSide is used as the name of the style property set to 0, so 'right' yields
 * {right: 0}.
 */
type PanelHeaderProps = {title: string; onClose: () => void; closeSide?: 'left' | 'right'};

/** The title of a panel or card that holds a list, with the cross that closes it. */
export const PanelHeader = ({title, onClose, closeSide = 'left'}: PanelHeaderProps) => (
  <View style={styles.header}>
    <Text role="heading" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <Button
      icon="ic-close"
      iconSize={20}
      onPress={onClose}
      style={[styles.close, {[closeSide]: 0}]}
    />
  </View>
);

/**
 * The padding of 48 on both sides equals the width of the cross, which keeps the title centred and
 * clear of it on either side.
 */
const styles = StyleSheet.create({
  header: {
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.ink100,
  },
  title: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  close: {position: 'absolute', width: 48, height: 48},
});
