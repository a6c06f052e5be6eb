import {Fragment} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import type {ProductFilterRecord} from '@/api/shop/catalogueRecords';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {borderBottom, Colors, Typography} from '@/theme';
import {countOf} from '../Filters/filterRecord';
import {CHEAPEST_FIRST, PRICE_TAB, type PriceDirection, SORT_TABS} from './sortTabs';

type CategoryTaBbarProps = {
  tabIndex: number;
  sortPrice: PriceDirection;
  selectedFilters: ProductFilterRecord;
  onChangeTab: (index: number) => void;
  onPressFilters: () => void;
};

const ACTIVE = '#ff6699';
const MUTED = '#A5ADBB';
const FUNNEL = 'M4 5h16l-6 7.5V18l-4 2v-7.5z';

/** The tabs that sort a page's products, and the button that filters them. */
export function CategoryTaBbar({
  tabIndex,
  sortPrice,
  selectedFilters,
  onChangeTab,
  onPressFilters,
}: CategoryTaBbarProps) {
  const count = countOf(selectedFilters);
  const color = count > 0 ? ACTIVE : MUTED;
  return (
    <View style={styles.bar}>
      <View role="tablist" style={styles.row}>
        {SORT_TABS.map(({key, title}, index) => (
          <Fragment key={key}>
            <TabItem
              title={title}
              isActive={index === tabIndex}
              direction={index === PRICE_TAB ? sortPrice : undefined}
              onPress={() => onChangeTab(index)}
            />
            <View style={styles.divider} />
          </Fragment>
        ))}
      </View>
      <Button onPress={onPressFilters} hitSlop={{}} style={styles.filter}>
        <Svg aria-hidden width={18} height={18} viewBox="0 0 24 24">
          <Path d={FUNNEL} fill="none" stroke={color} strokeWidth={2} strokeLinejoin="round" />
        </Svg>
        <Text style={[styles.title, {color}]}>{count > 0 ? `Lọc(${count})` : 'Lọc'}</Text>
      </Button>
    </View>
  );
}

type TabItemProps = {
  title: string;
  isActive: boolean;
  direction?: PriceDirection;
  onPress: () => void;
};

function TabItem({title, isActive, direction, onPress}: TabItemProps) {
  const press = usePressDebounce(onPress);
  const isRising = direction === CHEAPEST_FIRST;
  const colorIf = (isOn: boolean) => (isActive ? (isOn ? ACTIVE : Colors.ink50) : MUTED);
  return (
    <Touchable
      role="tab"
      aria-selected={isActive}
      aria-label={direction && isActive ? `${title} ${isRising ? 'tăng dần' : 'giảm dần'}` : title}
      onPress={() => press()}
      style={[styles.tab, isActive && styles.activeTab]}
    >
      <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
      {direction && (
        <View>
          <FontIcon name="ic-dropup" size={16} color={colorIf(isRising)} style={styles.upper} />
          <FontIcon name="ic-dropdown" size={16} color={colorIf(!isRising)} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {...borderBottom, flexDirection: 'row', height: 48, backgroundColor: Colors.white500},
  row: {flexDirection: 'row', flexShrink: 1},
  tab: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    width: 90,
    paddingTop: 2,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  activeTab: {borderBottomColor: ACTIVE},
  title: {...Typography['14r'], color: MUTED},
  activeTitle: {...Typography['14b'], color: ACTIVE},
  upper: {marginBottom: -7},
  divider: {alignSelf: 'center', width: 1, height: 24, backgroundColor: Colors.ink50},
  filter: {flexGrow: 1, gap: 4, paddingHorizontal: 8},
});
