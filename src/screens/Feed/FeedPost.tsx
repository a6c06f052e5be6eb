import type {PostRow} from '@/api/feed/records';
import {PostCard} from '@/components/PostCards';

type FeedPostProps = {row: PostRow; index: number; onSendComment?: () => void};

/** The card of a post in either feed; the reports know both under one name. */
export const FeedPost = ({row: {data}, index, onSendComment}: FeedPostProps) => (
  <PostCard
    listName="Feed"
    index={index}
    post={data}
    advertiseCampaign={data.ads}
    onSendComment={onSendComment}
    analyticsTraits={{
      topic_id: null,
      position: index + 1,
      ad_id: data.ads?.id ?? null,
      ad_type: data.ads?.type ?? null,
      tab_name: 'Feed Discovery',
      box_name: null,
    }}
  />
);
