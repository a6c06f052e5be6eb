// What the video feed logs without the common values of the analytics client. What stands for a
// missing value differs from event to event: the reports count on it.
import {logUserInfo} from '@/analytics/events';
import type {PostProduct, PostRecord} from '@/api/posts';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {logEvent} from '@/platform/analytics';

const textOf = (value?: number | string | null) => String(value ?? '');

export const reportedContent = (post: PostRecord) => ({
  post_id: String(post.id),
  author_name: String(post.user?.name),
  content_title: String(post.title),
  content_topic: post.topics?.[0]?.name,
});

export function reportCopiedLink({id, ads, title, user, topics}: PostRecord) {
  logUserInfo(FIREBASE_LOG_EVENT.postEngage, {
    action: 'Sao chép đường dẫn ',
    post_id: String(id),
    ad_id: textOf(ads?.id),
    content_title: textOf(title),
    author_name: textOf(user?.name),
    author_id: textOf(user?.id),
    content_topic: textOf(topics?.[0]?.name),
  }).catch(() => {});
}

export function reportProductsSeen(post: PostRecord) {
  logEvent(FIREBASE_LOG_EVENT.viewItemList, {
    ...reportedContent(post),
    ad_id: String(post.ads?.id),
    ad_type: String(post.ads?.type),
  }).catch(() => {});
}

type ChosenProduct = {post: PostRecord; product: PostProduct; index: number; traits: object};

export function reportChosenProduct({post, product, index, traits}: ChosenProduct) {
  const {id, name, price, categoryId} = product;
  logEvent('select_item', {
    item_list_name: 'Post video',
    ad_type: null,
    ad_id: null,
    box_name: null,
    content_type: 'product',
    ...reportedContent(post),
    items: [
      {
        item_id: String(id),
        index: index + 1,
        item_category: String(categoryId),
        item_name: name,
        price,
      },
    ],
    tab_name: null,
    ...traits,
  }).catch(() => {});
}
