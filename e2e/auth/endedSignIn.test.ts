// A sign-in that the service doesn't take any more, while the application stays open.
import {type App, expect, Screens, test} from '../fixtures';
import {seeHome, seeSignIn, signInWithCode} from '../support/signIn';

/**
 * Has the service refuse a signed-in user with 401 and follows her through the notice and a new
 * sign-in. What she was writing must come back to her, on the post's screen as on a card, and must
 * be gone when somebody else signs in. The tests keep the function that ends the refusals and call
 * it before the next sign-in.
 */
const NOTICE = 'Phiên đăng nhập đã hết hạn';
/**
 * Other requests still go through, so it is the like that brings the ended sign-in to light.
 */
const ENDED = /^(POST .*\/like|GET .*\/sso\/backward)/;
/** The comments below the post have such buttons too. */
const pressLike = (app: App) => app.tap(app.button('Thích').first());
const commentField = ({page}: App) => page.getByRole('textbox', {name: 'Bình luận...'});

/** She is writing below a post when the service forgets her. Resolves with the way to let it answer. */
async function endWhileWriting(app: App) {
  await app.openScreen(Screens.PostDetail, {postId: 3001});
  await commentField(app).fill('Con mình cũng vậy');
  const restore = await app.calls.fail(ENDED, {status: 401});
  await pressLike(app);
  await app.see(NOTICE);
  return restore;
}

test('an ended sign-in is told once, and leads back to what she was writing', async ({
  app,
  page,
  service,
}) => {
  const restore = await endWhileWriting(app);
  await app.press('Để sau');
  await pressLike(app);
  await seeSignIn(app);
  // The second press led to the sign-in without another request.
  expect(app.calls.all('POST /like')).toHaveLength(1);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await restore();
  await signInWithCode(app, service, '0900000001');
  await expect(commentField(app)).toBeVisible();
  await expect(commentField(app)).toHaveValue('Con mình cũng vậy');
  await app.press('Gửi bình luận');
  await app.calls.answered(/^POST .*\/comment/);
  await pressLike(app);
  // The refused like still counts as the first, so the second is the one made after signing in.
  expect((await app.calls.answered('POST /like', 2)).status).toBe(1);
});

test('a comment that the sign-in keeps from being sent waits on its card', async ({
  app,
  page,
  service,
}) => {
  await app.openGallery('WholePostCards');
  const restore = await app.calls.fail(ENDED, {status: 401});
  // Holding the like leaves time to open the form and write; its 401 then arrives over the open
  // form.
  const answer = await app.calls.hold('POST /like');
  await pressLike(app);
  const field = page.getByRole('dialog').getByRole('textbox');
  const openForm = () => app.tap(app.button('Viết bình luận').first());
  await openForm();
  await field.fill('Con mình cũng vậy');
  answer();
  await app.press('Để sau');
  await app.press('Gửi bình luận');
  await seeSignIn(app);

  await restore();
  await signInWithCode(app, service, '0900000001');
  await openForm();
  await expect(field).toHaveValue('Con mình cũng vậy');
  await app.press('Gửi bình luận');
  await app.calls.answered(/^POST .*\/comment/);
  // Once sent, the kept text must not come back.
  await openForm();
  await expect(field).toHaveValue('');
});

test('whoever signs in in her place finds nothing of hers', async ({app, service}) => {
  const next = await service.newUser();
  // With the onboarding finished, the next user lands on the home tab.
  await service.post('/api/users/finishOnboarding', {}, next);
  const restore = await endWhileWriting(app);
  // Read now, because the next sign-in replaces what is saved.
  const {user, accessToken} = (await app.saved()).app;
  await restore();
  await app.press('Đăng nhập');
  await signInWithCode(app, service, next.phone);
  await seeHome(app);
  await app.calls.answered('POST /fcmTokens');
  expect(await app.kept()).not.toContain(accessToken);
  expect(await app.kept()).not.toContain(user.phone);
  await app.openScreen(Screens.PostDetail, {postId: 3001});
  await expect(commentField(app)).toHaveValue('');
});
