// Puts a screen into the wrappers of its set. All of its props reach the screen unchanged.
import {PortalProvider} from '@gorhom/portal';
import {type ComponentType, type ReactNode, useMemo} from 'react';
import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {NavigationContext} from '@/navigation/NavigationContext';
import type {ScreenComponent} from '@/platform/navigation/types';
import {ScreenInsetsProvider} from '@/platform/safeArea';
import {ApplicationProvider} from '../ApplicationProvider';
import type {Wrapper} from './wrapperSets';

type WrapperProps = {componentId: string; children: ReactNode};

const WRAPPERS: Record<Wrapper, ComponentType<WrapperProps>> = {
  gestures: ({children}) => (
    <GestureHandlerRootView style={styles.screen}>{children}</GestureHandlerRootView>
  ),
  application: ApplicationProvider,
  safeArea: ({children}) => <ScreenInsetsProvider>{children}</ScreenInsetsProvider>,
  bottomSheets: ({children}) => <PortalProvider>{children}</PortalProvider>,
};

/** Whatever stands on a screen can ask which one that is. */
function NavigationContextProvider({componentId, children}: WrapperProps) {
  const value = useMemo(() => ({componentId}), [componentId]);
  return <NavigationContext value={value}>{children}</NavigationContext>;
}

/** The wrappers are given from the outermost to the innermost. */
export const wrapScreen = (Screen: ScreenComponent, wrappers: Wrapper[]): ScreenComponent =>
  [NavigationContextProvider, ...wrappers.map(name => WRAPPERS[name])].reduceRight<ScreenComponent>(
    (Inner, Outer) => {
      const Wrapped = (props: {componentId: string}) => (
        <Outer componentId={props.componentId}>
          <Inner {...props} />
        </Outer>
      );
      return Object.assign(Wrapped, {options: Inner.options, loading: Inner.loading});
    },
    Screen,
  );

const styles = StyleSheet.create({screen: {flex: 1}});
