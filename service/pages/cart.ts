import type {Account} from '../accounts';
import {products} from '../domains/shop/data/products';
import {pictureUrl} from '../records';
import {html, page} from './layout';

const inDong = (amount: number) => `${amount.toLocaleString('vi-VN')}đ`;

/** The element `js_cart_count` tells the application how many things are in the cart. */
export function cartPage(user: Account | undefined, origin: string): string {
  if (!user) {
    return page({
      title: 'Giỏ hàng',
      body: html`<input type="hidden" id="js_cart_count" value="0">
        <p>Mẹ đăng nhập trong ứng dụng để xem giỏ hàng của mình nhé.</p>`,
    });
  }
  const items = products.slice(0, 2);
  const total = items.reduce((sum, {price, bestPrice}) => sum + (bestPrice ?? price), 0);
  return page({
    title: 'Giỏ hàng',
    body: html`<p>Giỏ hàng của ${user.name}</p>
      <input type="hidden" id="js_cart_count" value="${items.length}">
      ${items.map(
        ({name, icon, price, bestPrice}) => html`<div class="card line">
          <img src="${pictureUrl(origin, icon, 'square')}" alt="" width="64" height="64">
          <span style="flex:1">${name}</span><b>${inDong(bestPrice ?? price)}</b></div>`,
      )}
      <p class="total"><span>Tổng cộng</span><b>${inDong(total)}</b></p>
      <p class="muted">Mẹ đặt hàng trong phần Mua sắm của ứng dụng.</p>`,
  });
}
