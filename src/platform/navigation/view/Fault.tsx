import {Pressable, StyleSheet, Text, View} from 'react-native';
import {host} from '../host';

/** In place of a screen that can't be drawn: its own way back is missing with the rest of it. */
export function Fault({id}: {id: string}) {
  const close = () =>
    host
      .dismissModal(id)
      .catch(() => host.pop(id))
      .catch(() => {});
  return (
    <View style={styles.screen}>
      <View style={styles.box}>
        <Text role="heading" style={styles.text}>
          Đã có lỗi xảy ra!
        </Text>
        <Pressable
          role="button"
          onPress={close}
          style={({pressed}) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.label}>Quay lại</Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
  // A modal has no ground of its own.
  box: {
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 12,
    backgroundColor: '#ffffff',
    boxShadow: '0 0 32px rgba(23, 43, 77, 0.24)',
  },
  text: {fontSize: 16, color: '#172B4D', textAlign: 'center'},
  button: {
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 50,
    paddingHorizontal: 24,
    backgroundColor: '#FE5588',
  },
  pressed: {opacity: 0.8},
  label: {fontSize: 16, color: '#ffffff'},
});
