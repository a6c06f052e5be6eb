// The home tab. Its lists are still to come; what the rest of the application expects of it is here.
import {useEffect} from 'react';
import {Linking} from 'react-native';
import {NotBuiltYet} from '@/components/placeholders/NotBuiltYet';
import {deepLinkDirectToScreen} from '@/navigation/routing';
import {Screens} from '@/navigation/Screens';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import {migrateToFastStorage} from '@/session/FastStorage';

const whenIdle = globalThis.requestIdleCallback ?? ((run: () => void) => setTimeout(run, 1000));

export function FeedV2({componentId}: {componentId: string}) {
  useEffect(() => {
    whenIdle(() => migrateToFastStorage().catch(() => {}));
  }, []);

  useEffect(() => {
    const links = Linking.addEventListener('url', deepLinkDirectToScreen);
    return () => links.remove();
  }, []);

  return (
    <NotBuiltYet
      componentId={componentId}
      screenId={Screens.Feed}
      onPressTab={tab => publish(PUBSUB_TOPIC.PRESS_BOTTOM_TAB, tab)}
    />
  );
}
