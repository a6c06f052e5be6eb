import {memo, useEffect, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {host} from '../host';
import {mergeOptions} from '../state/options';
import type {ScreenNode} from '../state/tree';
import type {ScreenOptions} from '../types';
import {ScreenContent} from './ScreenContent';

/** One that fails must not stay in the way of what is below. */
function Gone({id}: {id: string}) {
  useEffect(() => {
    host.dismissOverlay(id).catch(() => {});
  }, [id]);
  return null;
}

type Props = {overlay: ScreenNode; defaults: ScreenOptions};

/** Stands above everything. Touches beside its content reach what is below, unless it takes them. */
export const OverlayView = memo(function OverlayView({overlay, defaults}: Props) {
  const options = useMemo(
    () => mergeOptions(defaults, overlay.options),
    [defaults, overlay.options],
  );
  const {componentBackgroundColor: backgroundColor} = options.layout ?? {};
  return (
    <View
      pointerEvents={options.overlay?.interceptTouchOutside === false ? 'box-none' : 'auto'}
      style={[StyleSheet.absoluteFill, {backgroundColor}]}
    >
      <ScreenContent
        id={overlay.id}
        screenKey={overlay.key}
        name={overlay.name}
        props={overlay.props}
        Replacement={Gone}
      />
    </View>
  );
});
