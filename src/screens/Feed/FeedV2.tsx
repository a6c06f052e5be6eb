// The home tab: the feed of the community and the questions to the experts, side by side.
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {BottomBarCustom} from '@/navigation/BottomBarCustom';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import {migrateToFastStorage} from '@/session/FastStorage';
import {Colors} from '@/theme';
import {FeedPager} from './FeedPager';
import {COMMUNITY, setTabIndex} from './tabIndex';
import {useAnalyticsIdentity} from './useAnalyticsIdentity';

const whenIdle = globalThis.requestIdleCallback ?? ((run: () => void) => setTimeout(run, 1000));

export function FeedV2({componentId}: ScreenProps<typeof Screens.Feed>) {
  const {top} = useSafeAreaInsets();
  useAnalyticsIdentity();

  useEffect(() => {
    whenIdle(() => migrateToFastStorage().catch(() => {}));
  }, []);
  useEffect(() => () => setTabIndex(COMMUNITY), []);

  return (
    <View style={styles.screen}>
      <View style={{height: top}} />
      <FeedPager componentId={componentId} />
      <BottomBarCustom
        activeTabIndex={APP_BOTTOM_TAB_INDEX.feed}
        onPressTab={tab => publish(PUBSUB_TOPIC.PRESS_BOTTOM_TAB, tab)}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
