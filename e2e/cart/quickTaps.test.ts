// A hasty buyer on a bad connection. Each seed gives one sequence of taps and of troubles; whatever
// their timing, the screen is never left locked, and an order is the one that the checkout showed.
// More of them: SEQUENCES=200 npx playwright test quickTaps
import {setTimeout as pause} from 'node:timers/promises';
import type {Page, Route} from '@playwright/test';
import type {CartRecord, OrderRecord} from '@/api/cart/records';
import {type App, expect, type LocalService, type Person, Screens, test} from '../fixtures';
import {busyBox} from './shopping';

const SEQUENCES = Number(process.env.SEQUENCES ?? 16);
const SEQUENCES_PER_TEST = 4;
/** After so many taps the connection is good again, so that every sequence comes to an order. */
const TROUBLED_TAPS = 40;
const MOST_TAPS = 600;

/** The controls by the start of their names, and how much each attracts the finger. */
const CONTROLS: [name: string, weight: number][] = [
  ['Tăng số lượng', 5],
  ['Giảm số lượng', 3],
  ['Chọn ', 2],
  ['Phân loại', 1],
  ['Xanh', 6],
  ['L$', 6],
  ['Mua Ngay', 6],
  ['Đóng', 2],
  ['Đồng ý', 1],
  ['Hủy', 3],
  ['Mua hàng', 10],
  ['Đặt hàng$', 15],
  ['Đặt hàng lại', 4],
  ['Quay lại', 1],
  ['Thử lại', 4],
];

const GOODS = [
  {productId: 102, numberProductIncrement: 3},
  {productId: 103, numberProductIncrement: 1},
  {productId: 107, numberProductIncrement: 2, promotionType: 2, selectedProduct: [108]},
];
const COMPANION = 108;

/**
 * A repeatable source of numbers from 0 up to, but not including, 1. The unsigned shift keeps the
 * state within 32 bits, so dividing by 2 ** 32 cannot reach 1, and an index made from it stays
 * inside its array.
 */
