// The walk of every screen is worth only what it notices. These screens are spoilt on purpose.
import {expect, Screens, test} from '../fixtures';
import {namelessControls, stillLoading, watchPictures} from '../support/flaws';
import {addSystemBars, underSystemBars} from '../support/systemBars';

test('the walk notices a screen that is still loading', async ({app, page}) => {
  // The answer is held before the screen opens, so the loading state stays on show for as long as
  // the test needs. Held any later, the answer could come before stillLoading has looked.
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
    // A private-use character carries no words, so with the label gone too the button counts as an
    // icon alone. The bare input has no text to report, so it shows up as its tag.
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
  // An image starts to load once its src is set, even outside the document, so watchPictures has
  // to notice failures without any element on the page. They arrive in no fixed order, hence the
  // sorting below.
  await page.evaluate(all => all.map(src => Object.assign(new Image(), {src})), urls);
  await expect.poll(() => failed.toSorted()).toEqual(urls.toSorted());
});

test("the walk notices what stays under the system's bars", async ({app, page}) => {
  await addSystemBars(page);
  await app.open('/', {as: 'guest'});
  await expect(app.button('TIẾP TỤC')).toBeVisible();
  // The unspoilt screen has to come out empty first, or the later findings could be its own.
  expect(await underSystemBars(page)).toEqual([]);
  const button = (name: string, style: string) =>
    `<button style="position: fixed; right: 0; height: 40px; ${style}">${name}</button>`;
  // Twenty rows of 90 make 1800 in a box 644 high. Scrolled to its end, the last row lies at 754
  // to 844, or at 706 to 796 when a foot of 48 lifts it clear of the bar.
  const rows = (foot: number) =>
    `<div style="position: fixed; top: 200px; bottom: 0; width: 80px; overflow: auto">
       ${'<button style="display: block; height: 90px">Hàng</button>'.repeat(20)}
       <div style="height: ${foot}px"></div>
     </div>`;
  const show = (html: string) =>
    page.evaluate(text => document.body.insertAdjacentHTML('beforeend', text), html);

  await show(
    button('Trên', 'top: 0') + button('Giữa', 'bottom: 48px') + button('Dưới', 'bottom: 0'),
  );
  await show(rows(48));
  expect(await underSystemBars(page)).toEqual(['Trên: 0 to 40', 'Dưới: 804 to 844']);
  await show(rows(0));
  expect(await underSystemBars(page)).toContain('Hàng: 754 to 844');
});
