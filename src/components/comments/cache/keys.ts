import type {CommentOrder} from '@/api/posts';

export const commentKeys = {
  all: (postId: number) => ['post', postId, 'comments'] as const,
  thread: (postId: number, order: CommentOrder) => ['post', postId, 'comments', order] as const,
};
