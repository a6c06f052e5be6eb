// One screen of a stack: its layer, the room for the status bar, the top bar and the content.
import {memo, useEffect, useMemo, useRef, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {screenMoved} from '../shownTree';
import {mergeOptions} from '../state/options';
import type {Presence} from '../state/presence';
import type {ScreenNode} from '../state/tree';
import type {ScreenOptions} from '../types';
import {Layer} from './Layer';
import {type LayerHandle, slideFor} from './motion';
import {turnedStyle} from './orientation';
import {ScreenContent} from './ScreenContent';
import {hasTopBar, TopBar} from './TopBar';
import {useKeyboardRoom} from './useKeyboardRoom';
import {usePopSwipe} from './usePopSwipe';

type Props = {
  screen: ScreenNode;
  presence: Presence;
  /** The options that lie below those of the screen. */
  below: ScreenOptions;
  /**
   * The bottom screen of its stack has nothing to go back to: no back button and no swipe.
   */
  isFirst: boolean;
};

export const ScreenView = memo(function ScreenView({screen, presence, below, isFirst}: Props) {
  const options = useMemo(() => mergeOptions(below, screen.options), [below, screen.options]);
  const {layout, statusBar, topBar} = options;
  const insets = useSafeAreaInsets();
  // Fixed at mount. The screen's moving state changes when the slide ends, and passing that on
  // would redraw the content and alter a wait that has already begun.
  const [slidesIn] = useState(screen.moving === 'in');
  const layer = useRef<LayerHandle>(null);
  const page = useRef<View>(null);
  const keyboard = useKeyboardRoom(page, screen.key);
  // The swipe gets the layer's handle, through which a finger can move the layer without a render.
  // Leaving popGesture unset keeps the swipe; just an explicit false turns it off.
  const swipe = usePopSwipe({screen, layer, isEnabled: !isFirst && options.popGesture !== false});

  // Written on every render, so that the cleanup below, made once at mount, reads the latest
  // option and not the first.
  const blursOnUnmount = useRef(false);
  blursOnUnmount.current = !!options.blurOnUnmount;
  useEffect(
    () => () => {
      if (blursOnUnmount.current) Keyboard.dismiss();
    },
    [],
  );

  // A screen over the current content dims all of it, the status bar's room included.
  const isUnderStatusBar =
    !hasTopBar(options) &&
    (!!statusBar?.drawBehind ||
      statusBar?.visible === false ||
      options.modalPresentationStyle === 'overCurrentContext');
  // The status bar's room is given out once. With a top inset of 47, a strip 47 high is drawn here
  // and the content is told 0; for a screen under the status bar there is no strip and the content
  // is told 47. A top bar rules the second case out, whatever the status bar options say.
  const top = isUnderStatusBar ? 0 : insets.top;
  // The open keyboard's room is already padding around the content, so the bottom inset drops to 0
  // and isn't added to it. Memoised because a new object would redraw everything that reads the
  // insets.
  const contentInsets = useMemo(
    () => ({
      ...insets,
      top: isUnderStatusBar ? insets.top : 0,
      bottom: keyboard > 0 ? 0 : insets.bottom,
    }),
    [insets, isUnderStatusBar, keyboard],
  );
  const backgroundColor = layout?.componentBackgroundColor ?? layout?.backgroundColor;

  return (
    <Layer
      effect="slide"
      presence={presence}
      motion={slideFor(screen.moving)}
      onMoved={() => screenMoved(screen)}
      handle={layer}
    >
      <View
        ref={page}
        {...swipe}
        style={[styles.fill, {backgroundColor}, turnedStyle(layout?.orientation)]}
      >
        {top > 0 && <View style={{height: top, backgroundColor: statusBar?.backgroundColor}} />}
        {hasTopBar(options) && topBar && (
          <TopBar componentId={screen.id} topBar={topBar} canGoBack={!isFirst} />
        )}
        <SafeAreaInsetsContext value={contentInsets}>
          <View style={[styles.content, {paddingBottom: keyboard}]}>
            <ScreenContent
              id={screen.id}
              screenKey={screen.key}
              name={screen.name}
              props={screen.props}
              slidesIn={slidesIn}
            />
          </View>
        </SafeAreaInsetsContext>
      </View>
    </Layer>
  );
});

const styles = StyleSheet.create({
  fill: {flex: 1},
  // A long screen scrolls inside; it never pushes the bars away.
  content: {flex: 1, minHeight: 0},
});
