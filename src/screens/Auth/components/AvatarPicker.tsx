/*
 * Lets a person pick a photo, shows it in a circle and passes it to the parent. The choice is held
 * here for display only; no upload happens in this component.
 */
import {Image} from 'expo-image';
import {useState} from 'react';
import {Keyboard, StyleSheet, Text} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {pickPhoto} from '@/navigation/pickPhoto';
import type {PickedPhoto} from '@/platform/photoPicker';
import {Colors, Typography} from '@/theme';

const BUILT_IN = require('@assets/imgs/login/avatar_user_default.webp');

/**
 * `ratio` is width divided by height: a photo of 1200 by 800 gets 1.5.
 */
type Avatar = PickedPhoto & {ratio: number};
type AvatarPickerProps = {onChangeAvatar?: (avatar: Avatar) => void};

/** Shows the chosen picture of a person and opens the photo library for another. */
export function AvatarPicker({onChangeAvatar}: AvatarPickerProps) {
  // Undefined until a first photo is picked, and the built-in picture stands in for it.
  const [avatar, setAvatar] = useState<Avatar>();
  const pick = usePressDebounce(async () => {
    Keyboard.dismiss();
    const photo = await pickPhoto();
    // Without a photo the earlier picture stays and the parent hears nothing.
    if (!photo) return;
    const picked = {...photo, ratio: photo.width / photo.height};
    setAvatar(picked);
    // Gets the same object as the state, since `avatar` is still the old one in this call.
    onChangeAvatar?.(picked);
  });
  return (
    <Touchable onPress={() => pick()} style={styles.picker}>
      <Image source={avatar ? {uri: avatar.uri} : BUILT_IN} style={styles.picture} />
      <Text style={styles.text}>Đổi ảnh đại diện</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picker: {width: '100%', alignItems: 'center', marginBottom: 12},
  picture: {
    width: 96,
    height: 96,
    borderRadius: 48,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.ink300,
  },
  text: {...Typography['12r'], marginTop: 6, color: '#4F4F4F', textDecorationLine: 'underline'},
});
