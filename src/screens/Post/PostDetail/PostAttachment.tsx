import {memo} from 'react';
import type {PostRecord} from '@/api/posts';
import {CommentaryContent, ListProduct, TextAdsArticle} from '@/components/PostCards';
import {isSponsoredArticle} from '@/components/PostCards/cardText';
import {ListProductLink} from './ListProductLink';
import {productTraits, type SourceTraits, sponsoredTraits} from './reports';

type PostAttachmentProps = {
  post: PostRecord;
  source?: SourceTraits;
  onEngage: (action: string) => void;
};

const ORIGINS = ['lesson', 'practice', 'exercise_item'];

/** What the post offers beside itself: one thing at most. */
export const PostAttachment = memo(function PostAttachment({
  post,
  source,
  onEngage,
}: PostAttachmentProps) {
  const {ads, productLinks, products, questionableId, questionableType, extraData} = post;
  if (ads && isSponsoredArticle(post)) {
    return (
      <TextAdsArticle data={ads} post={post} analyticsTraits={sponsoredTraits(post, source)} />
    );
  }
  if (productLinks?.length) {
    return <ListProductLink links={productLinks} onPressItem={onEngage} />;
  }
  if (products?.length) {
    return (
      <ListProduct
        listName="Product detail"
        data={products}
        postId={post.id}
        analyticsTraits={productTraits(post)}
        onPressItem={onEngage}
      />
    );
  }
  if (questionableId && questionableType && extraData && ORIGINS.includes(questionableType)) {
    return (
      <CommentaryContent
        data={extraData}
        questionableId={questionableId}
        questionableType={questionableType}
        itemContainer="post_detail"
        enableLogImpression
      />
    );
  }
  return null;
});
