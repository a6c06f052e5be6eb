import {showToast} from '@/navigation';
import {PUBSUB_TOPIC, publish} from '@/session/bus';

/** Tells the user, and the feed, that a record of the family has changed. */
export function announce(message: string) {
  publish(PUBSUB_TOPIC.PREGNANT_UPDATED);
  showToast({message});
}
