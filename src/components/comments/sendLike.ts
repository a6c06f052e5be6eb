import {forThisUser, onUserLeft} from '@/session/owner';

/** Each resolves with the like that the service holds once it is answered. */
const underWay = new Map<number, Promise<number>>();
onUserLeft(() => underWay.clear());

/**
 * The likes of one comment go out one after the other. Once the last of them is answered, `settle` gets
 * the like that the service holds.
 */
export async function sendLike(
  commentId: number,
  isLike: number,
  send: () => Promise<unknown>,
  settle: (stored: number) => void,
) {
  const run = forThisUser();
  const earlier = underWay.get(commentId) ?? Promise.resolve(1 - isLike);
  const own = earlier.then(held =>
    run(send).then(
      () => isLike,
      () => held,
    ),
  );
  underWay.set(commentId, own);
  const stored = await own;
  if (underWay.get(commentId) !== own) return;
  underWay.delete(commentId);
  settle(stored);
}
