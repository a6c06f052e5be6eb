// The board of review posts.
import {expect, Screens, test} from '../fixtures';

const POSTS = '/v1/reviews/posts';

test('shows all reviews with an ad among them, and pins the categories', async ({app, page}) => {
  await app.openScreen(Screens.TopicReview);
  await app.see('Góc ăn dặm của nhà mình');
  // With no category chosen the parameter has to be absent altogether, not sent empty.
  expect((await app.calls.sent(POSTS)).query).not.toHaveProperty('cateIds');
  await expect(app.tab('Quần áo')).toHaveCount(1);
  await expect(page.getByRole('tab', {selected: true})).toHaveCount(0);

  await app.finger.scroll(2000);
  await app.see('Bình sữa chống sặc đang giảm giá');
  await expect(app.tab('Bỉm và vệ sinh').last()).toBeInViewport();
  await app.tab('Ăn dặm và bình sữa').last().click();
  // A chosen category starts its own paging, so the first request for it is at offset 0 however
  // far the board was scrolled before.
  expect((await app.calls.sent('cateIds=2')).query).toMatchObject({offset: '0', limit: '20'});
  await expect(app.tab('Ăn dặm và bình sữa', {selected: true}).first()).toBeAttached();

  // One scroll may end before the next page is asked for, so each try scrolls on and looks again.
  // Until a second request is on record, the optional chaining yields undefined and the try fails.
  await expect(async () => {
    await app.finger.scroll(4000);
    expect(app.calls.all('cateIds=2')[1]?.query.offset).toBe('20');
  }).toPass({intervals: [100]});
});

test('is read again on a pull, and leads to the ranking and the editor', async ({app}) => {
  await app.openScreen(Screens.TopicReview);
  await app.see('Góc ăn dặm của nhà mình');
  await app.finger.pullDown();
  // The first load asked for offset 0 as well, so only a second such call shows that the pull has
  // read the board again.
  await app.calls.sent(`${POSTS}?offset=0`, 2);
  await app.events.logged('feed_reload');

  await app.text('Top Reviewer').click();
  await app.see('Ranking');
  await app.goBack();
  await app.press('Viết Review');
  await app.reached(Screens.Post);
});

test('stands without its header, its ads and its posts', async ({app}) => {
  await app.calls.answer(/v1\/reviews\?/, {ranks: null});
  await app.calls.fail('/ads/pageReview');
  await app.openScreen(Screens.TopicReview);
  await app.see('Viết Review');
  await app.see('Góc ăn dặm của nhà mình');
  // Refusing the posts only now leaves the first load untouched; the request that the tab makes is
  // the one that fails.
  await app.calls.refuse(POSTS);
  await app.pressTab('Bỉm và vệ sinh');
  await expect(app.button('Thử lại')).toBeVisible();
});
