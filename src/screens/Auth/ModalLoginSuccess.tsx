/*
 * Draws the dialog seen during a sign-in: a round badge for the account in use and a line that
 * names it. The `type` from the screen's props picks an entry of one table, and both badge and
 * sentence follow from that entry.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {Dialog} from '@/components/modals/Dialog';
import {LIST_IC_LOGIN} from '@/config/constants/images';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

const {iconApple, iconFacebook, iconGoogle} = LIST_IC_LOGIN;

/**
 * The badge is 37 wide. The Facebook icon fills it and needs no colour, while the 20-wide icons
 * leave a rim in which theirs shows.
 */
const ACCOUNTS = {
  apple: {name: 'tài khoản Apple', icon: iconApple, color: Colors.black, iconSize: 20},
  facebook: {name: 'tài khoản Facebook', icon: iconFacebook, color: undefined, iconSize: 37},
  google: {name: 'tài khoản Google', icon: iconGoogle, color: '#DD4B39', iconSize: 20},
};

/**
 * Narrows the optional text to a key of the table; undefined or an empty text gives false.
 */
const isAccount = (type?: string): type is keyof typeof ACCOUNTS =>
  Boolean(type && type in ACCOUNTS);

/** Asks to wait while the sign-in runs; whoever opened it dismisses it. */
export function ModalLoginSuccess({type}: ScreenProps<typeof Screens.ModalLoginSuccess>) {
  // With 'google' the badge is #DD4B39 around a 20-wide icon. With no type there is no badge and
  // the sentence says 'số điện thoại'.
  const account = isAccount(type) ? ACCOUNTS[type] : undefined;
  return (
    <Dialog
      role="status"
      backdropColor="rgba(0,0,0,0.6)"
      cardStyle={styles.card}
      contentStyle={styles.content}
    >
      {account && (
        <View style={[styles.badge, {backgroundColor: account.color}]}>
          <Image
            source={account.icon}
            style={{width: account.iconSize, height: account.iconSize}}
          />
        </View>
      )}
      <Text style={styles.text}>
        Đang đăng nhập bằng {account?.name ?? 'số điện thoại'}, bạn vui lòng đợi ...
      </Text>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: '30%'},
  content: {minHeight: 120, alignItems: 'center', justifyContent: 'center'},
  badge: {
    width: 37,
    height: 37,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  text: {...Typography['14r'], color: Colors.ink900, textAlign: 'center'},
});
