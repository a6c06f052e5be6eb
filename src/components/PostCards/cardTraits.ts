// What the events of a card say about it. Which values are texts, and what stands for a missing one,
// differs from event to event: the reports count on it.
import {getPostContent} from '@/analytics';
import type {AdRecord} from '@/api/feed/records';
import type {PostRecord} from '@/api/posts';
import type {CardTraits} from './types';

export type CardPlace = {
  /** In its list, from 0. */
  index: number;
  /** What the list adds to the card's events. */
  traits?: CardTraits;
  campaign?: AdRecord | null;
};

const adIdOf = ({ads}: PostRecord, {campaign}: CardPlace) => campaign?.id ?? ads?.id ?? null;

export const engageTraits = (post: PostRecord, place: CardPlace) => ({
  ...place.traits,
  action: '',
  position: place.index + 1,
  ad_id: adIdOf(post, place),
  post_id: post.id ?? null,
});

export const productTraits = (post: PostRecord, place: CardPlace) => ({
  ...place.traits,
  product_cate_id: null,
  ad_id: adIdOf(post, place),
});

export const sponsoredTraits = (post: PostRecord, place: CardPlace) => ({
  ...place.traits,
  position: String(place.index + 1),
  post_id: String(post.id ?? null),
  ad_id: String(adIdOf(post, place)),
  ad_type: String(place.campaign?.type ?? post.ads?.type ?? null),
  ...getPostContent(post),
});
