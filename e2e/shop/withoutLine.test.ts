// A screen that nothing has reached says so, and fills once the line is back.
import {expect, Screens, test, WHOLE_SERVICE} from '../fixtures';

/** A failed read is repeated three times before it counts. */
const AFTER_REPEATS = {timeout: 20_000};

for (const [screen, calls, content] of [
  [Screens.TopTwentyProduct, /GET \S*(shops\/|ecHome\/)/, /^Khăn ướt/],
  [Screens.ProductsByCategory, 'shops/categories', /^Khăn ướt/],
  [Screens.ShopCategory, 'shops/categories', 'Sữa và ăn dặm'],
  [Screens.Shopping, WHOLE_SERVICE, 'Xem ngay'],
] as const) {
  test(screen, async ({app}) => {
    const mend = await app.calls.cut(calls);
    await app.openScreen(screen);
    await expect(app.button('Thử lại')).toBeVisible(AFTER_REPEATS);
    mend();
    await app.press('Thử lại');
    await expect(app.text(content).first()).toBeVisible();
  });
}
