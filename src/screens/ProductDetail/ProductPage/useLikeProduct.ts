// The like of a product lives in its cached record, where every reader sees it at once.
import {useMutation, useQueryClient} from '@tanstack/react-query';
import {productKeys} from '@/api/shop/productQueries';
import {likeProduct} from '@/api/shop/productRequests';
import type {ProductRecord} from '@/api/shop/records';

type Like = 0 | 1;

/** Likes of one product go out one after the other, so that a repeated one can't overtake the next. */
type Line = {last: Promise<unknown>; confirmed: Like};

const lines = new Map<number, Line>();

export function useLikeProduct(product: ProductRecord) {
  const client = useQueryClient();
  const id = Number(product.id);
  const isLiked = Boolean(product.isLike);
  const {mutateAsync: send} = useMutation({
    mutationKey: [...productKeys.one(id), 'liked'],
    mutationFn: (like: Like) => likeProduct(id, like),
    networkMode: 'always',
    retry: 3,
  });

  const show = (isLike: Like) =>
    client.setQueryData<ProductRecord>(
      productKeys.one(id),
      record => record && {...record, isLike},
    );

  async function toggleLiked() {
    const wish = isLiked ? 0 : 1;
    const line = lines.get(id) ?? {last: Promise.resolve(), confirmed: isLiked ? 1 : 0};
    const sending = line.last
      .then(async () => {
        await send(wish);
        line.confirmed = wish;
      })
      .catch(() => {});
    line.last = sending;
    lines.set(id, line);
    show(wish);

    await sending;
    if (line.last !== sending) return;
    lines.delete(id);
    show(line.confirmed);
  }

  return {isLiked, toggleLiked};
}
