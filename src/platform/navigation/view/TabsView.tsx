// A root with tabs. Each is built when it is first selected, and then stays.
import {memo, useCallback, useEffect, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {mergeOptions} from '../state/options';
import type {Presence} from '../state/presence';
import {type StackNode, type TabsNode, topOf} from '../state/tree';
import type {ScreenOptions} from '../types';
import {Layer, LayerGroup} from './Layer';
import {ContentReady} from './ScreenContent';
import {StackView} from './StackView';
import {TabBar} from './TabBar';

/** The old tab stays in view until the new one has something to show, but no longer than this. */
const PATIENCE_MS = 150;

/**
 * Gives back the same array when the key is in it, so React sees no change of state and skips the
 * redraw.
 */
const including = (keys: string[], key: string) => (keys.includes(key) ? keys : [...keys, key]);
const atRest = () => {};

type TabProps = {
  stack: StackNode;
  below: ScreenOptions;
  presence: Presence;
  onReady: (key: string) => void;
};

const Tab = memo(function Tab({stack, below, presence, onReady}: TabProps) {
  // Has to stay the same function between renders: the content's effect depends on it and would
  // otherwise run again each time.
  const ready = useCallback(() => onReady(stack.key), [onReady, stack.key]);
  return (
    <Layer effect="fade" presence={presence} onMoved={atRest}>
      <ContentReady value={ready}>
        <StackView stack={stack} below={below} />
      </ContentReady>
    </Layer>
  );
});

/**
 * Selecting B while A is in view goes in two steps. B is mounted but hidden, and A stays in view
 * as 'behind'. Once B is ready, or the wait is over, inView becomes B, which turns 'active' while
 * A turns 'hidden'. A tab that was ready before switches without the wait.
 */
export function TabsView({tabs, defaults}: {tabs: TabsNode; defaults: ScreenOptions}) {
  const below = useMemo(() => mergeOptions(defaults, tabs.options), [defaults, tabs.options]);
  const selected = tabs.stacks[tabs.selected];
  const key = selected?.key ?? '';
  const [visited, setVisited] = useState([key]);
  const [ready, setReady] = useState([key]);
  const [inView, setInView] = useState(key);
  // State is set during render, so React starts over with the new value before it draws the
  // children. The conditions on this line and the next stop that from looping.
  if (!visited.includes(key)) setVisited(including(visited, key));
  if (inView !== key && ready.includes(key)) setInView(key);

  const admit = useCallback((tab: string) => setReady(tabs => including(tabs, tab)), []);
  // Each change of tab starts a new wait and drops the old one. If the content reports first, the
  // timer finds the key already there and changes nothing.
  useEffect(() => {
    const timer = setTimeout(() => admit(key), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [admit, key]);

  // With 'together' all tabs are mounted from the start, and those not in view are hidden.
  const attachesAll = below.bottomTabs?.tabsAttachMode === 'together';
  // Whether the bar shows is up to the selected tab and its top screen, even while the old tab is
  // still in view.
  const {bottomTabs} = mergeOptions(below, selected?.options, selected && topOf(selected)?.options);
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <LayerGroup>
          {tabs.stacks
            .filter(stack => attachesAll || visited.includes(stack.key))
            .map(stack => (
              <Tab
                key={stack.key}
                stack={stack}
                below={below}
                presence={stack.key !== inView ? 'hidden' : inView === key ? 'active' : 'behind'}
                onReady={admit}
              />
            ))}
        </LayerGroup>
      </View>
      {bottomTabs?.visible !== false && <TabBar tabs={tabs} defaults={defaults} />}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
