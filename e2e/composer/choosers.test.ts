// The screens that choose topics, products and options for a post.
import {expect, Screens, test} from '../fixtures';

test('topics are searched as plain text, and a fourth one is refused', async ({app, page}) => {
  await app.openScreen(Screens.PostSearchTopics);
  const topics = page.getByRole('checkbox');
  // Read as a pattern, an open bracket without its partner would be an error. As plain text it
  // finds the one topic that contains it.
  await page.getByRole('textbox').fill('(6+');
  await expect(topics).toHaveText(['# Ăn dặm (6+ tháng)']);
  await app.press('Xoá từ khoá');
  // The third tap already asks for a fourth topic, so one counts as chosen before the first tap.
  // The count stays at 3/3.
  for (const index of [1, 2, 3]) await app.tap(topics.nth(index));
  await app.see('Bạn chỉ được gắn tối đa 3 chủ đề');
  await app.see('* Có thể gắn tối đa 3 chủ đề vào bài viết (3/3)');
});

test('three products are kept, newest first, until a link takes their place', async ({
  app,
  page,
  service,
}) => {
  // The index serves as id, so the first product has the id 0, which must not be taken for a
  // missing one.
  const products = [...'ABCD'].map((name, id) => ({id, name, price: 15000, commissionRate: 5}));
  await app.calls.answer('productWithCommissionRate', products);
  await app.openScreen(Screens.PostAddProduct);
  const chips = () =>
    app.button(/^Bỏ /).evaluateAll(all => all.map(chip => chip.getAttribute('aria-label')));
  for (const name of 'ABCD') await app.press(`${name} 15.000đ +5%`);
  // Four were pressed and three are kept: D stands first as the newest, and A has dropped out.
  await expect.poll(chips).toEqual(['Bỏ D', 'Bỏ C', 'Bỏ B']);

  // Another site's page comes through the service, which reads no page of its own network.
  expect((await service.get(`/vendor/page?url=${service.origin}/terms`)).status).toBe(0);
  const url = 'https://example.com/goi-om';
  // The browser's own way to the page is blocked, so the title can only come from the answer of
  // /vendor/page.
  await page.route(url, route => route.abort());
  await app.calls.answer('/vendor/page', {url, html: '<title>Gối ôm</title>'});
  await page.getByRole('textbox').fill(url);
  await app.see('EXAMPLE.COM');
  await app.press('Chọn sản phẩm từ đường dẫn');
  await expect.poll(chips).toEqual(['Bỏ Gối ôm']);
  // Typing an address must not start another product search.
  expect(app.calls.all('productWithCommissionRate')).toHaveLength(1);
});

test('the sheet of options comes back from a short drag and leaves with a long one', async ({
  app,
}) => {
  await app.openScreen(Screens.Picker);
  await app.see('Xoá ảnh');
  // A drag of 30 pixels lets the sheet come back whole, while one of 150 puts it away.
  await app.finger.drag([195, 300], [195, 330]);
  await expect(app.button('Hủy')).toBeInViewport({ratio: 1});
  await app.finger.drag([195, 300], [195, 450]);
  await expect(app.button('Hủy')).toHaveCount(0);
});
