// People and topics to follow, side by side.
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProgressBar} from '@/components/elements';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {TabPages} from '@/components/lists/TabPages';
import {FIREBASE_SET_SCREEN} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import {useComponentDidAppear} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {logScreenView} from '@/platform/analytics';
import {Colors} from '@/theme';
import {SuggestTopics} from './SuggestTopics';
import {SuggestUsers} from './SuggestUsers';

/**
 * The order counts as well as the keys: `renderPage` goes by the key, but the logged screen name
 * goes by the place, with 0 for people.
 */
const tabs = [
  {key: '0', title: 'Người dùng'},
  {key: '1', title: 'Chủ đề'},
];

export function Suggestion({componentId, type = 0}: ScreenProps<typeof Screens.Suggestion>) {
  // `type` may come as a text, hence `Number`: '1' or 5 opens the topics, while 0 or an unreadable
  // text opens the people. It is read once, so a later change of `type` does not move the tab.
  const [index, setIndex] = useState(() => (Number(type) >= 1 ? 1 : 0));

  const setScreenEvent = () => {
    const {userDiscover, topicDiscover} = FIREBASE_SET_SCREEN;
    const name = index === 0 ? userDiscover : topicDiscover;
    logScreenView({screen_name: name, screen_class: name});
  };
  // Reports the tab that is open whenever the screen appears.
  useComponentDidAppear(setScreenEvent, componentId);
  // A switch of tabs does not make the screen appear again, so the change of `index` has to report
  // itself.
  useDidMountEffect(setScreenEvent, [index]);

  return (
    <View style={styles.screen}>
      <TabPages
        tabs={tabs}
        index={index}
        onIndexChange={setIndex}
        placeholder={<ProgressBar />}
        renderPage={({key}) => (key === '0' ? <SuggestUsers /> : <SuggestTopics />)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
});
