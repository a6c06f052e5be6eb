// Stands in for every screen whose feature is still to come.
import {Navigation, startApp} from '@/navigation';
import {BottomBarCustom, type TabItem} from '@/navigation/BottomBarCustom';
import {type ScreenId, Screens} from '@/navigation/Screens';
import {Notice} from './Notice';

const TAB_ROOTS: ScreenId[] = [
  Screens.Feed,
  Screens.Shopping,
  Screens.CourseV2,
  Screens.Notify,
  Screens.UserSetting,
];

/** Closes the screen, however it was opened; the first screen of a root leads to the home tab. */
async function leave(componentId: string) {
  for (const close of [Navigation.pop, Navigation.dismissModal, Navigation.dismissOverlay]) {
    try {
      return await close(componentId);
    } catch {
      // It was opened in another way.
    }
  }
  return startApp();
}

type NotBuiltYetProps = {
  componentId: string;
  screenId: ScreenId;
  onPressTab?: (tab: TabItem) => void;
};

export function NotBuiltYet({componentId, screenId, onPressTab}: NotBuiltYetProps) {
  const tabIndex = TAB_ROOTS.indexOf(screenId);
  const isTab = tabIndex >= 0;
  return (
    <Notice
      title="Trang này sắp ra mắt"
      text={'Chúng mình đang chăm chút thêm.\nMẹ quay lại sau nhé!'}
      detail={screenId}
      button={isTab ? undefined : 'Quay lại'}
      onPress={() => leave(componentId)}
      footer={isTab ? <BottomBarCustom activeTabIndex={tabIndex} onPressTab={onPressTab} /> : null}
    />
  );
}
