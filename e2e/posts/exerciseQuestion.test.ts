// A question about a question of an exercise: the post shows it, to listen to and to try.
import {expect, Screens, test} from '../fixtures';

/**
 * This post carries the exercise question; both tests open it, and the second also builds its
 * comment id from it.
 */
const LISTENING = 3302;
const SOUND = '/clips/market.mp3';

test('the sound of a question plays to its end, and can be heard again', async ({
  app,
  page,
  service,
}) => {
  const shortSound = {location: `${service.origin}/clips/carrot.mp3`};
  // The redirect gives the player carrot.mp3 in place of the clip that the post names, so one
  // round takes little time. The cut further down is set on the same address.
  await app.calls.intercept(SOUND, route => route.fulfill({status: 302, headers: shortSound}));
  await app.openScreen(Screens.PostDetail, {postId: LISTENING}, {as: 'new'});
  const listen = app.button('Bấm để nghe');
  // The second round proves that the button comes back once the sound has ended and starts it
  // anew.
  for (const _time of [1, 2]) {
    await expect(listen).toBeVisible();
    // The sound is short, so its sign is watched for from before the tap.
    await Promise.all([
      page.waitForFunction(() => document.querySelector('[aria-label="Đang phát"]')),
      app.tap(listen),
    ]);
  }
  await expect(listen).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await app.calls.cut(SOUND);
  await app.tap(listen);
  await app.see('File âm thanh này bị lỗi!!');
  await app.press('OK');
  await expect(listen).toBeVisible();

  await page.getByRole('radio', {name: 'Hình 2'}).click();
  await expect(page.getByRole('radio', {name: 'Hình 2'})).toBeChecked();
  const exercise = page.getByRole('link', {name: 'Bài tập: Fruit'});
  await exercise.click();
  await expect(exercise).toBeHidden();
});

test('the answer that a notification told of stays in view when the exercise comes late', async ({
  app,
  page,
}) => {
  // The exercise stays unanswered until the returned function is called, so the comment is already
  // in view when the exercise takes up its room.
  const serveExercise = await app.calls.hold('/exerciseItems/');
  await page.clock.install();
  const props = {postId: LISTENING, priorityCommentId: LISTENING * 100};
  await app.openScreen(Screens.PostDetail, props, {as: 'new'});
  const comment = page.getByText('Nghe lại thoải mái chị nhé');
  await expect(comment).toBeInViewport();
  serveExercise();
  await expect(page.getByRole('radio').first()).toBeVisible();
  await page.clock.runFor(500);
  // Half a second of timers has run by now, and with ratio 1 a comment pushed even partly out of
  // view fails.
  await expect(comment).toBeInViewport({ratio: 1});
});
