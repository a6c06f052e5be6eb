// The products of a video, in a panel over it.
import {expect, Screens, test} from '../fixtures';
import {holdVideos, playingOf} from '../support/videos';

test('the video goes on when the panel is closed, and waits under a product', async ({
  app,
  page,
}) => {
  await holdVideos(page);
  await app.openScreen(Screens.Videos, {initialItem: {id: 5029}, shouldLoadPost: true});
  const isPlaying = async () => (await playingOf(page)).includes(true);
  const shop = app.button(/^Mua sắm/).first();
  await expect.poll(isPlaying).toBe(true);

  await shop.click();
  await app.text('Sản phẩm đính kèm').click();
  await expect.poll(isPlaying).toBe(false);
  await app.events.logged('view_item_list', {item_list_name: 'Sản phẩm đính kèm video'});
  await app.button('Đóng sản phẩm').click({position: {x: 100, y: 50}});
  await expect.poll(isPlaying).toBe(true);

  await shop.click();
  await app.see('Sản phẩm đính kèm');
  await page.getByRole('link', {name: /Sách/}).last().click();
  await app.events.logged('select_item');
  await app.reached(Screens.ProductDetail);
  await expect(app.text('Sản phẩm đính kèm')).toHaveCount(0);
  expect(await isPlaying()).toBe(false);
});