function randomOf(seed: number) {
  let state = Math.imul(seed, 0x9e3779b9);
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

/** Taps where a finger would: what covers the control takes the tap. */
async function tapSomething(page: Page, chance: number) {
  const point = await page.evaluate(
    ({controls, chance}) => {
      const isInCart = !!document.querySelector('[aria-label="Mua hàng"]')?.checkVisibility();
      const reachable = [...document.querySelectorAll('[role=button], [role=checkbox]')].flatMap(
        element => {
          const name = element.getAttribute('aria-label') ?? element.textContent ?? '';
          // The first matching entry counts, and a control that matches none has weight 0 and is
          // never tapped. The "$" keeps "Đặt hàng" apart from "Đặt hàng lại".
          const [, weight = 0] =
            controls.find(([start]) => new RegExp(`^${start}`).test(name)) ?? [];
          // Both would leave the path to the order. "Chọn voucher" would otherwise match the entry
          // "Chọn ".
          const leadsAway = name === 'Chọn voucher' || (name === 'Quay lại' && isInCart);
          const {x, y, width, height} = element.getBoundingClientRect();
          const middle = [x + width / 2, y + height / 2] as const;
          // Outside the viewport elementFromPoint gives null, so a control that is scrolled away
          // is left out like a covered one.
          const isOnTop = element.contains(document.elementFromPoint(...middle));
          // Each control appears as often as its weight. If a plus button (5) stands before "Mua
          // hàng" (10) and nothing else is reachable, a chance of 0.4 gives index 6, which is "Mua
          // hàng".
          return isOnTop && !leadsAway ? Array.from({length: weight}, () => middle) : [];
        },
      );
      return reachable[Math.floor(chance * reachable.length)];
    },
    {controls: CONTROLS, chance},
  );
  if (point) await page.touchscreen.tap(...point);
  return Boolean(point);
}

type Shown = {quantities: string[]; variants: (string | undefined)[]; total: number};

/** Notes what the checkout shows at each press that would order it. */
const watchPresses = (page: Page) =>
  page.addInitScript(() => {
    const note = ({target}: Event) => {
      let screen = (target as Element).closest('[aria-label="Đặt hàng"]');
      if (!screen) return;
      // Climbs to the nearest ancestor that also holds a quantity, so that only the screen of the
      // pressed button is read, not another one still in the document.
      while (screen && !screen.querySelector('[aria-label^="Số lượng"]'))
        screen = screen.parentElement;
      const labelled = (start: string) => [
        ...(screen?.querySelectorAll(`[aria-label^="${start}"]`) ?? []),
      ];
      const total = /[\d.]+(?=đ)/.exec(labelled('Tổng tiền')[0]?.textContent ?? '')?.[0];
      const shown: Shown = {
        quantities: labelled('Số lượng ').map(
          one => `${one.ariaLabel?.slice(9)} x${Number(one.textContent)}`,
        ),
        variants: labelled('Phân loại').map(one => one.ariaLabel?.split(': ')[1]),
        total: Number(total?.replaceAll('.', '')),
      };
      Object.assign(globalThis, {shownAtPress: shown});
    };
    // In the capture phase on the window, this runs before the button's own click handlers can
    // change what is shown.
    addEventListener('click', note, true);
  });

const shownAtPress = (page: Page) => page.evaluate<Shown>('shownAtPress');

function asShown({products, totalPrice}: OrderRecord) {
  // The companion of the bundle is left out of the comparison of quantities and variants, but its
  // price remains in the total.
  const counted = (products ?? []).filter(({id}) => id !== COMPANION);
  return {
    quantities: counted.map(({name, numberItem}) => `${name} x${numberItem}`).sort(),
    variants: counted.flatMap(({variant}) => variant ?? []),
    total: totalPrice,
  };
}

async function refill(service: LocalService, buyer: Person) {
  const cart: CartRecord = (await service.get('/api/carts/v4', buyer)).data;
  // Lines inside bundles have to go too, or leftovers of the sequence before would join the new
  // goods.
  for (const {id} of [...cart.items, ...cart.bundle.flatMap(({products}) => products)]) {
    await service.post(
      '/api/carts/v3/updateCartItemNumber',
      {cartItemId: id, numberProductIncrement: -99},
      buyer,
    );
  }
  for (const goods of GOODS) await service.post('/api/carts/addProductVariantToCart', goods, buyer);
}

async function runSequence(app: App, service: LocalService, buyer: Person, seed: number) {
  // Two separate streams, so that the number of calls made does not shift the numbers drawn for
  // the taps.
  const [finger, line] = [randomOf(seed), randomOf(-seed)];
  const placed: {orderId: number; shown: Shown}[] = [];
  let taps = 0;
  let openCalls = 0;

  async function trouble(route: Route) {
    // All are drawn before the first pause, so calls that overlap cannot mix their draws. Once the
    // troubled taps are over, chance is 1 and no call fails, though the delays go on.
    const [chance, before, after] = [taps < TROUBLED_TAPS ? line() : 1, line(), line()];
    const isOrder = route.request().url().includes('submitCart');
    // The cube makes most delays short: 0.5 gives 75 ms, and the limit is 600 ms.
    await pause(before ** 3 * 600);
    if (chance < 0.1) return route.fulfill({json: {status: 0, msg: 'Không được'}});
    if (chance < 0.15) return route.abort();
    const response = await route.fetch();
    const {data} = await response.json();
    // An order counts once the service has made it, even if its answer is dropped below. What was
    // shown is read before the page can get that answer.
    if (isOrder && data) placed.push({orderId: data.orderId, shown: await shownAtPress(app.page)});
    await pause(after ** 3 * 600);
    // Below 0.15 the call never reached the service. From 0.15 to 0.25 it did, and only the answer
    // is lost, so the app sees a failure although an order may exist.
    return chance < 0.25 ? route.abort() : route.fulfill({response});
  }

  await refill(service, buyer);
  await app.openScreen(Screens.Cart, {}, {as: buyer});
  await expect(app.button('Mua hàng')).toBeVisible();
  // Set only after the cart has opened, so that the start of a sequence is undisturbed.
  const calm = await app.calls.intercept('/api/carts/', route => {
    openCalls += 1;
    return trouble(route).finally(() => openCalls--);
  });

  const emptyCart = app.text('Bạn chưa có sản phẩm nào trong giỏ').filter({visible: true});
  // Ends with the first order, after 600 taps, or after 400 tries in a row that found nothing to
  // tap, which are at least 20 seconds of pauses.
  for (let idle = 0; placed.length === 0 && taps < MOST_TAPS && idle < 400; ) {
    const hasTapped = await tapSomething(app.page, finger());
    // Enough taps on minus can empty the cart; that sequence rightly ends without an order.
    if (!hasTapped && (await emptyCart.count())) break;
    [taps, idle] = hasTapped ? [taps + 1, 0] : [taps, idle + 1];
    await pause(hasTapped ? finger() ** 4 * 700 : 50);
  }
  calm();

  // Calls already under way may still place an order, so the orders are counted only when none is
  // open.
  await expect.poll(() => openCalls).toBe(0);
  await expect(busyBox(app), 'the busy box').toHaveCount(0);
  expect(placed.length, 'orders').toBeLessThanOrEqual(1);
  for (const {orderId, shown} of placed) {
    const {data: order} = await service.get(`/api/order/detail/${orderId}`, buyer);
    expect(asShown(order)).toEqual({...shown, quantities: shown.quantities.sort()});
  }
  return placed.length;
}

test.use({trace: 'on-first-retry'});

// Seeds run in full groups of four: 16 gives four tests, and 6 would still give two tests with
// eight seeds.
for (let first = 1; first <= SEQUENCES; first += SEQUENCES_PER_TEST) {
  const seeds = Array.from({length: SEQUENCES_PER_TEST}, (_, index) => first + index);

  test(`what is ordered is what was shown: seeds ${seeds.join(', ')}`, async ({app, service}) => {
    test.setTimeout(600_000);
    const buyer = await service.knownUser();
    await watchPresses(app.page);
    let orders = 0;
    for (const seed of seeds) {
      orders += await test.step(`seed ${seed}`, () => runSequence(app, service, buyer, seed));
    }
    // Without this, a group that never reached the checkout would pass with nothing compared.
    expect(orders, 'sequences that came to an order').toBeGreaterThan(0);
  });
}
