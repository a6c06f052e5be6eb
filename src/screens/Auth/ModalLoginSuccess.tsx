import {Image} from 'expo-image';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {LIST_IC_LOGIN} from '@/config/constants/images';
import {Colors, Typography} from '@/theme';

const {iconApple, iconFacebook, iconGoogle} = LIST_IC_LOGIN;

const ACCOUNTS = {
  apple: {name: 'tài khoản Apple', icon: iconApple, color: Colors.black, iconSize: 20},
  facebook: {name: 'tài khoản Facebook', icon: iconFacebook, color: undefined, iconSize: 37},
  google: {name: 'tài khoản Google', icon: iconGoogle, color: '#DD4B39', iconSize: 20},
};

const isAccount = (type?: string): type is keyof typeof ACCOUNTS =>
  Boolean(type && type in ACCOUNTS);

/** Asks to wait while the sign-in runs; whoever opened it dismisses it. */
export function ModalLoginSuccess({type}: {type?: string}) {
  const {width} = useWindowDimensions();
  const account = isAccount(type) ? ACCOUNTS[type] : undefined;
  return (
    <View style={styles.backdrop}>
      <View role="status" aria-busy style={[styles.card, {width: width / 1.1}]}>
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
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: '30%',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  card: {
    minHeight: 120,
    padding: 16,
    gap: 12,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white500,
  },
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
