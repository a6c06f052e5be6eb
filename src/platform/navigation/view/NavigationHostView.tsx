// Draws what is shown: the root, the modals above it, the overlays above all.
import {useEffect, useSyncExternalStore} from 'react';
import {Dimensions, StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {connectBackButton} from '../backButton';
import {goBack, launched} from '../host';
import {attachView, currentTree, watchTree} from '../shownTree';
import {backSteps} from '../state/operations';
import {presencesOf} from '../state/presence';
import {isLeaving, isSeeThrough} from '../state/tree';
import {Layer, LayerGroup} from './Layer';
import {ModalView} from './ModalView';
import {OverlayView} from './OverlayView';
import {StackView} from './StackView';
import {SystemBars} from './SystemBars';
import {TabsView} from './TabsView';

// A browser measures its insets later; until then there are none.
const firstMetrics = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, ...Dimensions.get('window')},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

/**
 * The root gets no motion, so its layer has no arrival to report.
 */
const atRest = () => {};

/**
 * The whole tree is the snapshot, so currentTree has to return the same object until something
 * changes; a new one for each call would make React render again and again.
 */
function ShownTree() {
  const tree = useSyncExternalStore(watchTree, currentTree, currentTree);
  const {root, modals, overlays, defaults} = tree;
  // The list runs from the bottom up and starts with an entry for the root, even when there is no
  // root. Taking that entry off makes the rest line up with the modals: with two modals there are
  // three entries, and presences[1] belongs to modals[1]. A modal that is moving or see-through
  // doesn't count as covering, so that what lies below can still be drawn.
  const [rootPresence = 'active', ...presences] = presencesOf([
    {isLeaving: false, covers: true},
    ...modals.map(modal => ({
      isLeaving: isLeaving(modal),
      covers: !modal.moving && !isSeeThrough(tree, modal),
    })),
  ]);
  return (
    <>
      <SystemBars tree={tree} />
      <LayerGroup>
        {root && (
          <Layer key={root.key} effect="fade" presence={rootPresence} onMoved={atRest}>
            {root.kind === 'tabs' ? (
              <TabsView tabs={root} defaults={defaults} />
            ) : (
              <StackView stack={root} below={defaults} />
            )}
          </Layer>
        )}
        {modals.map((modal, index) => (
          <ModalView
            key={modal.key}
            modal={modal}
            presence={presences[index] ?? 'hidden'}
            defaults={defaults}
          />
        ))}
      </LayerGroup>
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {overlays.map(overlay => (
          <OverlayView key={overlay.key} overlay={overlay} defaults={defaults} />
        ))}
      </View>
    </>
  );
}

export function NavigationHostView() {
  useEffect(() => {
    // The view is attached and the back button connected before the launch is announced. React
    // runs the effects of children first, so the tree below is already subscribed by then.
    const detach = attachView();
    const disconnect = connectBackButton({
      goBack,
      // Reads the tree at the time of the call; this effect runs once, and a tree taken from its
      // closure would go stale.
      countSteps: () => backSteps(currentTree()),
      onStepsChanged: watchTree,
    });
    launched();
    // Undone in the reverse order of the setup.
    return () => {
      disconnect();
      detach();
    };
  }, []);
  return (
    <SafeAreaProvider initialMetrics={firstMetrics}>
      <ShownTree />
    </SafeAreaProvider>
  );
}
