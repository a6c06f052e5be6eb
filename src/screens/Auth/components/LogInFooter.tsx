/*
 * Draws a row of round buttons for signing in with Apple, Facebook or Google and passes each press
 * to its handler. Facebook and Google show unless the parent hides them, while Apple has to be
 * reported as supported first. The sign-in itself is up to the handlers.
 */
import {Image} from 'expo-image';
import {useEffect, useState} from 'react';
import {type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {LIST_IC_LOGIN} from '@/config/constants/images';
import {isIOS} from '@/platform/deviceInfo';
import {apple} from '@/platform/signInProviders';
import {Colors} from '@/theme';

type AccountButtonProps = {
  label: string;
  icon: ImageSourcePropType;
  /**
   * The button is 56 wide: an icon of 56 covers it whole, one of 28 leaves a rim.
   */
  iconSize: number;
  /**
   * Left out where the icon covers the button, as with Facebook.
   */
  color?: string;
  onPress: () => void;
};

function AccountButton({label, icon, iconSize, color, onPress}: AccountButtonProps) {
  // Each button has a debounce of its own, so a quick double press does not start its sign-in
  // twice.
  const press = usePressDebounce(onPress);
  return (
    <Touchable
      aria-label={label}
      onPress={() => press()}
      style={[styles.button, {backgroundColor: color}]}
    >
      <Image source={icon} style={{width: iconSize, height: iconSize}} />
    </Touchable>
  );
}

/**
 * False on the first render, so the Apple button joins the row only after the check has answered.
 */
function useAppleSupport(): boolean {
  const [isSupported, setSupported] = useState(false);
  useEffect(() => {
    // Other systems are not asked at all. A failed check is swallowed and leaves the button
    // hidden, with the other accounts still usable.
    if (isIOS) apple.isSupported().then(setSupported, () => {});
  }, []);
  return isSupported;
}

type LogInFooterProps = {
  onPressApple: () => void;
  onPressFacebook: () => void;
  onPressGmail: () => void;
  /**
   * Both flags default to false, so a parent that passes neither shows both buttons.
   */
  hideFacebookLoginButton?: boolean;
  hideGoogleLoginButton?: boolean;
};

/** The accounts of other services that can sign in. */
export function LogInFooter({
  onPressApple,
  onPressFacebook,
  onPressGmail,
  hideFacebookLoginButton = false,
  hideGoogleLoginButton = false,
}: LogInFooterProps) {
  const hasApple = useAppleSupport();
  const {iconApple, iconFacebook, iconGoogle} = LIST_IC_LOGIN;
  return (
    <View style={styles.row}>
      {hasApple && (
        <AccountButton
          label="Đăng nhập bằng Apple"
          icon={iconApple}
          iconSize={28}
          color={Colors.black}
          onPress={onPressApple}
        />
      )}
      {!hideFacebookLoginButton && (
        <AccountButton
          label="Đăng nhập bằng Facebook"
          icon={iconFacebook}
          iconSize={56}
          onPress={onPressFacebook}
        />
      )}
      {!hideGoogleLoginButton && (
        <AccountButton
          label="Đăng nhập bằng Google"
          icon={iconGoogle}
          iconSize={28}
          color="#DD4B39"
          onPress={onPressGmail}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', gap: 16},
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
