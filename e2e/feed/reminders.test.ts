// The reminders that the feed places between its posts.
import {expect, test} from '../fixtures';

test('a voucher is put away, and a product reviewed in the feed', async ({app, page}) => {
  await app.openGallery('FeedReminders');
  const served = app.sample('FeedReminder, from the service');
  await expect(served.getByText('2.812.000đ')).toBeVisible();
  await served.getByRole('button', {name: 'Đóng'}).click();
  expect(await app.calls.answered('reminders/57/hide')).toMatchObject({status: 1});
  await expect(served.getByText('2.812.000đ')).toHaveCount(0);

  await page.reload();
  await expect(served.getByText('Bạn vừa mua sản phẩm')).toBeVisible();
  const send = served.getByRole('button', {name: 'Gửi đánh giá'});
  await expect(send).toHaveCount(0);
  await served.getByRole('radio', {name: '5 sao'}).click();
  await served.getByRole('radio', {name: 'Chưa hài lòng'}).last().click();
  const text = served.getByRole('textbox');
  await text.fill('   ');
  await expect(send).toBeDisabled();
  await text.fill('Bé ôm ngủ cả đêm');
  await send.click();
  expect((await app.calls.sent(/^POST .*\/reviews(\?|$)/)).body).toMatchObject({
    star: 5,
    desc: 'Bé ôm ngủ cả đêm',
    images: [],
    selectedCriteriaOptions: [{id: 1, selectedOption: [0, 1]}],
    numberProductReview: 1,
  });
  const thanks = page.getByRole('dialog', {name: 'Đánh giá của bạn đã được ghi nhận'});
  await expect(thanks.getByText('*Bạn còn 5 sản phẩm chưa đánh giá')).toBeVisible();
  await thanks.getByRole('button', {name: 'Quay lại'}).click();
  await expect(thanks).toHaveCount(0);
  await expect(served.getByRole('button', {name: 'Đã đánh giá'})).toBeVisible();
});
