import {useContext} from 'react';
import type {AnalyticsClient} from '@/analytics/AnalyticsClient';
import {Context} from '@/analytics/AnalyticsProvider';
import {getItemListName, getPostProductItemList, type PostProduct} from '@/analytics/records';
import {useShownPosts} from '@/api/posts/hidden';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {FlashList} from '../FlashList';
import {type ListedPost, POST_EVENTS, type PostListProps} from './posts';
import {type Threshold, useSightings} from './useSightings';

type PostWithProducts = ListedPost & {products?: readonly PostProduct[] | null};

type SeenPost = Pick<PostListProps<unknown>, 'listName' | 'analyticsTraits'> & {
  post: PostWithProducts;
  /** Its place among the posts of its list, from 0. */
  index: number;
};

/** Reports a post that has been seen, with its ad and its products. */
export function reportPost(
  client: AnalyticsClient,
  threshold: Threshold,
  {post, index, listName, analyticsTraits}: SeenPost,
) {
  const ad = {ad_id: post.ads?.id ?? null, ad_type: post.ads?.type ?? null};
  const traits = {...analyticsTraits, post_id: post.id, position: index + 1, ...ad};
  const items = getPostProductItemList(post.products);
  if (ad.ad_id) client.ads(POST_EVENTS[threshold].ad, traits);
  if (items.length > 0) {
    client.product(FIREBASE_LOG_EVENT.viewItemList, {
      ...analyticsTraits,
      ...ad,
      item_list_name: getItemListName(listName, analyticsTraits),
      items,
    });
  }
  client.post(POST_EVENTS[threshold].post, traits);
}

/** Adds events for each post that comes into view, for its ad and for its products. */
export const withPostImpression = (List: typeof FlashList) =>
  function PostImpressionList<Post extends PostWithProducts>({
    listName,
    analyticsTraits,
    viewAbilityConfig,
    ref,
    ...props
  }: PostListProps<Post>) {
    const client = useContext(Context);
    const data = useShownPosts(props.data, (post: Post) => post);
    const tracking = useSightings<Post>({
      data,
      ref,
      viewAbilityConfig,
      idOf: post => post.id,
      isOn: client !== null,
      onSeen: (threshold, sightings) => {
        for (const {item: post, index} of sightings) {
          if (!client || post.isDisable) continue;
          reportPost(client, threshold, {post, index, listName, analyticsTraits});
        }
      },
    });
    return <List {...props} {...tracking} data={data} />;
  };
