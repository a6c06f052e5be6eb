// Posts on a line that loses answers, and on a phone that closes the application.
import {deferred} from '@/testing/builders';
import {type App, expect, test} from '../fixtures';

const NEW_POST = /^POST \/api\/posts\?/;
const RETRY = 'Tải lên thất bại. Bấm để thử lại!';
const PHOTO = {source: 'Chọn từ thư viện ảnh', file: 'service/data/media/icons/avocado.webp'};
const VIDEO = {source: 'Chọn từ thư viện video', file: 'service/data/media/clips/bath.mp4'};

const field = ({page}: App) => page.getByRole('textbox', {name: 'Nhập nội dung bài viết'});
const shown = (app: App, text: string) => app.text(text).filter({visible: true});

/**
 * Goes from the feed through the editor to sending, without waiting for the outcome, so that a
 * test can start the next post while this one is still under way.
 */
async function post(app: App, text: string, media?: {source: string; file: string}) {
  await app.press('Viết bài');
  await field(app).fill(text);
  await app.page.getByRole('checkbox', {name: 'Mang thai', exact: true}).click();
  if (media) {
    await app.press('Thêm ảnh hoặc video');
    await app.pickFiles(() => app.press(media.source), media.file);
    await expect(app.button(media.source)).toHaveCount(0);
  }
  await app.press('Đăng');
}

test('a post whose line breaks is not taken for the next one, which has just arrived', async ({
  app,
}) => {
  // Two gates set the order: arrival opens when the service has the second post, answer when the
  // application may hear of it.
  const [arrival, answer] = [deferred<void>(), deferred<void>()];
  const mend = await app.calls.intercept(NEW_POST, async route => {
    // The first post is never passed on, and its line breaks only after the second has reached the
    // service. A check for whether the first had arrived then finds a new post by the same user,
    // which must not be mistaken for it.
    if (route.request().postDataJSON().desc === 'Bài thứ nhất') {
      await arrival.promise;
      return route.abort();
    }
    const response = await route.fetch();
    arrival.resolve();
    await answer.promise;
    await route.fulfill({response});
  });
  await app.open('/');
  await post(app, 'Bài thứ nhất');
  await app.calls.sent(NEW_POST);
  await post(app, 'Bài thứ hai');
  await app.see(RETRY);
  answer.resolve();
  await app.see('Đã tải lên bài viết');

  mend();
  await app.press(RETRY);
  await expect(app.text(RETRY)).toHaveCount(0);
  // Had the second been taken for the first, the first would be missing here. Had either been sent
  // twice, it would be counted twice.
  for (const text of ['Bài thứ nhất', 'Bài thứ hai']) {
    await expect(shown(app, text)).toHaveCount(1);
  }
});

test('what was waiting when the application closed is offered again, unless it had arrived', async ({
  app,
}) => {
  await app.open('/');
  // Three posts are left in three states: one failed with its video, one on its way that the
  // service hasn't seen, and one that arrived without the application knowing.
  await app.calls.cut(NEW_POST, {times: 1});
  await post(app, 'Con tập tắm', VIDEO);
  await app.see(RETRY);
  await app.calls.hold(NEW_POST, {times: 1});
  await post(app, 'Bài đang gửi');
  // The second request must be caught by the hold before the next handler is set up, since a newer
  // route would take it first.
  await app.calls.sent(NEW_POST, 2);
  const arrival = deferred<unknown>();
  // The request is carried out but its answer is not handed on, so the service has the post while
  // the application goes on waiting.
  await app.calls.intercept(NEW_POST, route => route.fetch().then(arrival.resolve), {times: 1});
  await post(app, 'Bài đã đến', PHOTO);
  await arrival.promise;

  await app.open('/');
  await app.see('Đã tải lên bài viết');
  await app.see(RETRY);
  await app.press(RETRY);
  await expect(app.text(RETRY)).toHaveCount(0);
  await expect(shown(app, 'Bài đang gửi')).toHaveCount(1);
  // Three first attempts and one retry make four. A fifth would mean that the post which had
  // arrived was sent again.
  expect(app.calls.all(NEW_POST)).toHaveLength(4);

  // A browser has dropped the film, so she gets the text to choose it again.
  await app.press('Viết bài');
  await expect(field(app)).toHaveValue('Con tập tắm');
});

test('what stays unsent goes back to the editor, and a second tab leaves it to the first', async ({
  app,
}) => {
  const toast = app.text('Không thể tải lên Vemalo').first();
  await app.open('/');
  // No limit is given, so the line stays cut through both reopenings below, and neither post can
  // get away by itself.
  await app.calls.cut(NEW_POST);
  await post(app, 'Con tập lật', PHOTO);
  await post(app, 'Không gửi được');
  await expect(app.text(RETRY)).toHaveCount(2);

  const tab = await app.page.context().newPage();
  await tab.goto(app.page.url());
  // The feed has to be there before the missing post means anything, because a page that is still
  // loading doesn't show it either.
  await expect(tab.getByText('Bài giảng hôm nay')).toBeVisible();
  await expect(tab.getByText('Không gửi được')).toHaveCount(0);
  await tab.close();

  // A browser drops the photo with its page, so only the other post can be sent as it is.
  await app.open('/');
  await expect(toast).toBeVisible();
  await app.see(RETRY);
  await app.press('Viết bài');
  await expect(field(app)).toHaveValue('Con tập lật');
  // Emptying the field gives up the returned text, so the editor is free for the other post.
  await field(app).fill('');

  // The post without a photo was offered for a retry after the first reopening and left alone.
  // After this one it is no longer offered in the feed, and its text waits in the editor.
  await app.open('/');
  await expect(toast).toBeVisible();
  await expect(app.text(RETRY)).toHaveCount(0);
  await app.press('Viết bài');
  await expect(field(app)).toHaveValue('Không gửi được');
});
