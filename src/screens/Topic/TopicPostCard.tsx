import type {PostRecord} from '@/api/posts';
import type {Id} from '@/api/records';
import {PostCard} from '@/components/PostCards';

/** What the reports know of a list of a topic, or of the review board. */
export const listTraits = (topicId: Id | null) => ({
  topic_id: topicId,
  position: null,
  ad_id: null,
  ad_type: null,
  tab_name: null,
  box_name: null,
});

type TopicPostCardProps = {post: PostRecord; index: number; listName: string; topicId: Id | null};

/** Only the review board, which has no topic, has ads among its posts. */
export function TopicPostCard({post, index, listName, topicId}: TopicPostCardProps) {
  const ad = topicId === null ? post.ads : undefined;
  return (
    <PostCard
      listName={listName}
      post={post}
      index={index}
      advertiseCampaign={ad}
      analyticsTraits={{
        ...listTraits(topicId),
        position: index + 1,
        ad_id: ad?.id ?? null,
        ad_type: ad?.type ?? null,
      }}
    />
  );
}
