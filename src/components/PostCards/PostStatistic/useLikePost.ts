import {getPostContent, useAnalytics} from '@/analytics';
import {type PostRecord, usePostCard, useSendLike} from '@/api/posts';
import {requireLogin} from '@/navigation/guards';

/** The likes of a post. A tap shows at once; a guest is led to the sign-in instead. */
export function useLikePost(
  record: PostRecord,
  eventName: string,
  traits?: Record<string, unknown>,
) {
  const analytics = useAnalytics();
  const {post} = usePostCard(record);
  const isLiked = Boolean(post.isLikePost);
  const send = useSendLike(record, isNowLiked =>
    analytics.post?.(eventName, {
      ...traits,
      action: isNowLiked ? 'Like post' : 'Dislike post',
      ad_id: String(post.ads?.id),
      post_id: String(post.id),
      ad_type: String(post.ads?.type),
      ...getPostContent(post),
    }),
  );
  return {
    isLiked,
    numberLiked: post.numberLike ?? 0,
    toggleLiked: () => requireLogin(() => send(!isLiked)),
  };
}
