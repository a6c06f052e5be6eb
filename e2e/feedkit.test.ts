// The blocks that a feed can place between its posts: reminders, and videos that play in their place.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

async function openSection(section: string) {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: `/?gallery=${section}`, stored});
  // The heading shows that the gallery has reached the section, so the journeys can look for its
  // blocks straight away.
  await page.getByRole('heading', {name: section}).waitFor();
  return page;
}

test('a voucher is put away, and a product reviewed in the feed', async () => {
  const page = await openSection('FeedReminders');
  // The step to the parent element takes in the whole block around this label. A locator is looked
  // up anew at each use, so it still holds after the reload below.
  const served = page.getByText('FeedReminder, from the service').locator('xpath=..');
  await served.getByText('507.000đ').waitFor();
  const hidden = page.waitForResponse(/reminders\/57\/hide/);
  await served.getByRole('button', {name: 'Đóng'}).click();
  assert.equal((await (await hidden).json()).status, 1);
  assert.equal(await served.getByText('507.000đ').count(), 0);

  // With the voucher hidden, the service's next reminder takes the same place: the request to
  // review a product.
  await page.reload();
  await served.getByText('Bạn vừa mua sản phẩm').waitFor();
  const send = served.getByRole('button', {name: 'Gửi đánh giá'});
  // There is no button for sending before a star is chosen. Afterwards it is there, but stays
  // disabled while the text is nothing but blanks.
  assert.equal(await send.count(), 0);
  await served.getByRole('radio', {name: '5 sao'}).click();
  await served.getByRole('radio', {name: 'Chưa hài lòng'}).last().click();
  const text = served.getByRole('textbox');
  await text.fill('   ');
  assert.equal(await send.isDisabled(), true);
  await text.fill('Bé ôm ngủ cả đêm');
  // The address has to end in /reviews or go on with a query, so a longer path below it doesn't
  // count.
  const posted = page.waitForRequest(request => /\/reviews(\?|$)/.test(request.url()));
  await send.click();
  // Only these five fields are compared, which leaves the rest of the body free to change.
  const {star, desc, images, selectedCriteriaOptions, numberProductReview} = (
    await posted
  ).postDataJSON();
  assert.deepEqual(
    {star, desc, images, selectedCriteriaOptions, numberProductReview},
    {
      star: 5,
      desc: 'Bé ôm ngủ cả đêm',
      images: [],
      selectedCriteriaOptions: [{id: 1, selectedOption: [0, 1]}],
      numberProductReview: 1,
    },
  );
  const thanks = page.getByRole('dialog', {name: 'Đánh giá của bạn đã được ghi nhận'});
  await thanks.getByText('*Bạn còn 2 sản phẩm chưa đánh giá').waitFor();
  await thanks.getByRole('button', {name: 'Quay lại'}).click();
  await thanks.waitFor({state: 'detached'});
  await served.getByRole('button', {name: 'Đã đánh giá'}).waitFor();
  assert.deepEqual(app.errors, []);
});

test('the video in view plays, and alone', async () => {
  const page = await openSection('FeedVideos');
  // All videos of the document are compared in order: [true, false] becomes 'true,false', so a
  // second one playing or a missing one never matches. The states are passed as an argument
  // because the function runs in the browser and can't see this scope.
  const playing = (expected: boolean[]) =>
    page.waitForFunction(
      states =>
        [...document.querySelectorAll('video')].map(({paused}) => !paused).join() === states.join(),
      expected,
    );
  await page.getByRole('button', {name: 'Card 1'}).click();
  await playing([true, false]);
  await page.getByRole('button', {name: 'Card 2'}).click();
  await playing([false, true]);

  // A tenth of a second is left, so the video ends by itself and offers the replay. Its length is
  // known by now, because it is already playing.
  await page.evaluate(() => {
    const video = document.querySelectorAll('video')[1];
    if (video) video.currentTime = video.duration - 0.1;
  });
  const again = page.getByRole('button', {name: 'Xem lại'});
  await again.click();
  await again.waitFor({state: 'detached'});
  await playing([false, true]);

  await page.getByRole('button', {name: 'Screen'}).click();
  // A screen on top must stop both videos, though the cards remain in the document.
  await playing([false, false]);
  assert.deepEqual(app.errors, []);
});
