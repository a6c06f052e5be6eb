import {createContext, type PropsWithChildren, useContext, useMemo} from 'react';
import type {AnalyticsClient} from './AnalyticsClient';

export const Context = createContext<AnalyticsClient | null>(null);

/** Without a client it renders nothing, not even its children. */
export const AnalyticsProvider = ({
  client,
  children,
}: PropsWithChildren<{client?: AnalyticsClient | null}>) =>
  client ? <Context value={client}>{children}</Context> : null;

type Recorder = Pick<
  AnalyticsClient,
  'post' | 'product' | 'ads' | 'user' | 'screen' | 'session' | 'properties'
>;

/**
 * The operations of the screen's client; they stay the same for as long as the client does, so
 * effects can depend on them. Outside a provider there are none: the record is empty.
 */
export function useAnalytics(): Recorder {
  const client = useContext(Context);
  return useMemo(() => (client ? recorderOf(client) : ({} as Recorder)), [client]);
}

const recorderOf = (client: AnalyticsClient): Recorder => ({
  post: (eventName, traits) => client.post(eventName, traits),
  product: (eventName, traits) => client.product(eventName, traits),
  ads: (eventName, traits) => client.ads(eventName, traits),
  user: eventName => client.user(eventName),
  screen: name => client.screen(name),
  session: session => client.session(session),
  properties: () => client.properties(),
});
