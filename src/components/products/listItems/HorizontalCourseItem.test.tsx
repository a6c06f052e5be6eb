/*
 * Follows a purchase from the list through its three steps, with navigation mocked and analytics
 * recorded. The test plays the part of the sheet by calling the success callback that the card
 * passed to it.
 */
import {fireEvent, screen} from '@testing-library/react';
import {pushModal} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {renderScreen} from '@/testing/renderScreen';
import {Constants} from '@/theme';
import type {QuickBuyParams} from '../addition';
import {HorizontalCourseItem} from './HorizontalCourseItem';

jest.mock('@/navigation', () => ({pushModal: jest.fn(async () => {})}));
jest.mock('@/navigation/routing/open');

it('buys from the list on Android: the sheet, then the event, then the cart', () => {
  // Set before rendering, because the card picks the button's handler while it draws.
  jest.replaceProperty(Constants, 'isAndroidPhone', true);
  const product = jest.fn();
  const data = {id: 5, name: 'Khoá ăn dặm', price: 200000, category: {id: 3}};
  renderScreen(
    <HorizontalCourseItem
      data={data}
      index={1}
      listName=""
      analyticsTraits={{ad_id: 8, product_cate_id: 3}}
    />,
    {analytics: {product, properties: () => ({screen: null, source_screen: 'ec_home'})}},
  );
  fireEvent.click(screen.getByRole('button', {name: 'Mua ngay'}));
  const [sheet, params] = jest.mocked(pushModal).mock.calls[0] ?? [];
  expect([sheet, params]).toMatchObject([
    Screens.ProductElementPickerModal,
    {data, adId: 8, sourceScreen: 'ec_home'},
  ]);
  // Opening the sheet alone must not lead to the cart, which waits for the success callback.
  expect(openBare).not.toHaveBeenCalled();

  (params as QuickBuyParams).addToCartSuccess?.({cart_id: 9, quantity: 2});
  // Index 1 is reported as position 2. The ad's id returns as the text `8` in `affiliation`, and
  // `location_id` carries the source screen. `toMatchObject` lets the event hold further fields.
  expect(product.mock.calls).toMatchObject([
    [
      'add_to_cart',
      {
        cart_id: 9,
        source_position: 2,
        source_product_cate_id: 3,
        value: 200000,
        items: [{item_id: '5', quantity: 2, affiliation: '8', location_id: 'ec_home'}],
      },
    ],
  ]);
  expect(openBare).toHaveBeenCalledWith(Screens.Cart, undefined, 'Giỏ hàng');
});
