/*
 * Shows a fixed message with a picture, keeping no state and taking no props. Closing it dismisses
 * the modals as a whole, not this one by its id.
 */
import {Image} from 'expo-image';
import {StyleSheet} from 'react-native';
import {Dialog} from '@/components/modals/Dialog';
import {LIST_ICON_ASSISTANT} from '@/config/constants/images';
import {Navigation} from '@/navigation/Navigation';

/** Congratulates a mother who has saved her first due date. */
export const ModalPregnantFirstUpdate = () => (
  <Dialog
    title="Chúc mừng Mẹ đã cập nhật thông tin con thành công!"
    text="Trợ lý Bầu sẽ nhắc nhở và lưu ý cho Mẹ hàng ngày về các việc nên làm hoặc cần tránh. Mẹ Bầu lưu ý theo dõi thường xuyên nhé!"
    onPressClose={() => Navigation.dismissModals()}
  >
    <Image source={LIST_ICON_ASSISTANT.imgBack_alert} contentFit="contain" style={styles.picture} />
  </Dialog>
);

/**
 * The picture needs a height of its own, and `contain` then fits it in without cropping.
 */
const styles = StyleSheet.create({picture: {height: 140}});
