// The study tab: the user's courses, and the catalogue of all.
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import {CustomerServices} from '@/components/course/CustomerServices';
import {useHasWaited} from '@/components/hooks/useHasWaited';
import {APP_BOTTOM_TAB_INDEX, BUTTON_BACK_TRIAL_COURSE} from '@/config/constants/navigation';
import {getStackIndexFromStackId, type ScreenProps} from '@/navigation';
import {BottomBarCustom} from '@/navigation/BottomBarCustom';
import {goBack} from '@/navigation/goBack';
import {useNavigationButtonPressed} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import type {RootState} from '@/store';
import {Colors} from '@/theme';
import {CourseTabs} from './CourseTabs';
import {CourseV2Header} from './CourseV2Header';

/** The switch to this tab is drawn before its content. */
const CONTENT_AFTER = 100;

/** A copy that a link or a notification has opened stands under a top bar, and needs no header. */
export function CourseListV2({componentId, isTabRoot}: ScreenProps<typeof Screens.CourseV2>) {
  const {top} = useSafeAreaInsets();
  // A link opens this screen on any tab, and the user is still on that one.
  const [activeTab] = useState(() =>
    isTabRoot ? APP_BOTTOM_TAB_INDEX.study : getStackIndexFromStackId(Storage.currentScreenStackId),
  );
  const isReady = useHasWaited(CONTENT_AFTER);
  const isSignedIn = useSelector(({app}: RootState) => app.isLogin);
  useNavigationButtonPressed(({buttonId}) => {
    if (buttonId === BUTTON_BACK_TRIAL_COURSE) goBack(componentId);
  }, componentId);

  return (
    <View style={styles.screen}>
      <View style={[styles.content, isTabRoot && {paddingTop: top}]}>
        {isReady && isTabRoot && <CourseV2Header />}
        <CourseTabs isShown={isReady} />
        {isReady && isSignedIn && <CustomerServices styleSticker={styles.sticker} />}
      </View>
      <BottomBarCustom activeTabIndex={activeTab} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  content: {flex: 1},
  // The tab bar keeps it clear of the system's.
  sticker: {bottom: 20, marginBottom: 0},
});
