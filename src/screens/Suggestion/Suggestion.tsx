// People and topics to follow, side by side.
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {TabView} from 'react-native-tab-view';
import {ProgressBar, ScrollableTabBar} from '@/components/elements';
import {clipped} from '@/components/elements/clipped';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {FIREBASE_SET_SCREEN} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import {useComponentDidAppear} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {logScreenView} from '@/platform/analytics';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {SuggestTopics} from './SuggestTopics';
import {SuggestUsers} from './SuggestUsers';

const routes = [
  {key: '0', title: 'Người dùng'},
  {key: '1', title: 'Chủ đề'},
];

export function Suggestion({componentId, type = 0}: ScreenProps<typeof Screens.Suggestion>) {
  const [index, setIndex] = useState(() => (Number(type) >= 1 ? 1 : 0));

  const setScreenEvent = () => {
    const {userDiscover, topicDiscover} = FIREBASE_SET_SCREEN;
    const name = index === 0 ? userDiscover : topicDiscover;
    logScreenView({screen_name: name, screen_class: name});
  };
  useComponentDidAppear(setScreenEvent, componentId);
  useDidMountEffect(setScreenEvent, [index]);

  return (
    <View style={styles.screen}>
      <TabView
        lazy
        style={clipped}
        navigationState={{index, routes}}
        onIndexChange={setIndex}
        initialLayout={{width: Dimens.width}}
        renderTabBar={() => (
          <ScrollableTabBar
            data={routes}
            activeTabIndex={index}
            onChangeTab={(_route, tab) => setIndex(tab)}
            tabStyle={styles.tab}
            activeTabStyle={styles.tab}
            style={styles.bar}
          />
        )}
        renderLazyPlaceholder={() => <ProgressBar />}
        renderScene={({route}) => (route.key === '0' ? <SuggestUsers /> : <SuggestTopics />)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  bar: {height: 44, backgroundColor: Colors.white500},
  tab: {width: Dimens.width / routes.length, height: 44},
});
