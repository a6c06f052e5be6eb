import {type App, expect, test} from '../fixtures';

const NEW_COMMENT = /^POST .*\/comment/;

const fieldOf = ({page}: App) => page.getByRole('textbox', {name: 'Bình luận...'});

test('a comment that fails after its writer has left waits for her under its post', async ({
  app,
}) => {
  await app.calls.cut(NEW_COMMENT, {times: 1});
  const fail = await app.calls.hold(NEW_COMMENT, {times: 1});
  await app.open('/', {as: 'new'});
  const openPost = () => app.tap(app.button(/^(Bình luận|Trả lời)$/).first());
  await openPost();
  await fieldOf(app).fill('Nhà em cũng thế');
  await app.press('Gửi bình luận');
  await app.pressBack();
  await expect(fieldOf(app)).toHaveCount(0);
  fail();
  await app.see('Đã xảy ra lỗi, xin hãy thử comment lại sau!');

  // Looked at again and left again, it still waits.
  for (const _visit of [1, 2]) {
    await openPost();
    await expect(fieldOf(app)).toHaveValue('Nhà em cũng thế');
    await app.pressBack();
    await expect(fieldOf(app)).toHaveCount(0);
  }
  expect(app.calls.all(NEW_COMMENT)).toHaveLength(1);
});
