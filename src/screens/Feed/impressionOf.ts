import type {PostRow} from '@/api/feed/records';
import {ADS_TYPES} from '@/config/constants/ads';
import {Storage} from '@/session/Storage';

/** Where a post stands: the name of the feed, and its place among the rows, from 0. */
type PostPlace = {tabName: string; position: number};

/** What the reports know about a post in its place. All of it is text; "null" is not "undefined". */
export function impressionOf({id, data}: PostRow, {tabName, position}: PostPlace) {
  const {ads, products, images, videos, user, topics, title} = data;
  return {
    user_id: String(Storage.user?.id),
    post_id: String(id),
    post_position: String(position),
    is_ad: String(Boolean(ads)),
    ad_id: String(ads?.id ?? null),
    ad_type: ADS_TYPES.find(type => type.id === ads?.type)?.name ?? 'null',
    ...(products && {item_id: products.map(product => product.id).join(',')}),
    tab_name: tabName,
    post_attachement: (images?.length && 'picture') || (videos?.length && 'video') || 'null',
    author_name: String(user?.name),
    author_id: String(user?.id),
    content_topic: String(topics?.[0]?.name),
    content_title: String(title),
  };
}
