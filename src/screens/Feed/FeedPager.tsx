import {useMemo} from 'react';
import {TabPages} from '@/components/lists/TabPages';
import {FeeCourse} from './FeeCourse';
import {FeedDiscovery} from './FeedDiscovery';
import {TabBarCustom} from './TabBarCustom';
import {setTabIndex, useTabIndex} from './tabIndex';

const tabs = [
  {key: 'discovery', title: 'Cộng đồng', Feed: FeedDiscovery},
  {key: 'course', title: 'Hỏi Chuyên gia', Feed: FeeCourse},
];

/** The two feeds side by side, each built when it is first turned to. */
export function FeedPager({componentId}: {componentId: string}) {
  const index = useTabIndex();
  const navigationState = useMemo(() => ({index, routes: tabs}), [index]);
  return (
    <TabPages
      tabs={tabs}
      index={index}
      onIndexChange={setTabIndex}
      renderTabBar={({position}) => (
        <TabBarCustom navigationState={navigationState} position={position} />
      )}
      renderPage={({Feed}) => <Feed componentId={componentId} />}
    />
  );
}
