/*
 * Checks that a comment whose sending fails is given back to its writer. Both tests make the
 * comment call fail and use `fieldOf` to look for the text in the form of the post, once after
 * that form was closed and once with the post open on two screens. The text belongs to its post,
 * so the form of another post has to be empty.
 */
import {type App, expect, Screens, test} from '../fixtures';
import {tapPush} from '../support/push';

const NEW_COMMENT = /^POST .*\/comment/;

const fieldOf = ({page}: App) => page.getByRole('textbox', {name: 'Bình luận...'});

test('a comment that fails after its writer has left waits for her under its post', async ({
  app,
}) => {
  await app.calls.cut(NEW_COMMENT, {times: 1});
  // Works on the same call as the cut above: the call stays pending until `fail` is run and then
  // breaks off, which leaves time to go away first.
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
  // Opening the post again only fills the form; it must not send the comment a second time.
  expect(app.calls.all(NEW_COMMENT)).toHaveLength(1);
});

test('of a post that is open twice, the form in front has what she has begun, and what failed', async ({
  app,
  service,
}) => {
  await app.calls.cut(NEW_COMMENT);
  await app.openScreen(Screens.PostDetail, {postId: 3009});
  await fieldOf(app).fill('Nhà em');
  await tapPush(app, service, 1, {url: '?action=comment&post_id=3009'});
  // Looked up anew at each use, so it means the field of whichever screen was opened last, also
  // after one has closed.
  const inFront = fieldOf(app).last();
  await expect(inFront).toHaveValue('Nhà em');
  await inFront.fill('Nhà em cũng thế');
  await app.press('Gửi bình luận');
  // Sending empties the field at once, and the failure puts the text back.
  await expect(inFront).toHaveValue('');
  await app.see('Đã xảy ra lỗi, xin hãy thử comment lại sau!');
  await expect(inFront).toHaveValue('Nhà em cũng thế');
  await app.pressBack();
  await expect(fieldOf(app)).toHaveCount(1);
  await expect(fieldOf(app)).toHaveValue('Nhà em cũng thế');

  // Another post has nothing of it.
  await tapPush(app, service, 1, {url: '?action=comment&post_id=3001'});
  await expect(inFront).toHaveValue('');
});
