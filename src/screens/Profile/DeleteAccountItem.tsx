// The row that deletes the account, after a question. Whatever fails, the session stays as it was.
import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {requestAccountDeletion} from '@/api/profiles/requests';
import {requireLogin, whileBusy} from '@/navigation';
import {showAlert} from '@/platform/alert';
import {apple} from '@/platform/signInProviders';
import {Storage} from '@/session/Storage';
import type {AppDispatch} from '@/store';
import {logOut} from '@/store/app/logOut';
import {Colors} from '@/theme';
import {SettingItem} from './SettingItem';

async function deleteAccount() {
  const {id, authType} = Storage.user ?? {};
  const appleAuthorizationCode = authType === 'apple' ? await apple.refreshAuthorization() : null;
  const {status} = await requestAccountDeletion({checkingUserId: id, appleAuthorizationCode});
  if (status !== 1) return false;
  // Her sign-in has ended with the account. No request may tell her that once more.
  Storage.accessToken = '';
  return true;
}

export function DeleteAccountItem() {
  const dispatch = useDispatch<AppDispatch>();

  async function onConfirm() {
    const isDeleted = await whileBusy(deleteAccount).catch(() => false);
    showAlert(
      isDeleted
        ? {
            title: 'Xóa tài khoản thành công!',
            message: 'Tiếp theo bạn sẽ trở lại màn hình đăng nhập.',
            buttons: [{text: 'Đã hiểu', style: 'destructive', onPress: () => dispatch(logOut())}],
          }
        : {
            title: 'Xóa tài khoản thất bại!',
            message: 'Vui lòng thử lại sau',
            buttons: [{text: 'Đã hiểu', style: 'cancel'}],
          },
    );
  }

  const ask = () =>
    showAlert({
      title: 'Xóa tài khoản?',
      message:
        'Bạn có chắc chắn muốn xoá tài khoản của mình? Tiến trình này sẽ không thể đươc hoàn tác.',
      buttons: [
        {text: 'Xoá', style: 'destructive', onPress: onConfirm},
        {text: 'Huỷ bỏ', style: 'cancel'},
      ],
    });

  return (
    <SettingItem
      label="Xóa tài khoản"
      labelStyle={styles.red}
      hideChevronIcon
      onPress={() => requireLogin(ask)}
    />
  );
}

const styles = StyleSheet.create({red: {color: Colors.red700}});
