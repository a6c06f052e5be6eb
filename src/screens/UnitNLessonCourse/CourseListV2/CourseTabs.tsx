import {useEffect, useState} from 'react';
import {Animated, StyleSheet, Text, View} from 'react-native';
import {getInventoryV3} from '@/api/courses/requests';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {TapArea} from '@/components/elements/TapArea';
import {type PageTab, type TabBarProps, TabPages} from '@/components/lists/TabPages';
import {PUBSUB_TOPIC, subscribe, unsubscribe} from '@/session/bus';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {CourseActiveListV2} from './CourseActiveListV2';
import {CourseSuggestListV2} from './CourseSuggestListV2';

const [MINE, CATALOGUE] = [0, 1];
const TABS = [
  {key: '0', title: 'Khóa học của tôi'},
  {key: '1', title: 'Danh mục khóa học'},
];

/** A user without courses starts on the catalogue. Both tabs start anew when her courses change. */
export function CourseTabs({isShown}: {isShown: boolean}) {
  const [index, setIndex] = useState<number>();

  useEffect(() => {
    let latest = 0;
    async function chooseTab() {
      const run = ++latest;
      setIndex(undefined);
      const first = await getInventoryV3().then(
        ({data}) => (data.data.courses.length > 0 ? MINE : CATALOGUE),
        () => MINE,
      );
      if (run === latest) setIndex(first);
    }
    chooseTab();
    const token = subscribe(PUBSUB_TOPIC.COURSE_UPDATED, chooseTab);
    return () => unsubscribe(token);
  }, []);

  if (!isShown) return null;
  return (
    <View style={styles.body}>
      {index === undefined ? (
        <ProgressBar />
      ) : (
        <TabPages
          tabs={TABS}
          index={index}
          onIndexChange={setIndex}
          placeholder={<ProgressBar />}
          renderTabBar={bar => <TabBar {...bar} />}
          renderPage={(_tab, page) =>
            page.index === MINE ? (
              <CourseActiveListV2 onOpenCatalogue={() => setIndex(CATALOGUE)} />
            ) : (
              <CourseSuggestListV2 />
            )
          }
        />
      )}
    </View>
  );
}

const TAB_WIDTH = Dimens.width / TABS.length;

function TabBar({tabs, index, position, select}: TabBarProps<PageTab>) {
  const translateX = position.interpolate({inputRange: [0, 1], outputRange: [0, TAB_WIDTH]});
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(({key, title}, own) => (
        <TapArea
          key={key}
          role="tab"
          aria-selected={own === index}
          onPress={() => select(own)}
          style={styles.tab}
        >
          <Text style={[styles.title, own === index && styles.activeTitle]}>{title}</Text>
        </TapArea>
      ))}
      <Animated.View style={[styles.indicator, {transform: [{translateX}]}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: {flex: 1},
  bar: {height: 44, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.ink50},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  title: {...Typography['14m'], color: Colors.ink400},
  activeTitle: {color: Colors.primaryA500},
  indicator: {
    position: 'absolute',
    bottom: 0,
    left: TAB_WIDTH / 4,
    width: TAB_WIDTH / 2,
    height: 2,
    backgroundColor: Colors.primaryA500,
  },
});
