import {type RefObject, useMemo} from 'react';
import {PanResponder, useWindowDimensions} from 'react-native';
import {goBack} from '../host';
import {currentTree, showTree} from '../shownTree';
import {hold, letBack} from '../state/operations';
import type {ScreenNode} from '../state/tree';
import type {LayerHandle} from './motion';

const EDGE = 24;

/**
 * Drags a pushed screen away from the left edge: far or fast enough is a press of the back button, of
 * which the screen may make more than closing. A screen that stays slides back.
 */
export function usePopSwipe({
  screen: {key},
  layer,
  isEnabled,
}: {
  screen: ScreenNode;
  layer: RefObject<LayerHandle | null>;
  isEnabled: boolean;
}) {
  const {width} = useWindowDimensions();
  return useMemo(() => {
    if (!isEnabled) return undefined;
    const letGo = () => showTree(letBack(currentTree(), key));
    return PanResponder.create({
      // `x0` is known only once the drag is taken over.
      onMoveShouldSetPanResponderCapture: (_, {moveX, dx, dy}) =>
        moveX - dx < EDGE && dx > 8 && dx > 2 * Math.abs(dy),
      onPanResponderGrant: () => showTree(hold(currentTree(), key)),
      onPanResponderMove: (_, {dx}) => layer.current?.drag(Math.min(Math.max(dx / width, 0), 1)),
      onPanResponderRelease: (_, {dx, vx}) => {
        letGo();
        if (dx > width * 0.4 || vx > 0.5) goBack();
      },
      onPanResponderTerminate: letGo,
    }).panHandlers;
  }, [key, layer, isEnabled, width]);
}
