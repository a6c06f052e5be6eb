// Draws a component, or runs a hook, inside the providers of a screen. Each call has a store and a
// query cache of its own.
import {configureStore, type Middleware, type Store, type UnknownAction} from '@reduxjs/toolkit';
import {notifyManager, QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {render, renderHook} from '@testing-library/react';
import type {ReactElement, ReactNode} from 'react';
import {SafeAreaFrameContext, SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import type {AnalyticsClient} from '@/analytics/AnalyticsClient';
import {Context as AnalyticsContext} from '@/analytics/AnalyticsProvider';
import {NavigationContext} from '@/navigation/NavigationContext';
import {type RootState, rootReducer} from '@/store/reducer';

// Queries tell of a change within the `act` that made it, not in a timer that may come too late.
notifyManager.setScheduler(queueMicrotask);

type Surroundings = {
  /** What differs from the initial state, slice by slice. */
  state?: {[Slice in keyof RootState]?: Partial<RootState[Slice]>};
  /** The default store runs no workers; `initializeStore()` makes one that does. */
  store?: Store;
  queryClient?: QueryClient;
  /** By default nothing is recorded. */
  analytics?: Partial<AnalyticsClient>;
  componentId?: string;
};

const frame = {x: 0, y: 0, width: 390, height: 844};
const insets = {top: 0, right: 0, bottom: 0, left: 0};

/** A failed query fails at once, and no timer outlives the test. */
const aQueryClient = () =>
  new QueryClient({
    defaultOptions: {queries: {retry: false, gcTime: Infinity}, mutations: {gcTime: Infinity}},
  });

function storeWith(state: Surroundings['state'], dispatched: UnknownAction[]): Store {
  const preloadedState = {...rootReducer(undefined, {type: 'init'})};
  for (const [name, fields] of Object.entries(state ?? {})) {
    const initial = preloadedState[name as keyof RootState] as object;
    Object.assign(preloadedState, {[name]: {...initial, ...(fields as object)}});
  }
  const record: Middleware = () => next => action => {
    dispatched.push(action as UnknownAction);
    return next(action);
  };
  return configureStore({
    reducer: rootReducer,
    preloadedState,
    middleware: getDefault =>
      getDefault({immutableCheck: false, serializableCheck: false}).concat(record),
  });
}

function surround({state, analytics, componentId = 'screen', ...given}: Surroundings) {
  /** The actions that reached the default store. */
  const dispatched: UnknownAction[] = [];
  const {store = storeWith(state, dispatched), queryClient = aQueryClient()} = given;
  const navigation = {componentId};
  const recorder = new Proxy((analytics ?? {}) as AnalyticsClient, {
    get: (client, name: keyof AnalyticsClient) => client[name] ?? (() => {}),
  });
  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <AnalyticsContext value={recorder}>
          <NavigationContext value={navigation}>
            <SafeAreaFrameContext value={frame}>
              <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
            </SafeAreaFrameContext>
          </NavigationContext>
        </AnalyticsContext>
      </QueryClientProvider>
    </Provider>
  );
  return {wrapper, store, queryClient, dispatched};
}

export function renderScreen(element: ReactElement, surroundings: Surroundings = {}) {
  const {wrapper, ...made} = surround(surroundings);
  return {...render(element, {wrapper}), ...made};
}

export function renderScreenHook<Result, Props>(
  useHook: (props: Props) => Result,
  {initialProps, ...surroundings}: Surroundings & {initialProps?: Props} = {},
) {
  const {wrapper, ...made} = surround(surroundings);
  return {...renderHook(useHook, {wrapper, initialProps}), ...made};
}
