// One product and what stands around it: variants, its deal, its coupons, its like.
import type {FastifyRequest} from 'fastify';
import {answer, notFound, refuse} from '../../envelope';
import {sum} from '../../numbers';
import {productPage} from '../../pages/product';
import {type PageQuery, pageOf} from '../../paging';
import {type Domain, originOf} from '../../service';
import {departmentIdOf} from './data/categories';
import {findProduct, type Product, products} from './data/products';
import {productsIn} from './finding';
import {
  bundleOf,
  couponsOf,
  dealNumberOf,
  dealPriceOf,
  findVariant,
  marketPriceOf,
  priceOf,
} from './offers';
import {couponRecord, matrixRecord, productDetailRecord, productRecord} from './records';

type One = {Params: {id: string}; Querystring: PageQuery};
type Like = One & {Body?: {isLike?: number}};
type Quote = One & {
  Body?: {productVariantId?: number; bundleSelected?: {productId?: number; variantId?: number}[]};
};

export const addProducts: Domain = ({api, accounts}) => {
  // Held in memory and shared by the routes below, so likes are gone when the process restarts.
  const likes = new Set<string>();
  // Account 7 and product 42 make "7 42". The space keeps account 1 with product 23 apart from
  // account 12 with product 3. Without an account the key begins with "undefined", which is never
  // added, because the like route builds its key from a required account.
  const likeOf = (account: {id: number} | undefined, {id}: Product) => `${account?.id} ${id}`;

  /** A route that answers with something about the product that its path names. */
  const about = (path: string, read: (product: Product, request: FastifyRequest<One>) => unknown) =>
    api.get<One>(`/api/${path}`, async request => {
      // The lookup and the refusal live here, so the read functions below can count on a product.
      const product = findProduct(request.params.id);
      return product ? answer(read(product, request)) : notFound;
    });

  about('shops/products/v2/:id', (product, request) => {
    const isLiked = likes.has(likeOf(accounts.signedIn(request), product));
    return productDetailRecord(product, originOf(request), isLiked);
  });
  about('shops/products/v2/:id/shop', ({brand}) => ({name: `${brand} chính hãng`}));
  about('shops/products/v2/:id/attributes', ({brand, origin}) => [
    {name: 'Thương hiệu', value: brand},
    {name: 'Xuất xứ', value: origin},
  ]);
  about('shops/products/:id/productsSameCategoryLevel1', (product, request) => {
    // The category is widened to its department before the search. The product itself is left out
    // by object identity, which needs findProduct to return the very object that the catalogue
    // holds.
    const others = productsIn(departmentIdOf(product.category)).filter(one => one !== product);
    return pageOf(others, request.query).map(one => productRecord(one, originOf(request)));
  });
  about('v1/products/:id/coupons', (product, request) => ({
    listCoupon: couponsOf(product).map(coupon => couponRecord(coupon, originOf(request))),
  }));

  api.get<One>('/api/shops/products/variant/productItem/:id', async request => {
    const product = findProduct(request.params.id);
    if (!product) return notFound;
    // A product without options is known but has no combinations to show, so it gets a refusal
    // with a reason instead of notFound.
    return product.options.length > 0
      ? answer(matrixRecord(product, originOf(request)))
      : refuse('Sản phẩm không có phân loại');
  });

  api.post<Quote>('/api/shops/products/v2/:id/totalPriceBundleSelected', async ({params, body}) => {
    const main = findProduct(params.id);
    // An unknown product and a product without a deal both end as undefined here, and get the same
    // reply.
    const bundle = main && bundleOf(main);
    if (!bundle) return notFound;
    // A missing or foreign variant id finds nothing, and the prices below then fall back to those
    // of the product itself.
    const mainVariant = findVariant(main, body?.productVariantId);
    // Goes through the deal's products and not through the request's lines. A product outside the
    // deal is therefore ignored, and one that is listed twice counts once, with its first line.
    // The number of pieces comes from dealNumberOf, not from the buyer.
    const chosen = bundle.others.flatMap(product => {
      const line = body?.bundleSelected?.find(({productId}) => productId === product.id);
      const variant = line && findVariant(product, line.variantId);
      return line ? {product, variant, number: dealNumberOf(product)} : [];
    });
    // Takes the price function as an argument, so that both totals cover the same lines and
    // pieces.
    const totalOf = (price: typeof priceOf) =>
      sum(chosen.map(({product, variant, number}) => price(product, variant) * number));
    // Say the main product costs 200,000 and the buyer adds one without options at 40,000. Its
    // deal price is 34,000 and it comes in twos, so the total is 268,000. With market prices of
    // 250,000 and 45,000 the other total is 340,000, and 72,000 is saved.
    const totalPrice = priceOf(main, mainVariant) + totalOf(dealPriceOf);
    const totalpriceMarket = marketPriceOf(main, mainVariant) + totalOf(marketPriceOf);
    return answer({totalPrice, totalpriceMarket, saveMoney: totalpriceMarket - totalPrice});
  });

  api.post<Like>('/api/v1/products/:id/like', async request => {
    const account = accounts.require(request);
    const product = findProduct(request.params.id);
    if (!product) return notFound;
    // The request states the wanted result and doesn't toggle, so sending it twice changes nothing
    // more. A missing isLike or 0 removes the like.
    if (request.body?.isLike) likes.add(likeOf(account, product));
    else likes.delete(likeOf(account, product));
    return answer(null);
  });

  api.get<One>('/gioi-thieu/:id', async (request, reply) => {
    const product = findProduct(request.params.id);
    // This route serves a web page outside /api, so it hands over to the server's own not-found
    // handler. productRecord links here only for products with hasOwnPage.
    if (!product?.hasOwnPage) return reply.callNotFound();
    return reply.type('text/html').send(productPage(product, originOf(request)));
  });

  /** The application's number of a product that the web site numbers differently; 0 when unknown. */
  api.get<{Params: {webId: string}}>('/api/v1/products/vemalo/:webId', async ({params}) =>
    answer(products.find(({webId}) => webId === Number(params.webId))?.id ?? 0),
  );
};
