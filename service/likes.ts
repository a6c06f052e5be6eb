/** Which users like which post, beyond the likes that a post starts with. */
export function createLikes() {
  const users = new Map<number, Set<number>>();
  const of = (postId: number) => users.get(postId) ?? new Set<number>();
  return {
    count: (postId: number) => of(postId).size,
    has: (postId: number, userId?: number) => userId !== undefined && of(postId).has(userId),
    set(postId: number, userId: number, isLiked: boolean) {
      const all = of(postId);
      if (isLiked) all.add(userId);
      else all.delete(userId);
      users.set(postId, all);
    },
  };
}
