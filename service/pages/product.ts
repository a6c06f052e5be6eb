// The page of a product that is ordered after a talk with the shop. Its cards lead here.
import type {Product} from '../domains/shop/data/products';
import {sellingPointsOf} from '../domains/shop/descriptions';
import {priceOf} from '../domains/shop/offers';
import {inDong} from '../numbers';
import {pictureUrl} from '../records';
import {html, page} from './layout';

export const productPage = (product: Product, origin: string): string =>
  page({
    title: product.name,
    body: html`<img src="${pictureUrl(origin, product.icon, 'wide')}" alt="" width="1080" height="720">
      <h2>${inDong(priceOf(product))}</h2>
      <ul>${sellingPointsOf(product).map(point => html`<li>${point}</li>`)}</ul>
      <div class="card"><b>Giao và lắp tại nhà</b>
        Mẹ gọi 1900.0001 (8h15 - 21h30) để được tư vấn chỗ đặt và hẹn ngày lắp.</div>`,
  });
