// A phone that is handed on while the last user's writes are still under way.
import {expect, Screens, test} from '../fixtures';
import {seeHome, seeSignIn, signInWithCode} from '../support/signIn';

// Leaves a photo upload and a changed introduction unanswered, logs out, and signs in a second
// user on the same phone before both answers are let through. They must neither send the first
// user's comment nor touch the second user's saved account or profile.
test('what is answered after a logout reaches nobody', async ({app, page, service}) => {
  const next = await service.newUser();
  await service.post('/api/users/finishOnboarding', {}, next);
  const releasePhoto = await app.calls.hold('/image/upload');
  const releaseIntroduction = await app.calls.hold(/^PUT .*\/settings/);

  await app.openScreen(Screens.PostDetail, {postId: 3001});
  await page.getByRole('textbox', {name: 'Bình luận...'}).fill('Ảnh của Hà');
  await app.pickFiles(() => app.press('Thêm ảnh'), 'assets/imgs/logo.png');
  await app.press('Gửi bình luận');
  // Kept so that its response can be awaited after the hold is released.
  const photo = await app.calls.sent('/image/upload');
  await app.pressBack();

  await app.pressTab('Cá nhân');
  await app.press('Thông tin cá nhân');
  await app.press(/^Giới thiệu/);
  await page.getByRole('textbox', {name: 'Giới thiệu'}).fill('Giới thiệu của Hà');
  await app.press('Lưu lại');
  const introduction = await app.calls.sent(/^PUT .*\/settings/);
  await app.pressBack();
  await app.pressBack();
  await app.press('Đăng xuất');
  await seeSignIn(app);

  await signInWithCode(app, service, next.phone);
  await seeHome(app);
  releasePhoto();
  releaseIntroduction();
  // Both responses must have arrived before the checks below, which look for things that don't
  // happen and would otherwise pass too early.
  await Promise.all([photo, introduction].map(({request}) => request.response()));
  await app.calls.none(/^POST .*\/comment/);
  expect((await app.saved()).app.user).toMatchObject({id: next.id, phone: next.phone});
  await app.pressTab('Cá nhân');
  await app.press('Thông tin cá nhân');
  await app.see(next.phone);
  await expect(app.text('Giới thiệu của Hà')).toHaveCount(0);
});
