// How screens record what users do. Impression-tracking lists are in ./lists, events that carry the
// signed-in user or a post's details in ./events.
export {AnalyticsClient} from './AnalyticsClient';
export {AnalyticsProvider, Context, useAnalytics} from './AnalyticsProvider';
export {
  getItemListName,
  getPostContent,
  getPostProductItemList,
  type ListTraits,
  type SourceTraits,
  setSourceEvent,
} from './records';
export {EventType, PluginType, UpdateType} from './types';
