/*
 * Lays out two menu entries, each under a blank band: a row that opens the password screen, and
 * the shared item for deleting the account.
 */
import {StyleSheet, View} from 'react-native';
import type {ScreenProps} from '@/navigation';
import {useOwnTopBar} from '@/navigation/hooks';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {DeleteAccountItem} from '../DeleteAccountItem';
import {SettingBand, SettingItem} from '../SettingItem';

/**
 * It needs no prop, so it stands outside the component and stays the same function between
 * renders.
 */
const openPassword = () => openBare(Screens.ChangePassword, {}, 'Đổi mật khẩu');

/** Leads to a new password, or to the end of the account. */
export function AccountAndSecurity({componentId}: ScreenProps<typeof Screens.AccountAndSecurity>) {
  useOwnTopBar('Tài khoản và bảo mật', componentId);
  return (
    <View style={styles.screen}>
      <SettingBand />
      <SettingItem label="Đổi mật khẩu" onPress={openPassword} />
      <SettingBand />
      <DeleteAccountItem />
    </View>
  );
}

/**
 * The same grey as the bands.
 */
const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.gray6}});
