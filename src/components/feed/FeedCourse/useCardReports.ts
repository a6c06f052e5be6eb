import {useEffect, useRef} from 'react';
import {PUBSUB_TOPIC, subscribe, type Topic, unsubscribe} from '@/session/bus';
import type {Sighting} from './reports';

type CardReports = {
  /** From the first time that it is true, the card listens until it goes away. */
  isReady: boolean;
  report: (sighting: Sighting) => void;
  topics?: {impression: Topic; view: Topic};
};

const FEED_COURSE = {
  impression: PUBSUB_TOPIC.FEED_COURSE_IMPRESSION,
  view: PUBSUB_TOPIC.FEED_COURSE_VIEW_INSTANT,
};

/** The list around the card says when a user sees it; the card reports what she sees. */
export function useCardReports({isReady, report, topics = FEED_COURSE}: CardReports) {
  const latest = useRef(report);
  const subscriptions = useRef<string[]>([]);
  useEffect(() => {
    latest.current = report;
  });

  useEffect(() => {
    if (!isReady || subscriptions.current.length > 0) return;
    subscriptions.current = [
      subscribe(topics.impression, () => latest.current('feed_practice_impression')),
      subscribe(topics.view, () => latest.current('feed_practice_view')),
    ];
  }, [isReady, topics]);

  useEffect(
    () => () => {
      subscriptions.current.forEach(unsubscribe);
      subscriptions.current = [];
    },
    [],
  );
}
