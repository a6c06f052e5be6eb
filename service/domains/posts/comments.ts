// The comments under a post and their replies.
import type {FastifyRequest} from 'fastify';
import type {Comment} from '../../community';
import {answer, notFound, refuse} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import {type Domain, uploadOriginOf} from '../../service';
import {notificationsOf} from '../chat/notices';

type OnPost = {Params: {id: string}};
type OnComment = {Params: {commentId: string}};
type Written = {
  answerContent?: string;
  /** The name of an uploaded photo. */
  image?: string;
  /**
   * The comment being answered. It may itself be a reply, and the new comment then goes under that
   * reply's parent.
   */
  answerParentId?: number;
};

const PAGE_SIZE = 10;
const LONGEST_TEXT = 5000;
/** What a comment earns its writer. */
const POINTS = 1;

export const addComments: Domain = service => {
  const {api, accounts, community} = service;
  const commentOf = (request: FastifyRequest<OnComment>) =>
    community.comment(Number(request.params.commentId));

  // The likes a comment carries plus those counted in commentLikes: 3 carried and 2 counted weigh
  // 5.
  const weightOf = ({id, likes}: Comment) => likes + community.commentLikes.count(id);

  type List = {Querystring: PageQuery & {sortBy?: string; commentId?: string}};
  for (const path of ['/api/v1/posts/:id/comments', '/api/posts/:id/comments']) {
    api.get<OnPost & List>(path, async request => {
      const postId = Number(request.params.id);
      if (!community.post(postId)) return notFound;
      const {sortBy, commentId, offset} = request.query;
      // A comment with a parentId is a reply and is left out. The filter also makes a new array,
      // so reversing and sorting in place don't disturb the community's list.
      const newestFirst = community
        .comments(postId)
        .filter(({parentId}) => !parentId)
        .reverse();
      // Without sortBy the weight decides. The sort is stable, so comments of equal weight stay in
      // the reversed order.
      const sorted =
        sortBy === 'newest'
          ? newestFirst
          : newestFirst.sort((one, other) => weightOf(other) - weightOf(one));
      // The page is cut before the called comment moves ahead, so an answer can hold one comment
      // more than pageOf gave.
      const page = pageOf(sorted, request.query, PAGE_SIZE);

      // The comment that somebody was called to comes first; a later page holds it in its own place.
      const called = Number(offset) ? undefined : community.comment(Number(commentId));
      // Replies show within their parent, so a call to a reply brings up the parent: for comment
      // 12 with parentId 7, comment 7 comes first.
      const first = called?.parentId ? community.comment(called.parentId) : called;
      // A comment of another post is ignored.
      const ahead = first?.postId === postId ? [first] : [];
      // This compares objects, not ids. It drops the duplicate only while community.comment and
      // community.comments hand out the same objects.
      const others = page.filter(comment => !ahead.includes(comment));
      const reader = readerOf(service, request);
      return answer([...ahead, ...others].map(reader.commentWithReplies));
    });
  }

  api.get<OnPost & OnComment & {Querystring: PageQuery}>(
    '/api/posts/:id/comments/:commentId/replies',
    async request => {
      const comment = commentOf(request);
      if (!comment) return notFound;
      const replies = community
        .comments(comment.postId)
        .filter(({parentId}) => parentId === comment.id);
      const reader = readerOf(service, request);
      return answer(pageOf(replies, request.query).map(reader.comment));
    },
  );

  api.post<OnPost & {Body: Written}>('/api/v1/posts/:id/comment', async request => {
    const user = accounts.require(request);
    const postId = Number(request.params.id);
    if (!community.post(postId)) return notFound;
    const {answerContent, image, answerParentId} = request.body;
    // Trimming comes first, so a text of blanks counts as empty and needs an image to pass.
    const text = String(answerContent ?? '').trim();
    if (!text && !image) return refuse('Bình luận chưa có nội dung');
    if (text.length > LONGEST_TEXT) return refuse('Bình luận quá dài');
    // Allows a bare name with one extension: "a-1.jpg" passes, "x/a.jpg" and "a.b.jpg" don't. The
    // name goes into a URL below.
    if (image && !/^[\w-]+\.\w+$/.test(image)) return refuse('Ảnh không hợp lệ');
    const parent = answerParentId ? community.comment(Number(answerParentId)) : undefined;
    // A parent that is gone gives undefined, which also differs from postId, so it gets the same
    // refusal as a parent under another post.
    if (answerParentId && parent?.postId !== postId) return refuse('Bình luận này đã bị xoá');

    // Replies stay one level deep: an answer to comment 12, itself a reply to 7, is stored with
    // parentId 7. Without a parent the field is undefined.
    const comment = community.addComment({
      postId,
      parentId: parent?.parentId ?? parent?.id,
      by: user.id,
      text,
      image: image && `${uploadOriginOf(request, service)}/files/${image}`,
    });
    notificationsOf(service).commented(comment);
    const record = readerOf(service, request).commentWithReplies(comment);
    return answer({...record, infoPoint: {point: POINTS}});
  });

  // Serves both like paths below. The liker is the account of the request, not the userId in the
  // second path.
  const like = async (request: FastifyRequest<OnComment & {Body: {isLike?: number}}>) => {
    const user = accounts.require(request);
    const comment = commentOf(request);
    if (!comment) return notFound;
    const isLiked = request.body.isLike === 1;
    community.commentLikes.set(comment.id, user.id, isLiked);
    if (isLiked) notificationsOf(service).likedComment(user.id, comment);
    return answer(null);
  };
  api.post('/api/v1/comments/:commentId/like', like);
  api.post('/api/users/:userId/comment/:commentId/like', like);

  api.delete<OnComment>('/api/comment/:commentId', async request => {
    const user = accounts.require(request);
    const comment = commentOf(request);
    if (!comment) return notFound;
    if (comment.by !== user.id) return refuse('Bạn không thể xoá bình luận của người khác');
    community.removeComment(comment);
    return answer(null);
  });
};
