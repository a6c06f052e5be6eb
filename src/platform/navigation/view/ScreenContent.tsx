// The component of one shown screen. It redraws for its own props only, never because the screen is
// moved, covered or given other options.
import {type ComponentType, createContext, memo, Suspense, use, useEffect, useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {crashReporter} from '@/platform/crashReporter';
import {ErrorBoundary} from '@/platform/crashReporter/ErrorBoundary';
import {useIsLate} from '@/platform/useIsLate';
import {componentOf} from '../registrations';
import {screenStands} from '../shownTree';
import type {ScreenNode} from '../state/tree';
import type {ScreenComponent} from '../types';
import {Fault} from './Fault';

const QuietSpinner = () => (
  <View style={styles.centre}>{useIsLate() && <ActivityIndicator color="#E8517E" />}</View>
);

/** Also told when the component of a screen stands. */
export const ContentReady = createContext(() => {});

function Standing({screenKey}: {screenKey: string}) {
  const onReady = use(ContentReady);
  useEffect(() => {
    onReady();
    return screenStands(screenKey);
  }, [onReady, screenKey]);
  return null;
}

const nextFrame = () =>
  new Promise<void>(resolve => {
    requestAnimationFrame(() => setTimeout(resolve));
    // A page in the background has no frames.
    setTimeout(resolve, 100);
  });

/**
 * A screen that slides in is set in motion first and built then, so a touch is answered at once.
 * Code that is still on its way is waited for here: React would keep its fallback up for longer.
 */
function useIsDue({loading, isLight}: ScreenComponent, slidesIn: boolean) {
  const waitsForFrame = slidesIn && !isLight;
  const [isDue, setDue] = useState(() => !loading?.() && !waitsForFrame);
  useEffect(() => {
    let isGone = false;
    Promise.all([loading?.(), waitsForFrame && nextFrame()]).then(() => !isGone && setDue(true));
    return () => {
      isGone = true;
    };
  }, [loading, waitsForFrame]);
  return isDue;
}

type Props = Pick<ScreenNode, 'id' | 'name' | 'props'> & {
  screenKey: string;
  slidesIn?: boolean;
  /** Takes the place of a component that fails; other screens go on. */
  Replacement?: ComponentType<{id: string}>;
};

export const ScreenContent = memo(function ScreenContent(props: Props) {
  const {id, screenKey, name, slidesIn = false, Replacement = Fault} = props;
  const Content = componentOf(name);
  const isDue = useIsDue(Content, slidesIn);
  return (
    <ErrorBoundary
      onError={crashReporter.recordError}
      fallback={() => (
        <>
          <Replacement id={id} />
          <Standing screenKey={screenKey} />
        </>
      )}
    >
      {isDue ? (
        <Suspense fallback={<QuietSpinner />}>
          <Content {...props.props} componentId={id} />
          <Standing screenKey={screenKey} />
        </Suspense>
      ) : (
        <QuietSpinner />
      )}
    </ErrorBoundary>
  );
});

const styles = StyleSheet.create({
  centre: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
