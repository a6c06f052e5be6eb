import {getPostContent, useAnalytics} from '@/analytics';
import {type PostRecord, useSendLike} from '@/api/posts';
import {createRecordStates, useRecordState} from '@/components/hooks/useRecordState';

type Likes = {isLiked: boolean; numberLiked: number};

const likesOf = createRecordStates<PostRecord, Likes>(
  ['id', 'isLikePost', 'numberLike'],
  ({isLikePost, numberLike}) => ({isLiked: Boolean(isLikePost), numberLiked: numberLike || 0}),
);

/** The likes of a post. A tap shows at once; the service hears of it afterwards. */
export function useLikePost(
  post: PostRecord | null | undefined,
  eventName: string,
  traits?: Record<string, unknown>,
) {
  const analytics = useAnalytics();
  const [{isLiked, numberLiked}, update] = useRecordState(likesOf, post);
  const send = useSendLike(post?.id ?? 0, before =>
    analytics.post?.(eventName, {
      ...traits,
      action: before.isLiked ? 'Dislike post' : 'Like post',
      ad_id: String(post?.ads?.id),
      post_id: String(post?.id),
      ad_type: String(post?.ads?.type),
      ...getPostContent(post),
    }),
  );

  const toggleLiked = () => {
    update(() => ({isLiked: !isLiked, numberLiked: numberLiked + (isLiked ? -1 : 1)}));
    send({isLiked, numberLiked});
  };
  return {isLiked, numberLiked, toggleLiked};
}
