import {StyleSheet} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Colors, Typography} from '@/theme';

/** The button "Đăng" of an editor's header. */
export const PostButton = (props: {onPress: () => void; disabled?: boolean}) => (
  <ActionButton
    title="Đăng"
    enabledColor={Colors.primaryA500}
    textStyle={Typography['14b']}
    style={styles.button}
    {...props}
  />
);

const styles = StyleSheet.create({
  // It takes no more room than the arrow opposite, so that the title stays in the middle.
  button: {width: 68, height: 34, marginTop: 0, marginLeft: -28, marginRight: 8},
});
