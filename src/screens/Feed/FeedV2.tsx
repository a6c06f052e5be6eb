// The home tab: the feed of the community and the questions to the experts, side by side.
import {useEffect, useState} from 'react';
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
import {FeedPage} from './FeedPage';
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
  const [canTurn, setCanTurn] = useState(true);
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
        swipeEnabled={canTurn}
        navigationState={{index, routes}}
        onIndexChange={setTabIndex}
        initialLayout={{width: Dimens.width}}
        renderTabBar={({navigationState, position}) => (
          <TabBarCustom navigationState={navigationState} position={position} />
        )}
        renderScene={({route}) => {
          const Feed = FEEDS[route.key];
          return (
            Feed && (
              <FeedPage isInView={routes[index]?.key === route.key} onTouch={setCanTurn}>
                <Feed componentId={componentId} />
              </FeedPage>
            )
          );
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
