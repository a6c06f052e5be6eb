// What most screens stand in: each screen is a tree of its own, so each brings these anew.
import {type ReactNode, useState} from 'react';
import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {Provider} from 'react-redux';
import {AnalyticsClient, AnalyticsProvider} from '@/analytics';
import {crashReporter} from '@/platform/crashReporter';
import {ErrorBoundary} from '@/platform/crashReporter/ErrorBoundary';
import {Storage} from '@/session/Storage';
import {ErrorFallback} from './ErrorFallback';
import {QueryCacheProvider} from './QueryCacheProvider';

const errorHandler = (error: unknown) => crashReporter.recordError(error);

/**
 * The boundary stands around the store, the cache and the analytics, so a failure while one of
 * these renders is caught too. The gesture root is outside the boundary and therefore surrounds
 * the fallback as well.
 */
export function ApplicationProvider({children}: {children: ReactNode}) {
  // The initializer runs once for each mounted screen, so later renders hand down the same client.
  // Created directly in the body, it would be a new one at every render.
  const [analytics] = useState(() => new AnalyticsClient());
  return (
    <GestureHandlerRootView style={styles.screen}>
      <ErrorBoundary onError={errorHandler} fallback={error => <ErrorFallback error={error} />}>
        <Provider store={Storage.CentralStore}>
          <QueryCacheProvider>
            <AnalyticsProvider client={analytics}>{children}</AnalyticsProvider>
          </QueryCacheProvider>
        </Provider>
      </ErrorBoundary>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
