// What the buyer has made of one deal. Once she changes a tick, the service works out the totals.
import {useState} from 'react';
import {listOf} from '@/api/records';
import {useBundlePrice, useKnownVariants} from '@/api/shop/productQueries';
import type {BundleLine, ProductBundle} from '@/api/shop/records';
import {inVariant, quantityOf, timesQuantity, totalsOf} from './lines';

export function useBundle(mainProduct: BundleLine, bundle: ProductBundle) {
  const products = listOf(bundle.products);
  // A product that is ticked again goes last. At first all are ticked.
  const [ticked, setTicked] = useState<number[]>();
  const [changed, setChanged] = useState<BundleLine[]>([]);
  /** The whole deal is bought so many times. */
  const [quantity, setQuantity] = useState(1);
  const known = useKnownVariants(changed.map(({id}) => id));

  function chosen(product: BundleLine): BundleLine {
    const at = changed.findIndex(({id}) => id === product.id);
    const line = changed[at] ? inVariant(product, changed[at], known[at]) : product;
    return {...line, number: quantityOf(product) * quantity};
  }
  const main = chosen(mainProduct);
  const lines = products.map(chosen);
  const tickedIds = ticked ?? lines.map(({id}) => id);
  const selected = tickedIds.flatMap(id => lines.find(line => line.id === id) ?? []);

  const choice = selected.map(({id, variants}) => ({
    variantId: variants?.id ?? null,
    productId: id,
  }));
  const quote = useBundlePrice([main.id, main.variants?.id ?? 0, choice], Boolean(ticked));

  return {
    main,
    lines,
    selected,
    totals: quote.data ? timesQuantity(quote.data, quantity) : totalsOf([main, ...selected]),
    isQuoting: quote.isFetching,
    toggle: ({id}: BundleLine) =>
      setTicked(
        tickedIds.includes(id) ? tickedIds.filter(other => other !== id) : [...tickedIds, id],
      ),
    change(line: BundleLine) {
      setChanged([...changed.filter(({id}) => id !== line.id), line]);
      if (line.id === main.id) setQuantity(quantityOf(line));
    },
  };
}
