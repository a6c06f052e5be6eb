// What people write and do in the community, kept until the service stops.
import {advertisedPosts, communityPosts, expertQuestions, type Post} from './data/posts';
import {lecturePosts} from './data/posts/lectures';
import type {SeedComment} from './data/posts/seed';
import {coursePosts} from './domains/courses/data/posts';
import {assistantPosts} from './domains/family/data/assistantPosts';
import {createLikes} from './likes';

export type Comment = {
  id: number;
  postId: number;
  /** The top-level comment that a reply belongs to. */
  parentId?: number;
  by: number;
  text: string;
  /** The address of the photo. */
  image?: string;
  /** Unix seconds. */
  createdAt: number;
  likes: number;
};

/** Ages of posts count from the start of the service. */
const START = Math.floor(Date.now() / 1000);
const HOUR = 60 * 60;
const FIRST_NEW_POST = 900_001;
/** Above the ids of the written comments: what is stored later has a higher one. */
const FIRST_NEW_COMMENT = 2_000_000_001;

export const writtenAt = ({hours}: Post) => START - Math.round(hours * HOUR);

/** The written comments of a post spread over its age, each reply right after its comment. */
function commentsOf(post: Post): Comment[] {
  const seeds: SeedComment[] = post.comments ?? [];
  const count = seeds.reduce((sum, [, , replies = []]) => sum + 1 + replies.length, 0);
  const comments: Comment[] = [];
  const add = (by: number, text: string, parentId?: number) => {
    const id = post.id * 100 + comments.length;
    const age = (post.hours * HOUR * (comments.length + 1)) / (count + 1);
    const createdAt = writtenAt(post) + Math.round(age);
    const likes = Math.round((post.likes % 17) / (comments.length + 2));
    comments.push({id, postId: post.id, parentId, by, text, createdAt, likes});
    return id;
  };
  for (const [by, text, replies = []] of seeds) {
    const id = add(by, text);
    for (const [replier, reply] of replies) add(replier, reply, id);
  }
  return comments;
}

export function createCommunity() {
  const advertised = advertisedPosts.map(({post}) => post);
  const posts = new Map<number, Post>();
  const comments = new Map<number, Comment>();
  const byPost = new Map<number, Comment[]>();
  const written = [
    communityPosts,
    expertQuestions,
    lecturePosts,
    advertised,
    coursePosts,
    assistantPosts,
  ].flat();
  function keepPost(post: Post) {
    posts.set(post.id, post);
    byPost.set(post.id, commentsOf(post));
    for (const comment of byPost.get(post.id) ?? []) comments.set(comment.id, comment);
  }
  written.forEach(keepPost);
  let nextPostId = FIRST_NEW_POST;
  let nextCommentId = FIRST_NEW_COMMENT;

  return {
    likes: createLikes(),
    commentLikes: createLikes(),

    posts: () => [...posts.values()].filter(post => !post.isInCourse && !post.isOnProductPage),
    /** With those that only a course or a product's page shows. */
    allPosts: () => [...posts.values()],
    post: (id: number) => posts.get(id),
    /** What users have written since the start, newest first. */
    submittedPosts: () =>
      [...posts.values()].filter(post => post.submitted && !post.isOnProductPage).reverse(),
    addPost(written: Omit<Post, 'id' | 'hours' | 'likes'>): Post {
      const hours = (START - Math.floor(Date.now() / 1000)) / HOUR;
      const post = {...written, id: nextPostId++, hours, likes: 0};
      posts.set(post.id, post);
      return post;
    },
    /** Takes in a post that has its id and its comments already. */
    keepPost,
    removePost: (id: number) => posts.delete(id),

    comment: (id: number) => comments.get(id),
    /** All comments of the post, oldest first. */
    comments: (postId: number) => byPost.get(postId) ?? [],
    addComment(written: Omit<Comment, 'id' | 'createdAt' | 'likes'>): Comment {
      const createdAt = Math.floor(Date.now() / 1000);
      const comment = {...written, id: nextCommentId++, createdAt, likes: 0};
      comments.set(comment.id, comment);
      byPost.set(comment.postId, [...(byPost.get(comment.postId) ?? []), comment]);
      return comment;
    },
    /** Its replies go with it. */
    removeComment({id, postId}: Comment) {
      const isGone = (comment: Comment) => comment.id === id || comment.parentId === id;
      const all = byPost.get(postId) ?? [];
      for (const comment of all.filter(isGone)) comments.delete(comment.id);
      byPost.set(
        postId,
        all.filter(comment => !isGone(comment)),
      );
    },
  };
}

export type Community = ReturnType<typeof createCommunity>;
