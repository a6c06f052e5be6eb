/*
 * Renders a user's cart as a page to look at, while ordering happens in the application. The
 * cart's lines come from the buyer's state and are spread into pieces, and both the rows and the
 * total are made from those pieces.
 */
import type {Account} from '../accounts';
import {piecesOf, worthOf} from '../domains/cart/bill';
import {buyerOf} from '../domains/cart/state';
import {imageOf} from '../domains/shop/records';
import {inDong} from '../numbers';
import type {Service} from '../service';
import {html, page} from './layout';

/** The element `js_cart_count` tells the application how many things are in the cart. */
export function cartPage(service: Service, user: Account | undefined, origin: string): string {
  // The hidden count is present here too, as 0, so the application finds the element whether or
  // not someone is signed in.
  if (!user) {
    return page({
      title: 'Giỏ hàng',
      body: html`<input type="hidden" id="js_cart_count" value="0">
        <p>Mẹ đăng nhập trong ứng dụng để xem giỏ hàng của mình nhé.</p>`,
    });
  }
  const {lines} = buyerOf(service, user);
  // One line may give several pieces, so the number of rows can differ from the count above them,
  // which is taken from the lines.
  const pieces = lines.flatMap(piecesOf);
  return page({
    title: 'Giỏ hàng',
    body: html`<p>Giỏ hàng của ${user.name}</p>
      <input type="hidden" id="js_cart_count" value="${lines.length}">
      ${pieces.map(
        ({product, quantity, price}) => html`<div class="card line">
          <img src="${imageOf(product, origin)}" alt="" width="64" height="64">
          <span style="flex:1">${product.name} × ${quantity}</span><b>${inDong(price * quantity)}</b></div>`,
      )}
      <p class="total"><span>Tổng cộng</span><b>${inDong(worthOf(pieces))}</b></p>
      <p class="muted">Mẹ đặt hàng trong phần Mua sắm của ứng dụng.</p>`,
  });
}
