// The points for what she has learned, on a line that loses answers and beyond the end of a sign-in.
import {type App, expect, test} from '../fixtures';
import {signInWithCode} from '../support/signIn';

/**
 * The id must be digits between the kind and /complete, so this matches a call like "POST
 * …/lessons/12/complete" but not the later CLAIM, whose path carries no id.
 */
const COMPLETION = /^POST .*\/(practices|lessons)\/\d+\/complete/;
const CLAIM = 'POST loyalty/complete';
const SUBMIT_FAILED = /^Đã xảy ra lỗi khi nộp bài!/;

/**
 * The clock is installed before the application opens, so the timers its pages start are already
 * under the test's control; fastForward in the article entry depends on this.
 */
async function openCourse(app: App, course: RegExp) {
  await app.page.clock.install();
  await app.open();
  await app.pressTab('Học tập');
  await app.press(course);
}

/**
 * Each entry finishes one kind of content by its own gesture: leaving the practice, saying so
 * after the sudoku, or staying with the article. The keys become the beginnings of the test titles
 * below.
 */
const COMPLETE = {
  async 'a practice'(app: App) {
    await openCourse(app, /Thai giáo 280 ngày.*VÀO HỌC/);
    await app.press(/Ba bản nhạc nhẹ/);
    await app.see('Bài nhạc hôm nay:');
    await app.pressBack();
  },
  async 'a sudoku'(app: App) {
    await openCourse(app, /Thai giáo 280 ngày.*VÀO HỌC/);
    await app.press(/Ghép số vui/);
    await app.pressBack();
    await app.press('Đã hoàn thành');
  },
  async 'an article'(app: App) {
    await openCourse(app, /Chăm sóc bé sơ sinh.*VÀO HỌC/);
    await app.press('Chăm sóc rốn');
    await app.see('Giữ rốn khô và thoáng');
    // The article is completed by time alone, so the clock jumps 31 seconds, and the call has to
    // go out before the way back is taken.
    await app.page.clock.fastForward(31_000);
    await app.calls.sent(COMPLETION);
    await app.pressBack();
  },
};

for (const [what, complete] of Object.entries(COMPLETE)) {
  test(`${what} whose completion is taken, and the answer lost, earns its points`, async ({
    app,
  }) => {
    // The service receives and records the completion, but the page sees a broken connection. Such
    // a loss must not be reported as a failure.
    await app.calls.intercept(COMPLETION, route => route.fetch().then(() => route.abort()), {
      times: 1,
    });
    await complete(app);
    await app.see('+10 điểm thưởng');
    await expect(app.text(SUBMIT_FAILED)).toHaveCount(0);
    // One call proves that the points came by way of the claim and not by completing a second
    // time.
    expect(app.calls.all(COMPLETION)).toHaveLength(1);
  });

  test(`${what} whose completion is refused claims nothing, at the next start either`, async ({
    app,
  }) => {
    await app.calls.refuse(COMPLETION);
    await complete(app);
    await app.see(SUBMIT_FAILED);
    // Opening again is the next start, when a claim left on the device would be sent.
    await app.open();
    await app.calls.none(CLAIM);
  });
}

test('a completion that is never answered earns its points at the next start', async ({app}) => {
  // The route is never fulfilled, so the page waits on without an answer, while the promise
  // settles once the service has answered. Awaiting it before the restart makes sure that there is
  // something to claim.
  const taken = new Promise<unknown>(resolve =>
    app.calls.intercept(COMPLETION, route => resolve(route.fetch())),
  );
  await COMPLETE['a sudoku'](app);
  await taken;
  await app.calls.none(CLAIM);
  await app.open();
  expect(await app.calls.answered(CLAIM)).toMatchObject({data: {points: 10, totalPoints: 1250}});
});

test('points that meet an ended sign-in are hers once she has signed in again', async ({
  app,
  service,
}) => {
  // Both the claim and the renewal of the sign-in get 401 until restore is called, so the session
  // can't be mended quietly.
  const restore = await app.calls.fail(/loyalty\/complete|sso\/backward/, {status: 401});
  await COMPLETE['a practice'](app);
  await app.see('Phiên đăng nhập đã hết hạn');
  await restore();
  await app.press('Đăng nhập');
  await signInWithCode(app, service, '0900000001');
  // The first answer to the claim was the 401, so the second is the one that carries the points:
  // 1240 and 10 make 1250.
  expect(await app.calls.answered(CLAIM, 2)).toMatchObject({data: {points: 10, totalPoints: 1250}});
});
