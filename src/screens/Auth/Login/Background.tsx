import {Image} from 'expo-image';
import {useEffect, useState} from 'react';
import {Keyboard, Pressable, StyleSheet, useWindowDimensions} from 'react-native';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {requestConfigSignUpPhoto} from '@/config/remoteConfig';
import {Colors} from '@/theme';

const BUILT_IN = require('@assets/imgs/login/img_login_background_v3_smallb.webp');

/** The room that the picture leaves free below it. */
const REST = 308;

/** The address of the picture, empty for the built-in one, nothing while it isn't known. */
function useSignUpPhoto() {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    requestConfigSignUpPhoto().then(setAddress, () => setAddress(''));
  }, []);
  return {address, useBuiltIn: () => setAddress('')};
}

/** The picture above the phone entry. A tap on it puts the keyboard away. */
export function Background() {
  const {address, useBuiltIn} = useSignUpPhoto();
  const {height} = useWindowDimensions();
  const hideKeyboard = usePressDebounce(Keyboard.dismiss);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => hideKeyboard()}
      style={[styles.area, {height: Math.max(height - REST, 0)}]}
    >
      {address !== undefined && (
        <Image
          source={address ? {uri: address} : BUILT_IN}
          contentFit="cover"
          // Our own stands on the form: a small phone cuts its sky, not its toys.
          contentPosition={address ? 'center' : 'bottom'}
          transition={200}
          onError={useBuiltIn}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.primaryB50},
});
