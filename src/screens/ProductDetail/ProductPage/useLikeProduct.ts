// The like of a product lives in its cached record, where every reader sees it at once.
import type {QueryClient} from '@tanstack/react-query';
import {Refusal} from '@/api/envelope';
import {productKeys} from '@/api/shop/productQueries';
import {likeProduct} from '@/api/shop/productRequests';
import type {ProductRecord} from '@/api/shop/records';
import {useSend} from '@/api/useSend';
import {onUserLeft} from '@/session/owner';

type Like = 0 | 1;

/** What the service holds of the products whose likes are on their way. */
const stored = new Map<number, Like>();
onUserLeft(() => stored.clear());

export function useLikeProduct(product: ProductRecord) {
  const id = Number(product.id);
  const isLiked = Boolean(product.isLike);
  const queryKey = productKeys.one(id);
  const mutationKey = [...queryKey, 'liked'];
  const show = (client: QueryClient, isLike?: Like) =>
    client.setQueryData<ProductRecord>(queryKey, record => record && {...record, isLike});

  const send = useSend({
    mutationKey,
    // Likes of one product go out one after the other, so that a repeated one can't overtake the next.
    scope: {id: mutationKey.join()},
    retry: (failures, error) => failures < 3 && !(error instanceof Refusal),
    mutationFn: (like: Like) => likeProduct(id, like),
    onMutate(like, {client}) {
      if (!stored.has(id)) stored.set(id, isLiked ? 1 : 0);
      show(client, like);
    },
    onSuccess: (_answer, like) => void stored.set(id, like),
    onSettled(_answer, _error, _like, _saved, {client}) {
      if (client.isMutating({mutationKey}) > 1) return;
      show(client, stored.get(id));
      stored.delete(id);
      // A read that began earlier doesn't know of the like.
      client.invalidateQueries({queryKey, exact: true, fetchStatus: 'fetching'});
    },
  });
  return {isLiked, toggleLiked: () => send(isLiked ? 0 : 1)};
}
