// What the reports say about a post that is read on its own. Which values are texts, and what stands
// for a missing one, differs from event to event: the reports count on it.
import {getPostContent, getPostProductItemList, type ListTraits} from '@/analytics';
import type {PostRecord} from '@/api/posts';
import {ADS_TYPES} from '@/config/constants/ads';
import {isNullOrEmpty} from '@/utils/validators';

/** The traits of the list that the post was opened from. */
export type SourceTraits = ListTraits & {source_tab_name?: string} & Record<string, unknown>;

export const engagementTraits = (post?: PostRecord, source?: SourceTraits) => ({
  ...source,
  action: '',
  ad_id: String(post?.ads?.id ?? null),
  post_id: String(post?.id ?? null),
  ...getPostContent(post),
});

export const sponsoredTraits = (post: PostRecord, source?: SourceTraits) => ({
  ad_id: String(post.ads?.id ?? source?.ad_id ?? null),
  ad_type: String(post.ads?.targetType ?? null),
  post_id: String(post.id),
  position: '3',
  box_name: null,
  tab_name: null,
  topic_id: null,
  ...getPostContent(post),
});

export const productTraits = ({ads}: PostRecord) => ({
  ad_id: ads?.id ?? null,
  ad_type: ads?.type ?? null,
  box_name: null,
  product_cate_id: null,
  tab_name: null,
});

export const productListTraits = (post: PostRecord, source?: SourceTraits) => ({
  item_list_name: 'Post detail',
  ad_id: String(post.ads?.id ?? source?.ad_id ?? null),
  ad_type: String(post.ads?.type ?? null),
  post_id: String(post.id),
  box_name: null,
  tab_name: null,
  product_cate_id: null,
  items: getPostProductItemList(post.products),
  ...getPostContent(post),
});

function attachmentOf({images, videos}: PostRecord): string {
  if (images?.length) return 'picture';
  return videos?.length ? 'video' : 'null';
}

export const viewTraits = (post: PostRecord, position?: unknown) => ({
  post_id: String(post.id),
  is_ad: String(!isNullOrEmpty(post.ads)),
  ad_id: String(post.ads?.id ?? null),
  ...(post.products && {item_id: post.products.map(({id}) => id).join(',')}),
  ad_type: String(ADS_TYPES.find(({id}) => id === post.ads?.type)?.name ?? null),
  tab_name: '',
  post_attachement: attachmentOf(post),
  post_position: String(position || null),
  ...getPostContent(post),
});
