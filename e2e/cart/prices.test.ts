// From each kind of card to the order: the price that a buyer sees first is the one that she pays.
import {openTab} from '../acrossAreas/steps';
import {expect, test} from '../fixtures';
import {total} from './shopping';

const GOODS: [kind: string, name: string, variant: string[]][] = [
  ['plain', 'Gấu bông ôm ngủ vải cotton 35 cm', []],
  ['with variants', 'Váy bầu hai lớp tiện cho con bú', ['Xanh', 'L']],
  ['in a flash sale', 'Nhiệt kế điện tử đo trán', []],
  ['promoted', 'Khăn ướt không mùi, lốc 5 gói', []],
  ['with a gift', 'Bộ xếp hình gỗ 36 chi tiết', []],
];
const DEAL = 'Sữa công thức Nuvimo số 4 cho bé trên 3 tuổi';
const HOME = {name: 'Lan', phone: '0912345678', address: '5 Đội Cấn', provinceId: 1};

/**
 * Takes the first amount only: "189.000đ 250.000đ" gives "189.000đ". A text without an amount
 * gives words that no page shows as a price, so the comparison after it fails.
 */
const amountIn = (text: string | null) => /[\d.]+đ/.exec(text ?? '')?.[0] ?? 'no amount';
/**
 * The dots separate thousands, so "189.000đ" becomes 189000.
 */
const numberOf = (amount: string) => Number(amount.replace(/\D/g, ''));

test('the price on a card is the price of the order', async ({app, page, service}) => {
  // Six purchases share this test, and slow() triples its time limit.
  test.slow();
  const buyer = await service.newUser();
  const address = {...HOME, districtId: 102, isSelected: 1};
  await service.post('/api/bookAddresses/create', address, buyer);
  await app.open('/', {as: buyer});
  await openTab(app, 'Mua sắm');
  await app.press('Tìm kiếm...');

  const prices: string[] = [];
  const seePrice = (price: string) => expect(app.textInFront(price).first()).toBeVisible();

  /** Resolves with the price on the card, once the page shows it too. */
  async function open(name: string) {
    await page.getByRole('textbox').fill(name);
    const card = page.getByRole('link', {name}).first();
    // Only the text after the name is read, so an amount printed ahead of it on the card is not
    // mistaken for the price.
    const price = amountIn((await card.innerText()).split(name)[1] ?? '');
    await app.tap(card);
    await expect(app.button(/^MUA NGAY .+/)).toBeVisible();
    await seePrice(price);
    return price;
  }

  for (const [kind, name, variant] of GOODS) {
    await test.step(kind, async () => {
      const onCard = await open(name);
      await app.press(/^MUA NGAY .+/);
      const sheet = page.getByRole('dialog');
      await expect(sheet).toContainText(onCard);
      for (const value of variant) await app.press(value);
      // A variant may have a price of its own, so the amount is read after the choice, and it is
      // held against the card only for goods without variants.
      const price = amountIn(await sheet.innerText());
      if (variant.length === 0) expect(price).toBe(onCard);
      prices.push(price);
      await app.press('Mua Ngay');
      await expect(app.button('Mua hàng')).toBeVisible();
      await seePrice(price);
      // One step back leaves the cart and the next leaves the product, which returns to the search
      // field that the next name needs.
      await app.pressBack();
      await app.pressBack();
    });
  }

  await open(DEAL);
  const deal = page.getByRole('group', {name: 'Mua kèm deal sốc'});
  await deal
    .getByRole('button', {name: 'Chọn sản phẩm mua kèm'})
    .click({position: {x: 350, y: 20}});
  await deal.getByRole('button', {name: 'Hộp 400 g'}).click();
  await app.press('Hộp 800 g');
  await app.press('Mua Ngay');
  await expect(deal.getByRole('button', {name: 'Hộp 800 g'})).toBeVisible();
  // Read after the change to 800 g, so that it belongs to the variant that is bought.
  const dealPrice = amountIn(await deal.getByRole('status').innerText());
  await deal.getByRole('button', {name: 'MUA NGAY'}).click();

  await app.tap(page.getByRole('checkbox', {name: 'Chọn Mua kèm deal sốc'}));
  await expect(total(app)).toContainText(dealPrice);
  await app.tap(page.getByRole('checkbox', {name: 'Chọn tất cả'}));
  const sum = [...prices, dealPrice].reduce((all, price) => all + numberOf(price), 0);
  // The total may lag behind the ticks, hence the poll. Numbers are compared because the sum has
  // no dots or currency sign.
  await expect.poll(async () => numberOf(amountIn(await total(app).innerText()))).toBe(sum);

  await app.press('Mua hàng');
  await expect(app.button('Đặt hàng')).toBeVisible();
  // Read before the press, while the checkout still shows it.
  const paid = amountIn(await total(app).innerText());
  await app.press('Đặt hàng');
  await app.press('Xem đơn hàng');
  await app.press('Chi tiết đơn hàng');
  await seePrice(paid);
  // The deal is covered by the paid total alone, since its price was never added to this list.
  for (const price of prices) await seePrice(`${price} x 1 = ${price}`);
});
