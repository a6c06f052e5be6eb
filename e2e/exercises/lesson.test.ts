// A lesson of a school subject: its video, its questions and its web page.
import {expect, Screens, test} from '../fixtures';
import {atPage, choice, SUBMISSION, turnTo} from './exercises';

const COMPLETION = /^POST .*\/complete/;

test('each answered page sends its own mark once, also while the one before is under way', async ({
  app,
  page,
}) => {
  const serveMarks = await app.calls.hold(COMPLETION);
  await app.openScreen(Screens.MultiplePracticeLayout);
  await app.see('Bài giảng');
  await app.calls.none('GET /exercises/');
  await app.press('Tiếp tục');
  await choice(app, '3 quả').click();
  await app.press('Kiểm tra');
  await atPage(app, 3);
  await choice(app, '6').click();
  await app.press('Kiểm tra');
  await atPage(app, 4);
  const words = page.getByRole('group', {name: 'Các từ để chọn'});
  for (const name of ['2', '4', '5', '7', '9']) await words.getByRole('button', {name}).click();
  await app.press('Nộp bài');
  await expect(app.button('Nộp bài')).toBeHidden();
  await app.calls.sent(COMPLETION, 3);
  serveMarks();

  expect(await app.calls.answered(COMPLETION, 3)).toMatchObject({status: 1});
  expect(app.calls.all(COMPLETION).map(({path, body}) => [path, body.mark])).toEqual([
    ['/api/practices/7101001/complete', 100],
    ['/api/practices/7101002/complete', 0],
    ['/api/practices/7101003/complete', 100],
  ]);
  expect(app.calls.all(SUBMISSION).map(({body}) => body.detail)).toEqual([
    [{id: 5301, submit: '3 quả'}],
    [{id: 71001, submit: '6'}],
    [{id: 71021, submit: '2 4 5 7 9'}],
  ]);
});

test('a question whose load was overtaken is read again on its page', async ({app}) => {
  const serveQuestion = await app.calls.hold('GET /exercises/7101001');
  await app.calls.refuse('POST /play', {msg: 'Trial'});
  await app.openScreen(Screens.MultiplePracticeLayout);
  await app.see('Bạn chưa có quyền học thử video này!');
  await app.press('OK');
  await turnTo(app, 2);
  await turnTo(app, 3);
  await app.see('Số nào lớn nhất?');
  serveQuestion();
  await turnTo(app, 2);
  await expect(choice(app, '3 quả')).toBeVisible();
  expect(app.calls.all('GET /exercises/7101001')).toHaveLength(2);
});

test('the web page knows the user, stops its sound when it is left, and hands the lesson in', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.MultiplePracticeLayout);
  await turnTo(app, 2);
  await choice(app, '3 quả').click();
  await turnTo(app, 5);
  const frame = page.frameLocator('iframe');
  await expect(frame.getByText(/^Nguyễn Thu Hà ơi/)).toBeVisible();
  const sound = frame.locator('audio');
  await sound.evaluate((audio: HTMLAudioElement) => Object.assign(audio, {loop: true}).play());
  await turnTo(app, 4);
  await expect(sound).toHaveJSProperty('paused', true);

  await turnTo(app, 5);
  await app.press('Tiếp tục');
  await expect(app.button('Nộp bài')).toBeHidden();
  expect((await app.calls.sent(COMPLETION)).body.mark).toBe(100);
  expect((await app.calls.sent(SUBMISSION)).body.detail).toEqual([{id: 5301, submit: '3 quả'}]);
});
