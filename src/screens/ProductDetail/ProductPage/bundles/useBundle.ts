// What the buyer has made of one deal. Once she changes a tick, the service works out the totals.
import {useMutation} from '@tanstack/react-query';
import {useState} from 'react';
import {listOf} from '@/api/records';
import {calculateBundlePrice} from '@/api/shop/productRequests';
import type {BundleLine, BundlePrice, ProductBundle} from '@/api/shop/records';
import {totalsOf} from './lines';

export function useBundle(mainProduct: BundleLine, bundle: ProductBundle) {
  const [main, setMain] = useState(mainProduct);
  const [lines, setLines] = useState(() => listOf(bundle.products).filter(Boolean));
  // A product that is ticked again goes last.
  const [tickedIds, setTickedIds] = useState(() => lines.map(({id}) => id));
  const [quoted, setQuoted] = useState<BundlePrice | null>(null);
  const linesOf = (ids: number[]) => ids.flatMap(id => lines.find(line => line.id === id) ?? []);

  const quote = useMutation({
    mutationKey: ['bundles', 'price'],
    networkMode: 'always',
    mutationFn: (chosen: BundleLine[]) =>
      calculateBundlePrice(
        mainProduct.id,
        mainProduct.variants?.id ?? 0,
        chosen.map(({id, variants}) => ({variantId: variants?.id ?? null, productId: id})),
      ),
  });

  function toggle({id}: BundleLine) {
    const ids = tickedIds.includes(id)
      ? tickedIds.filter(other => other !== id)
      : [...tickedIds, id];
    setTickedIds(ids);
    // The callback of a call runs only while that call is the newest.
    quote.mutate(linesOf(ids), {onSuccess: price => setQuoted(price)});
  }

  return {
    main,
    lines,
    selected: linesOf(tickedIds),
    totals: quoted ?? totalsOf([main, ...lines]),
    isQuoting: quote.isPending,
    toggle,
    changeMain: setMain,
    changeLine: (changed: BundleLine) =>
      setLines(before => before.map(line => (line.id === changed.id ? changed : line))),
  };
}
