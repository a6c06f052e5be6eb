/*
 * Picks the one attachment that a post shows below its body. The checks run in order of rank and
 * the first match returns: a sponsored article, then product links, then products, then the
 * exercise, lesson or practice that the post was asked from. Moving a check changes what posts
 * with several attachments show.
 */
import {memo} from 'react';
import type {PostRecord} from '@/api/posts';
import type {CommentaryExerciseProps} from '@/components/course/exercises';
import {type LateComponent, useLateComponent} from '@/components/hooks/useLateComponent';
import {CommentaryContent, ListProduct, TextAdsArticle} from '@/components/PostCards';
import {isSponsoredArticle} from '@/components/PostCards/cardText';
import {ListProductLink} from './ListProductLink';
import {productTraits, type SourceTraits, sponsoredTraits} from './reports';

type PostAttachmentProps = {
  post: PostRecord;
  source?: SourceTraits;
  onEngage: (action: string) => void;
};

/** Few posts are asked from an exercise, and those need players and more. */
const exercise: LateComponent<CommentaryExerciseProps> = {
  // The import at the top brings in just the type, so the exercise module itself is loaded through
  // this call.
  load: () =>
    import('@/components/course/exercises').then(({CommentaryExercise}) => CommentaryExercise),
  substitute: () => null,
};

/**
 * A component of its own, because the hook may not run behind a condition in PostAttachment, and
 * so that loading waits until an exercise is really to be drawn.
 */
function Exercise(props: CommentaryExerciseProps) {
  const Content = useLateComponent(exercise);
  return Content ? <Content {...props} /> : null;
}

/** What the post offers beside itself: one thing at most. */
export const PostAttachment = memo(function PostAttachment({
  post,
  source,
  onEngage,
}: PostAttachmentProps) {
  const {ads, productLinks, products, questionableId, questionableType, extraData} = post;
  // An ad alone isn't enough: one that is no sponsored article falls through to the links and
  // products.
  if (ads && isSponsoredArticle(post)) {
    return (
      <TextAdsArticle data={ads} post={post} analyticsTraits={sponsoredTraits(post, source)} />
    );
  }
  // An empty array has length 0 and lets the next kind have its turn.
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
  // Both the id and the data are needed. Any other questionableType, such as 'question', ends in
  // null below.
  if (!questionableId || !extraData) return null;
  if (questionableType === 'exercise_item') {
    return <Exercise data={extraData} questionableId={questionableId} />;
  }
  if (questionableType === 'lesson' || questionableType === 'practice') {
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
