// The cart: reading it with a bill, adding to it, and changing its lines.
import {answer, refuse} from '../../envelope';
import {type Domain, originOf} from '../../service';
import {setRemoteConfig} from '../common/remoteConfig';
import {findProduct, type Product} from '../shop/data/products';
import {
  bundleOf,
  findVariant,
  giftOf,
  isValidCoupon,
  saleStockOf,
  variantsOf,
} from '../shop/offers';
import {countOf, linesNamed, piecesOf} from './bill';
import {buyerAsking, idsIn} from './query';
import {cartRecord} from './records';
import {type Buyer, type Line, nextId, type Piece} from './state';

type Addition = {
  productId?: number;
  numberProductIncrement?: number;
  productVariant?: number;
  giftPackage?: number;
  adId?: number | null;
  sourceScreen?: string | null;
  promotionType?: number;
  promotionVariant?: {productId: number; variantId?: number}[];
  selectedProduct?: number[];
};
type QuantityChange = {
  cartItemId?: number;
  numberProductIncrement?: number;
  selectedCartItemIds?: number[];
};
type VariantChange = {cartItemId?: number; variantId?: number; productId?: number};

const BUNDLE_PROMOTION = 2;
const MOST_PIECES = 99;

const notInCart = refuse('Sản phẩm không còn trong giỏ hàng');
const soldOut = refuse('Phân loại này đã hết hàng');

/** Buttons that add a product at one tap name no variant, and get the first one. */
const variantOf = (product: Product, id?: number) =>
  id ? findVariant(product, id) : variantsOf(product)[0];

const isOnSale = ({product, variant}: Piece) => product.options.length === 0 || variant?.inStock;

const piecesIn = (line: Line): Piece[] => [line, ...(line.bundle?.companions ?? [])];

/** How many pieces a buyer can have, in all variants: no more than a flash sale has left. */
function mostOf(product: Product) {
  const {productTotal = MOST_PIECES, productNumberBuy = 0} = saleStockOf(product) ?? {};
  return productTotal - productNumberBuy;
}

/** The refusal of so many more pieces of a line's products. */
function tooMany({lines}: Buyer, line: Line, more: number) {
  const held = lines.flatMap(piecesOf);
  const scarce = piecesOf({...line, quantity: more}).find(
    ({product, quantity}) => more > 0 && countOf(held, product) + quantity > mostOf(product),
  );
  return scarce && refuse(`Mẹ chỉ mua được tối đa ${mostOf(scarce.product)} sản phẩm mỗi loại`);
}

/** Additions with the same contents share a line. */
const contentsOf = (line: Line) =>
  [line.giftPackageId, ...piecesIn(line).map(one => `${one.product.id}/${one.variant?.id}`)].join();

const lineOf = ({lines}: Buyer, id?: number) => lines.find(line => line.id === id);

export const addCart: Domain = service => {
  const {api} = service;

  setRemoteConfig(service, {
    configCartVoucher: {
      discountVoucherText: 'Mã giảm giá đến',
      maxValueVoucher: '150.000đ',
      freeshipVoucherText: 'Miễn phí vận chuyển cho đơn từ',
      minOrderVoucherFreeship: '199.000đ',
    },
  });

  function newLine(product: Product, quantity: number, addition: Addition): Line {
    const {promotionVariant = [], selectedProduct = [], adId, sourceScreen} = addition;
    const pieceOf = (one: Product, variantId?: number): Piece => ({
      id: nextId(service),
      product: one,
      variant: variantOf(
        one,
        variantId ?? promotionVariant.find(({productId}) => productId === one.id)?.variantId,
      ),
    });
    const deal = addition.promotionType === BUNDLE_PROMOTION ? bundleOf(product) : undefined;
    const companions = (deal?.others ?? [])
      .filter(({id}) => selectedProduct.includes(id))
      .map(other => pieceOf(other));
    const packages = giftOf(product)?.packages ?? [];
    return {
      ...pieceOf(product, addition.productVariant),
      quantity,
      giftPackageId: (packages.find(({id}) => id === addition.giftPackage) ?? packages[0])?.id,
      adId,
      sourceScreen,
      bundle:
        deal && companions.length > 0
          ? {id: nextId(service), name: deal.name, companions}
          : undefined,
    };
  }

  api.get('/api/carts/v4', async request => {
    const buyer = buyerAsking(service, request);
    buyer.appliedCoupons = buyer.appliedCoupons.filter(isValidCoupon);
    const billed = linesNamed(
      buyer,
      idsIn(request, 'selectedProductIds'),
      idsIn(request, 'selectedBundleIds'),
    );
    return answer(cartRecord(buyer, billed, originOf(request)));
  });

  api.get('/api/carts/countProduct', async request =>
    answer(service.accounts.signedIn(request) ? buyerAsking(service, request).lines.length : 0),
  );

  api.post<{Body: Addition}>('/api/carts/addProductVariantToCart', async request => {
    const buyer = buyerAsking(service, request);
    const product = findProduct(request.body.productId);
    const quantity = request.body.numberProductIncrement ?? 1;
    if (!product) return refuse('Sản phẩm này không còn bán');
    if (!(Number.isInteger(quantity) && quantity > 0)) return refuse('Số lượng không hợp lệ');
    const line = newLine(product, quantity, request.body);
    if (!piecesIn(line).every(isOnSale)) return soldOut;
    const refusal = tooMany(buyer, line, quantity);
    if (refusal) return refusal;
    const same = buyer.lines.find(other => contentsOf(other) === contentsOf(line));
    if (same) same.quantity += quantity;
    else buyer.lines.unshift(line);
    return answer({cart_id: buyer.cartId, quantity});
  });

  api.post<{Body: QuantityChange}>('/api/carts/v3/updateCartItemNumber', async request => {
    const buyer = buyerAsking(service, request);
    const {cartItemId, numberProductIncrement = 0, selectedCartItemIds = []} = request.body;
    const line = lineOf(buyer, cartItemId);
    if (!line) return notInCart;
    if (!Number.isInteger(numberProductIncrement)) return refuse('Số lượng không hợp lệ');
    const refusal = tooMany(buyer, line, numberProductIncrement);
    if (refusal) return refusal;
    line.quantity += numberProductIncrement;
    buyer.lines = buyer.lines.filter(({quantity}) => quantity > 0);
    return answer(cartRecord(buyer, linesNamed(buyer, selectedCartItemIds), originOf(request)));
  });

  const changers = {
    updateCartItemVariant: (line: Line) => line,
    updateCartItemVariantInBundle: ({bundle}: Line, productId?: number) =>
      bundle?.companions.find(({product}) => product.id === productId),
  };
  for (const [path, pieceToChange] of Object.entries(changers)) {
    api.post<{Body: VariantChange}>(`/api/carts/v3/${path}`, async request => {
      const buyer = buyerAsking(service, request);
      const line = lineOf(buyer, request.body.cartItemId);
      const piece = line && pieceToChange(line, request.body.productId);
      if (!piece) return notInCart;
      const variant = findVariant(piece.product, request.body.variantId);
      if (!variant?.inStock) return soldOut;
      piece.variant = variant;
      return answer(cartRecord(buyer, [], originOf(request)));
    });
  }

  api.post<{Querystring: {method?: string}}>('/api/carts/updateMethodPayment', async request => {
    const method = Number(request.query.method);
    if (method !== 1 && method !== 2) return refuse('Phương thức thanh toán không hợp lệ');
    buyerAsking(service, request).paymentMethod = method;
    return answer(null);
  });
};
