// The host's own tab bar, for a root whose options leave it visible.
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {selectTab, TAB_BAR_HEIGHT} from '../host';
import {mergeOptions} from '../state/options';
import type {TabsNode} from '../state/tree';
import type {ScreenOptions} from '../types';
import {Icon} from './TopBar';

/**
 * Indexes here are positions in tabs.stacks: tabs.selected is compared with them, and selectTab is
 * given them.
 */
export function TabBar({tabs, defaults}: {tabs: TabsNode; defaults: ScreenOptions}) {
  // The inset is padding below the tabs, so the bar grows by it and the tabs keep their height.
  const {bottom} = useSafeAreaInsets();
  // The bar's own look comes from the root's options; what a single tab shows comes from the
  // options of its stack, merged below.
  const {bottomTabs} = mergeOptions(defaults, tabs.options);
  const backgroundColor = bottomTabs?.backgroundColor ?? '#ffffff';
  return (
    <View role="tablist" style={[styles.bar, {backgroundColor, paddingBottom: bottom}]}>
      {tabs.stacks.map((stack, index) => {
        const isSelected = index === tabs.selected;
        // A stack without tab options still gets a tab that can be pressed, just with nothing in
        // it.
        const tab = mergeOptions(defaults, stack.options).bottomTab ?? {};
        const color = isSelected ? tab.selectedTextColor : tab.textColor;
        // Falls back to the plain size when the selected one is unset or 0; the icon below follows
        // the same pattern. With fontSize 10 and selectedFontSize 12, the selected tab gets 12 and
        // the others 10.
        const fontSize = (isSelected && tab.selectedFontSize) || tab.fontSize;
        const icon = (isSelected && tab.selectedIcon) || tab.icon;
        return (
          <Pressable
            key={stack.key}
            role="tab"
            aria-selected={isSelected}
            testID={tab.testID}
            onPress={() => selectTab(index)}
            style={styles.tab}
          >
            {icon && <Icon icon={icon} size={24} />}
            <Text style={{color, fontSize, fontFamily: tab.fontFamily}}>{tab.text}</Text>
            {(!!tab.badge || tab.dotIndicator?.visible) && (
              <Text style={[styles.badge, !tab.badge && styles.dot]}>{tab.badge}</Text>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The dot's style comes after the badge's in the array and so overrides it: without badge text,
 * the least width goes from 16 to 8 and the side padding from 4 to 0.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', boxShadow: '0 -1px 4px rgba(23, 43, 77, 0.12)'},
  tab: {flex: 1, height: TAB_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  badge: {
    position: 'absolute',
    top: 4,
    left: '55%',
    minWidth: 16,
    borderRadius: 8,
    paddingHorizontal: 4,
    textAlign: 'center',
    fontSize: 11,
    lineHeight: 16,
    color: '#ffffff',
    backgroundColor: '#D92D20',
  },
  dot: {minWidth: 8, height: 8, paddingHorizontal: 0},
});
