// The home tab: the feed of the community and the questions to the experts, side by side.
import {useEffect} from 'react';
import {Linking, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TabView} from 'react-native-tab-view';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {BottomBarCustom} from '@/navigation/BottomBarCustom';
import {deepLinkDirectToScreen} from '@/navigation/routing';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import {migrateToFastStorage} from '@/session/FastStorage';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {FeeCourse} from './FeeCourse';
import {FeedDiscovery} from './FeedDiscovery';
import {TabBarCustom} from './TabBarCustom';
import {COMMUNITY, setTabIndex, useTabIndex} from './tabIndex';
import {useAnalyticsIdentity} from './useAnalyticsIdentity';

const routes = [
  {key: 'discovery', title: 'Cộng đồng'},
  {key: 'course', title: 'Hỏi Chuyên gia'},
];
const FEEDS: Record<string, typeof FeedDiscovery> = {discovery: FeedDiscovery, course: FeeCourse};

const whenIdle = globalThis.requestIdleCallback ?? ((run: () => void) => setTimeout(run, 1000));

export function FeedV2({componentId}: {componentId: string}) {
  const {top} = useSafeAreaInsets();
  const index = useTabIndex();
  useAnalyticsIdentity();

  useEffect(() => {
    whenIdle(() => migrateToFastStorage().catch(() => {}));
  }, []);
  useEffect(() => {
    const links = Linking.addEventListener('url', deepLinkDirectToScreen);
    return () => links.remove();
  }, []);
  useEffect(() => () => setTabIndex(COMMUNITY), []);

  return (
    <View style={styles.screen}>
      <View style={{height: top}} />
      <TabView
        lazy
        navigationState={{index, routes}}
        onIndexChange={setTabIndex}
        initialLayout={{width: Dimens.width}}
        renderTabBar={({navigationState, position}) => (
          <TabBarCustom navigationState={navigationState} position={position} />
        )}
        renderScene={({route}) => {
          const Feed = FEEDS[route.key];
          return Feed ? <Feed componentId={componentId} /> : null;
        }}
      />
      <BottomBarCustom
        activeTabIndex={APP_BOTTOM_TAB_INDEX.feed}
        onPressTab={tab => publish(PUBSUB_TOPIC.PRESS_BOTTOM_TAB, tab)}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
