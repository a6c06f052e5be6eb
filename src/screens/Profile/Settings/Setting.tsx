// The menu of the personal area: the first screen of the fifth tab.
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';
import {userTraits} from '@/analytics/userTraits';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {CUSTOMER_SUPPORT, NUMBER_PHONE_TEST_ONBOARDING} from '@/config/constants/support';
import {USER_TYPES} from '@/config/constants/users';
import {APP_POLICY, URL_WEBVIEW} from '@/config/constants/web';
import {pushToUserProfile, showWebview, startOnBoarding} from '@/navigation';
import {webPageAddress} from '@/navigation/addresses';
import {BottomBarCustom} from '@/navigation/BottomBarCustom';
import {openBare, openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {dial} from '@/platform/dialler';
import {open} from '@/platform/opener';
import {runningUpdate} from '@/platform/updates';
import {Storage} from '@/session/Storage';
import type {AppDispatch, RootState} from '@/store';
import {logOut} from '@/store/app/logOut';
import {selectPregnancy, selectYoungestChild} from '@/store/family/slices';
import {selectOnBoardingVersion} from '@/store/onBoarding/actions';
import {Colors} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import {DeleteAccountItem} from '../DeleteAccountItem';
import {openProfileInfo} from '../open';
import {SettingBand, SettingItem, SettingValue} from '../SettingItem';
import {useSettingsConfig} from './useSettingsConfig';

/**
 * One constant for the row's text and for the call, so the number shown is the number dialled.
 */
const HOTLINE = CUSTOMER_SUPPORT.customerService;

/**
 * Gives a boolean rather than the records, so the screen renders again when the answer flips and
 * not at every change of the family data. A due date is enough, and so is a youngest child with an
 * id.
 */
const selectHasFamily = (state: RootState) =>
  Boolean(selectPregnancy(state).dueDate || selectYoungestChild(state)?.id);

/**
 * The tap is logged before dialling, so it counts even when the dialler fails. That failure is
 * dropped without a message.
 */
function callHotline() {
  logEvent('call_hotline', userTraits());
  dial(HOTLINE).catch(() => {});
}

/**
 * The link is an empty string until the remote value has been read. When `webPageAddress` finds no
 * address in it nothing opens, but the tap is logged all the same.
 */
function writeOnZalo(link: string) {
  logEvent('zalo_support_button_click', userTraits());
  if (webPageAddress(link)) open(link).catch(() => {});
}

/**
 * Version '3.2.1' with build '45' gives '3.2.1 (45)', and a running update labelled 'v7' makes it
 * '3.2.1 (45) | build v7'. A missing version or build number becomes an empty string instead of
 * the word 'undefined'.
 */
function versionText() {
  const {version = '', buildNumber = ''} = Storage.deviceInfo;
  const update = runningUpdate();
  return `${version} (${buildNumber})${update ? ` | build ${update.label}` : ''}`;
}

/**
 * The label is also the title of the page it opens.
 */
const PageItem = ({label, uri}: {label: string; uri: string}) => (
  <SettingItem label={label} onPress={() => openTitled(Screens.WebViewScreen, label, {uri})} />
);

/**
 * The rows come from three sources: the store gives the user and the family, `useSettingsConfig`
 * gives the user type, the BMI switch and two links, and `Storage` gives the version. The remote
 * values arrive after the first render, so rows that depend on them can appear or vanish while the
 * menu is open.
 */
export function Setting() {
  const dispatch = useDispatch<AppDispatch>();
  const {top} = useSafeAreaInsets();
  const user = useSelector((state: RootState) => state.app.user);
  const hasFamily = useSelector(selectHasFamily);
  const {userType, isBmiEnabled, zaloLink, helpLink} = useSettingsConfig();
  // An exact comparison: '3.2' and '3.2.0' count as different versions.
  const isUnderReview = Storage.configInterviewVersion === Storage.deviceInfo.version;
  // The type is undefined until the profile has been read, so the row for tutors is absent at
  // first and also stays away when that read fails.
  const isTutor = userType === USER_TYPES.teacher || userType === USER_TYPES.teacherAssistant;

  // The version goes into the store before the flow starts, so that the flow can find it there. It
  // is not the number in the row's label: the second test row passes 4.
  function tryOnBoarding(version: number) {
    dispatch(selectOnBoardingVersion(version));
    startOnBoarding();
  }

  // The screen pads itself by the top inset, and the bottom bar stands outside the scroll view so
  // that it stays in place. The word 'none' replaces a missing phone number, which keeps the test
  // rows hidden as long as the list does not hold that word. The BMI row needs all three
  // conditions: with a due date and the switch on, a configured version of '3.2.0' hides it in app
  // version '3.2.0' and shows it in '3.2.1'.
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <ScrollView style={styles.menu}>
        {NUMBER_PHONE_TEST_ONBOARDING.includes(user?.phone || 'none') && (
          <>
            <SettingBand />
            <SettingItem label="OnboadingV1" onPress={() => tryOnBoarding(1)} />
            <SettingItem label="OnboadingV2" onPress={() => tryOnBoarding(4)} />
          </>
        )}
        <SettingBand />
        <SettingItem
          label="Trang cá nhân"
          showAvatar
          source={user?.avatar ? {uri: user.avatar} : null}
          onPress={() => pushToUserProfile({id: user?.id})}
        />
        <SettingItem label="Thông tin cá nhân" onPress={openProfileInfo} />
        <SettingItem
          label="Thông tin con"
          onPress={() => openTitled(Screens.InfoBaby, 'Thông tin con')}
        />
        {hasFamily && isBmiEnabled && !isUnderReview && (
          <PageItem label="Tool BMI" uri={URL_WEBVIEW.toolBMI} />
        )}
        <SettingBand />
        <SettingItem
          label="Đơn hàng của tôi"
          onPress={() => openTitled(Screens.OrderList, 'Đơn hàng của tôi')}
        />
        <SettingItem
          label="Ví ưu đãi"
          onPress={() => openTitled(Screens.UserExchangedCoupon, 'Ví ưu đãi')}
        />
        <SettingBand />
        <SettingItem
          label={`Gọi Hotline: ${HOTLINE}`}
          icon={IconAssets.phone_call}
          onPress={callHotline}
        />
        <SettingItem
          label="Nhắn Zalo với CSKH"
          icon={IconAssets.icon_zalo}
          onPress={() => writeOnZalo(zaloLink)}
        />
        <SettingItem
          label="Xác thực số điện thoại"
          onPress={() => openBare(Screens.VerifyPhoneNumber, {})}
        />
        {isTutor && (
          <SettingItem
            label="Tư vấn học viên"
            onPress={() =>
              openTitled(Screens.StudentQnASupport, 'Câu hỏi của học viên cần trả lời')
            }
          />
        )}
        <SettingBand />
        <SettingItem
          label="Trợ giúp khóa học"
          onPress={() => showWebview(helpLink, 'Hỗ trợ khóa học')}
        />
        <SettingItem
          label="Học tập - Đổi quà"
          hiveIconHot
          onPress={() => openTitled(Screens.ExchangeGifts, 'Học tập - đổi quà')}
        />
        <SettingBand />
        <PageItem label="Điều khoản sử dụng" uri={APP_POLICY.termOfUse} />
        <PageItem label="Chính sách quyền riêng tư" uri={APP_POLICY.privacyPolicy} />
        <SettingItem label="Đăng xuất" hideChevronIcon onPress={() => dispatch(logOut())} />
        <SettingBand />
        <SettingValue label="Phiên bản" value={versionText()} />
        <DeleteAccountItem />
        <SettingBand />
      </ScrollView>
      <BottomBarCustom activeTabIndex={APP_BOTTOM_TAB_INDEX.profile} />
    </View>
  );
}

/**
 * The white shows behind the top inset, while the menu brings its own grey, which matches the
 * bands.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  menu: {backgroundColor: Colors.gray6},
});
