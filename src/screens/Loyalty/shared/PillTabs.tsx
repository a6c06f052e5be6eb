import {StyleSheet, Text, View} from 'react-native';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {Colors, Typography, theme} from '@/theme';

type PillTabsProps = {
  tabs: readonly {title: string}[];
  index: number;
  onPress: (index: number) => void;
};

/** The tabs of the leaderboard and of the history. A tab is higher than its pill, for the thumb. */
export const PillTabs = ({tabs, index, onPress}: PillTabsProps) => (
  <ScrollableTabBar
    data={tabs}
    activeTabIndex={index}
    onChangeTab={(_tab, pressed) => onPress(pressed)}
    showActiveUnderline={false}
    tabsContainerStyle={styles.bar}
    renderTab={({title}, _index, isSelected) => (
      <View style={[styles.pill, isSelected && styles.selectedPill]}>
        <Text style={[styles.title, isSelected && styles.selectedTitle]}>{title}</Text>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  bar: {height: 48, gap: 8, paddingHorizontal: 16},
  pill: {
    minWidth: 89,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: theme.BORDER_COLOR,
    backgroundColor: theme.BORDER_COLOR,
  },
  selectedPill: {borderColor: theme.PRIMARY_COLOR, backgroundColor: Colors.white500},
  title: {...Typography['12m'], color: theme.SECONDARY_TEXT_COLOR},
  selectedTitle: {color: theme.PRIMARY_COLOR},
});
