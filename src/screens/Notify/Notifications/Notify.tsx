// The notification centre: the first screen of the fourth tab.
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {setLastTimeOpenNotifications} from '@/api/chat/notifications';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {useHasWaited} from '@/components/hooks/useHasWaited';
import {TabPages} from '@/components/lists/TabPages';
import {APP_BOTTOM_TAB_INDEX, APP_STACK_ID} from '@/config/constants/navigation';
import {Navigation, type ScreenProps} from '@/navigation';
import {BottomBarCustom} from '@/navigation/BottomBarCustom';
import {useComponentDidAppear} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {NotifyList} from './NotifyList';

/**
 * The position in this array is the index that the pages and the bar share. `type` goes on to
 * `NotifyList`, which sends it with its request.
 */
const TABS = [
  {key: '0', title: 'Tất cả', type: 'total'},
  {key: '1', title: 'Bình luận', type: 'commentsAndTags'},
  {key: '2', title: 'Thích', type: 'likesAndSaves'},
  {key: '3', title: 'Nổi bật', type: 'highlight'},
  {key: '4', title: 'Theo dõi', type: 'followers'},
];

/** In milliseconds: the switch to this tab doesn't wait for its lists. */
const LISTS_DELAY = 100;

/**
 * The badge goes at once, without waiting for the time to be stored. If storing fails, the
 * rejection is swallowed here and the badge stays cleared.
 */
function markAsLookedAt() {
  setLastTimeOpenNotifications().catch(() => {});
  Navigation.mergeOptions(APP_STACK_ID.notify, {bottomTab: {badge: ''}});
}

/**
 * The index lives here because two parts change it: the pages report their own change through
 * `onIndexChange`, and the bar sets it on a tap. Both read it back, so the marked tab and the page
 * in view can't drift apart.
 */
export function Notify({componentId}: ScreenProps<typeof Screens.Notify>) {
  const {top} = useSafeAreaInsets();
  const [index, setIndex] = useState(0);
  // Until the delay is over, only the empty area and the bottom bar are drawn. The inner view is
  // mounted from the start and fills the space, so the bottom bar doesn't move when the lists come
  // in.
  const hasLists = useHasWaited(LISTS_DELAY);
  // It hangs on the screen's appearance rather than on its mounting, since a tab's screen can stay
  // mounted while another tab is in view.
  useComponentDidAppear(markAsLookedAt, componentId);

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <View style={styles.screen}>
        {hasLists && (
          <TabPages
            tabs={TABS}
            index={index}
            onIndexChange={setIndex}
            renderTabBar={() => (
              <ScrollableTabBar
                data={TABS}
                activeTabIndex={index}
                onChangeTab={(_tab, chosen) => setIndex(chosen)}
                showActiveUnderline={false}
                activeTabStyle={styles.pill}
                textStyle={styles.label}
                activeTextStyle={styles.activeLabel}
                tabsContainerStyle={styles.tabs}
              />
            )}
            renderPage={({type}) => <NotifyList type={type} />}
          />
        )}
      </View>
      <BottomBarCustom activeTabIndex={APP_BOTTOM_TAB_INDEX.notification} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  tabs: {padding: 8},
  pill: {borderRadius: 20, backgroundColor: Colors.primaryA700},
  label: {color: Colors.ink900},
  activeLabel: {color: Colors.white500},
});
