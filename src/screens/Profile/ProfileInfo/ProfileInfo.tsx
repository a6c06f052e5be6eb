// The signed-in user's personal data, each row leading to its change.
import {useRef} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {uploadImage} from '@/api/uploads';
import {requireLogin, showToast} from '@/navigation';
import {pickPhoto} from '@/navigation/pickPhoto';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import type {PickedPhoto} from '@/platform/photoPicker';
import type {AppDispatch, RootState} from '@/store';
import {update} from '@/store/profiles/update';
import {Colors} from '@/theme';
import {showNotSaved} from '../showNotSaved';
import {ProfileInfoRow} from './ProfileInfoRow';

const tell = (message: string) => showToast({message});
const reported = {updateSuccess: tell};

export function ProfileInfo() {
  const dispatch = useDispatch<AppDispatch>();
  const {id, avatar, name, phone, introduction} =
    useSelector((state: RootState) => state.app.user) ?? {};

  const latestPhoto = useRef<PickedPhoto>(undefined);

  async function changeAvatar() {
    const photo = await pickPhoto();
    if (!photo) return;
    latestPhoto.current = photo;
    const stored = (await uploadImage(photo).catch(() => undefined))?.data?.image_name;
    // She may have picked another one meanwhile.
    if (latestPhoto.current !== photo) return;
    if (!stored) return tell('Cập nhật không thành công do không thể tải ảnh lên!');
    dispatch(update({avatar: stored}, () => tell('Đổi ảnh đại diện thành công'), showNotSaved));
  }

  return (
    <ScrollView style={styles.screen}>
      <ProfileInfoRow
        avatar={{uri: avatar ?? ''}}
        enableText="Thay ảnh đại diện"
        onPress={() => requireLogin(changeAvatar)}
      />
      <ProfileInfoRow label="ID" enableText={String(id ?? '')} />
      <ProfileInfoRow
        label="Tên"
        enableText={name}
        onPress={() => openBare(Screens.EditName, {name, ...reported})}
      />
      <ProfileInfoRow
        label="Điện thoại"
        enableText={phone}
        onPress={() => openBare(Screens.EditPhone, {phone, ...reported})}
      />
      <ProfileInfoRow
        label="Giới thiệu"
        enableText={introduction}
        disableText="Thêm giới thiệu bản thân"
        onPress={() =>
          openBare(Screens.EditIntroduction, {introduction, ...reported}, 'Giới thiệu')
        }
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
