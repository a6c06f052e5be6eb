import {StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import type {ScreenProps} from '@/navigation';
import {Navigation} from '@/navigation/Navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/** Asks whether to stop following a topic or a group. Whoever opened it does it on consent. */
export function UnFollowModal({
  componentId,
  name,
  type,
  callback,
}: ScreenProps<typeof Screens.UnfollowModal>) {
  const isGroup = type === 'group';
  const title = `Bỏ theo dõi ${isGroup ? 'hội nhóm' : 'chủ đề'} này`;
  const close = () => {
    Navigation.dismissModal(componentId).catch(() => {});
  };
  const agree = () => {
    callback?.();
    close();
  };

  return (
    <View style={styles.screen}>
      <View role="dialog" aria-modal aria-label={title} style={styles.card}>
        <View style={styles.header}>
          <Text style={styles.title}>{title}</Text>
          <Button icon="ic-close" iconSize={20} onPress={close} style={styles.close} />
        </View>
        <Text style={styles.question}>
          {`Bạn có chắc chắn muốn bỏ theo dõi ${isGroup ? 'nhóm' : 'chủ đề'} `}
          <Text style={styles.name}>{name}</Text>
          {' ?'}
        </Text>
        <View style={styles.buttons}>
          <ActionButton
            title="Hủy"
            enabledColor={Colors.ink50}
            onPress={close}
            style={styles.button}
            textStyle={styles.cancel}
          />
          <ActionButton title="Đồng ý" onPress={agree} style={styles.button} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', padding: 12, backgroundColor: '#0000004D'},
  card: {padding: 16, borderRadius: 12, backgroundColor: Colors.white500},
  header: {flexDirection: 'row', alignItems: 'center'},
  title: {...Typography['16b'], flex: 1, color: Colors.ink900},
  close: {width: 32, height: 32, marginRight: -6},
  question: {...Typography['14r'], marginTop: 12, color: Colors.ink900},
  name: {...Typography['14m']},
  buttons: {flexDirection: 'row', gap: 12, marginTop: 20},
  button: {flex: 1, width: 'auto', marginTop: 0},
  cancel: {color: Colors.ink900},
});
