// A screen that nothing has reached says so, and fills once the line is back.
import {expect, Screens, test} from '../fixtures';

/** A failed read is repeated three times before it counts. */
const AFTER_REPEATS = {timeout: 20_000};

for (const [screen, calls] of [
  [Screens.TopTwentyProduct, /GET \S*(shops\/|ecHome\/)/],
  [Screens.ProductsByCategory, 'shops/categories'],
] as const) {
  test(screen, async ({app}) => {
    const mend = await app.calls.cut(calls);
    await app.openScreen(screen);
    await expect(app.button('Thử lại')).toBeVisible(AFTER_REPEATS);
    mend();
    await app.press('Thử lại');
    await expect(app.text(/^Khăn ướt/).first()).toBeVisible();
  });
}
