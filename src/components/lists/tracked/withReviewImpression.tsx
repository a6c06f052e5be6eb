import {useContext} from 'react';
import {Context} from '@/analytics/AnalyticsProvider';
import {type DescribedPost, getPostContent} from '@/analytics/records';
import type {FlashList} from '../FlashList';
import {type ListedPost, POST_EVENTS, type PostListProps} from './posts';
import {useSightings} from './useSightings';

type ListedReview = {post: ListedPost & DescribedPost};

/** Adds events for the post of each review that comes into view; all their traits are texts. */
export const withReviewImpression = (List: typeof FlashList) =>
  function ReviewImpressionList<Review extends ListedReview>({
    listName: _listName,
    analyticsTraits,
    viewAbilityConfig,
    ref,
    ...props
  }: PostListProps<Review>) {
    const client = useContext(Context);
    const tracking = useSightings<Review>({
      data: props.data,
      ref,
      viewAbilityConfig,
      idOf: ({post}) => post.id,
      isOn: client !== null,
      onSeen: (threshold, sightings) => {
        for (const {item, index} of sightings) {
          const {post} = item;
          const traits = {
            ...analyticsTraits,
            post_id: String(post.id),
            position: String(index + 1),
            ad_id: String(post.ads?.id ?? null),
            ad_type: String(post.ads?.type ?? null),
            ...getPostContent(post),
          };
          if (post.ads?.id) client?.ads(POST_EVENTS[threshold].ad, traits);
          client?.post(POST_EVENTS[threshold].post, traits);
        }
      },
    });
    return <List {...props} {...tracking} />;
  };
