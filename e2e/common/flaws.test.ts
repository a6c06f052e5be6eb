// The walk of every screen is worth only what it notices. These screens are spoilt on purpose.
import {expect, Screens, test} from '../fixtures';
import {namelessControls, stillLoading, watchPictures} from '../support/flaws';

test('the walk notices a screen that is still loading', async ({app, page}) => {
  const answer = await app.calls.hold('/order/listOrder');
  await app.openScreen(Screens.OrderList);
  await app.calls.sent('/order/listOrder');
  await expect.poll(() => stillLoading(page)).toHaveLength(1);
  answer();
  await expect.poll(() => stillLoading(page)).toEqual([]);
});

test('the walk notices a control that is only an icon, or has no name at all', async ({
  app,
  page,
}) => {
  await app.open('/', {as: 'guest'});
  await app.button('TIẾP TỤC').evaluate(button => {
    button.ariaLabel = null;
    button.textContent = '\uE001';
    button.after(document.createElement('input'));
  });
  expect(await namelessControls(page)).toEqual([expect.stringContaining('\uE001'), '<input>']);
});

test('the walk notices pictures that do not come', async ({app, page, service}) => {
  const failed = watchPictures(page);
  const urls = ['/api/none.webp', '/terms', '/cut.webp'].map(at => service.origin + at);
  await app.calls.cut('/cut.webp');
  await app.open('/', {as: 'guest'});
  await page.evaluate(all => all.map(src => Object.assign(new Image(), {src})), urls);
  await expect.poll(() => failed.toSorted()).toEqual(urls.toSorted());
});
