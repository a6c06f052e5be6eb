/*
 * Draws the tabs as a row of equal parts and marks the active one by its colour and an underline.
 * It keeps no state: the active index comes from the parent, and a press goes back to it as an
 * index, which leaves the parent to decide what a press on the active tab does.
 */
import {StyleSheet, Text, View} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import type {PageTab} from '@/components/lists/TabPages';
import {Colors, Typography} from '@/theme';

type QnASupportTabBarProps = {
  route: PageTab[];
  activeTabIndex: number;
  /** Also hears of a press on the active tab. */
  onChangeTab: (index: number) => void;
};

export const QnASupportTabBar = ({route, activeTabIndex, onChangeTab}: QnASupportTabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {route.map(({key, title}, index) => {
      const isActive = index === activeTabIndex;
      return (
        <TapArea
          key={key}
          role="tab"
          aria-selected={isActive}
          onPress={() => onChangeTab(index)}
          style={styles.tab}
        >
          {index > 0 && <View style={styles.separator} />}
          <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
          {isActive && <View style={styles.underline} />}
        </TapArea>
      );
    })}
  </View>
);

/**
 * The separator and the underline are placed absolutely inside their tab. They take no room, so
 * the title stays centred and does not move when its tab becomes active.
 */
const styles = StyleSheet.create({
  bar: {height: 48, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.ink50},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  title: {...Typography['12b'], color: Colors.ink400},
  activeTitle: {color: Colors.primaryA500},
  separator: {position: 'absolute', left: 0, width: 1, height: 24, backgroundColor: Colors.ink50},
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 2,
    backgroundColor: Colors.primaryA500,
  },
});
