import {StyleSheet, Text} from 'react-native';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Typography} from '@/theme';

/** Asks whether to stop following a topic or a group. Whoever opened it does it on consent. */
export function UnFollowModal({
  componentId,
  name,
  type,
  callback,
}: ScreenProps<typeof Screens.UnfollowModal>) {
  const isGroup = type === 'group';
  const title = `Bỏ theo dõi ${isGroup ? 'hội nhóm' : 'chủ đề'} này`;
  const close = () => closeModal(componentId);
  const agree = () => {
    callback?.();
    close();
  };

  return (
    <Dialog
      title={title}
      onPressClose={close}
      text={
        <Text>
          {`Bạn có chắc chắn muốn bỏ theo dõi ${isGroup ? 'nhóm' : 'chủ đề'} `}
          <Text style={styles.name}>{name}</Text>
          {' ?'}
        </Text>
      }
      buttons={[
        {title: 'Hủy', isSecondary: true, onPress: close},
        {title: 'Đồng ý', onPress: agree},
      ]}
    />
  );
}

const styles = StyleSheet.create({name: Typography['14m']});
