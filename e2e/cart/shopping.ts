// The known account's cart, and the controls of the screens that show it.
import {type App, expect, Screens} from '../fixtures';

/** Line 101: three pieces at 189.000đ. */
export const BEAR = 'Gấu bông ôm ngủ vải cotton 35 cm';
/** Line 102: one piece at 358.000đ, with a gift. */
export const MILK = 'Sữa công thức Mầm Xanh số 1 cho bé 0-6 tháng';
/** Line 103: one piece of a flash sale that has 20 left. */
export const THERMOMETER = 'Nhiệt kế điện tử đo trán';
/** Line 301, two pieces: the key product of bundle 201. */
export const PORRIDGE = 'Cháo tươi Mầm Xanh hữu cơ không muối';

export const READ = 'GET /carts/v4';
export const QUANTITY = 'POST /updateCartItemNumber';
export const ORDER = 'POST /submitCart';

export const busyBox = ({page}: App) => page.locator('[aria-busy=true]:not([role])');
export const total = ({page}: App) => page.getByRole('status', {name: 'Tổng tiền'});
export const tick = (app: App, name: string) =>
  app.tap(app.page.getByRole('checkbox', {name: `Chọn ${name}`}));

export const stepperOf = ({page}: App, name: string) =>
  page.getByRole('group', {name: `Số lượng ${name}`});

/** All taps come within one moment, however slow the machine is. */
export async function step(app: App, name: string, by: number, thenPress?: string) {
  const button = stepperOf(app, name).getByRole('button', {name: by > 0 ? 'Tăng' : 'Giảm'});
  // The busy box of the change before may still lie over it.
  await button.click({trial: true});
  const next = thenPress ? await app.button(thenPress).elementHandle() : null;
  await button.evaluate(
    (element: HTMLElement, {taps, next}) => {
      for (let tap = 0; tap < taps; tap++) element.click();
      (next as HTMLElement | null)?.click();
    },
    {taps: Math.abs(by), next},
  );
}

/** The line ids and the bundle ids that a read of the cart names. */
export async function selectionOf(app: App, number: number) {
  const {searchParams} = new URL((await app.calls.sent(READ, number)).request.url());
  return ['selectedProductIds[]', 'selectedBundleIds[]'].map(key =>
    searchParams.getAll(key).map(Number),
  );
}

export async function openCheckout(
  app: App,
  selectedProductIds = [101],
  selectedBundleIds: number[] = [],
) {
  await app.openScreen(Screens.CartCheckout, {selectedProductIds, selectedBundleIds});
  await expect(app.button('Đặt hàng')).toBeVisible();
}
