import {useMemo, useState} from 'react';
import {TabView} from 'react-native-tab-view';
import {clipped} from '@/components/elements/clipped';
import {Dimens} from '@/utils/scaling';
import {FeeCourse} from './FeeCourse';
import {FeedDiscovery} from './FeedDiscovery';
import {FeedPage} from './FeedPage';
import {TabBarCustom} from './TabBarCustom';
import {setTabIndex, useTabIndex} from './tabIndex';

const routes = [
  {key: 'discovery', title: 'Cộng đồng'},
  {key: 'course', title: 'Hỏi Chuyên gia'},
];
const FEEDS: Record<string, typeof FeedDiscovery> = {discovery: FeedDiscovery, course: FeeCourse};

/** The two feeds side by side, each built when it is first turned to. */
export function FeedPager({componentId}: {componentId: string}) {
  const index = useTabIndex();
  const [canTurn, setCanTurn] = useState(true);
  // The same record as long as it says the same: a touch may change `canTurn`, and can't wait for much
  // to be drawn again.
  const navigationState = useMemo(() => ({index, routes}), [index]);

  return (
    <TabView
      lazy
      style={clipped}
      swipeEnabled={canTurn}
      navigationState={navigationState}
      onIndexChange={setTabIndex}
      initialLayout={{width: Dimens.width}}
      renderTabBar={({position}) => (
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
  );
}
