// People and topics to follow: what the service has decided shows, and nothing before.
import {expect, Screens, test} from '../fixtures';

test('a topic is followed at once, and left only on consent', async ({app, page}) => {
  const follow = '/clubs/updateFollow';
  await app.openScreen(Screens.Suggestion, {type: 1}, {as: 'new'});
  await app.calls.sent('clubs/features?limit=20&offset=0&');
  await app.events.logged('screen_view', {screen_name: 'topic_discover'});
  // Matches the button in both states, as the ignored case lets "Theo dõi Ăn dặm" and "Đã theo dõi
  // Ăn dặm" fit alike. The locator therefore survives the change of label.
  const button = app.button(/theo dõi Ăn dặm$/i);

  // Without the hold, the answer could come before the loading sign has been looked for.
  let answer = await app.calls.hold(follow);
  await button.click();
  await expect(button.getByLabel('Đang tải')).toBeVisible();
  answer();
  await expect(button.getByText('Đã theo dõi')).toBeVisible();
  await app.events.logged('topic_follow', {topic_name: 'Ăn dặm', topic_type: '0'});

  await button.click();
  const dialog = page.getByRole('dialog', {name: 'Bỏ theo dõi chủ đề này'});
  await expect(dialog).toContainText('Bạn có chắc chắn muốn bỏ theo dõi chủ đề Ăn dặm ?');
  await dialog.getByRole('button', {name: 'Hủy'}).click();
  await expect(dialog).toHaveCount(0);
  // Cancelling must send nothing, so the call that followed the topic is still the only one.
  expect(app.calls.all(follow)).toHaveLength(1);

  answer = await app.calls.hold(follow);
  await app.tap(button);
  await dialog.getByRole('button', {name: 'Đồng ý'}).click();
  await expect(dialog).toHaveCount(0);
  await expect(button.getByLabel('Đang tải')).toBeVisible();
  answer();
  // Exact, because a loose match would also accept "Đã theo dõi", the label from before the
  // answer.
  await expect(button.getByText('Theo dõi', {exact: true})).toBeVisible();
  expect(app.calls.all(follow).map(({body}) => body.isFollow)).toEqual([1, 0]);
  await app.events.logged('topic_unfollow', {topic_name: 'Ăn dặm'});
  // Polled, since the saved state may be written a little after the button has changed.
  await expect.poll(app.saved).toHaveProperty('app.user.statistic.numberFollowTopic', 0);
});

test('a suggested person is followed with the tap, unless the service refuses', async ({app}) => {
  const follow = /^POST .*\/v1\/users\/\d+\/follow/;
  await app.openScreen(Screens.Suggestion, {type: 0}, {as: 'new'});
  await app.calls.sent('users/features?limit=15&offset=0&limitPost=6&');
  await app.events.logged('screen_view', {screen_name: 'user_discover'});

  const buttons = app.button(/^(Đã t|T)heo dõi /);
  await app.calls.refuse(follow, {times: 1});
  await buttons.first().click();
  // The label looked for next is also the one from before the tap, so checking it before the
  // refusal has come would prove nothing.
  await app.calls.answered(follow);
  await expect(buttons.first().getByText('Theo dõi', {exact: true})).toBeVisible();

  await buttons.nth(1).click();
  const followed = app.button(/^Đã theo dõi /);
  await expect(followed.getByText('Đã theo dõi')).toBeVisible();
  // Far down the list its row shows others; the way back must not forget it.
  await app.finger.scroll(4000);
  // The row has left the document, so the mark found after the way back must come from something
  // kept outside the row.
  await expect(followed).toHaveCount(0);
  await app.calls.sent('users/features?limit=15&offset=15');
  await app.finger.scroll(-9000);
  await expect(followed.getByText('Đã theo dõi')).toBeVisible();
});
