// The card of a post: what is written from it, and its menu.
import {type App, expect, test} from '../fixtures';

/**
 * A locator and not a button already found: it is looked up at each tap, also after the card has
 * been drawn again.
 */
const menuButton = (app: App, card: string) =>
  app.sample(card).getByRole('button', {name: 'Tuỳ chọn khác'}).first();

test('a comment with a photo leads the card at once, and goes when it can not be sent', async ({
  app,
  page,
  service,
}) => {
  const person = await service.newUser();
  const comment = 'POST /v1/posts/3001/comment?';
  // Held from before the comment is written, so that everything up to answer() shows the card
  // while the service has not yet replied.
  const answer = await app.calls.hold(comment);
  await app.openGallery('WholePostCards', {as: person});
  const post = app.sample('With a photo');
  const own = post.getByText(person.name);
  const form = page.getByRole('dialog');
  // Opens the form from the card and fills it, but does not send, so that a photo can still be
  // added in between.
  async function write(text: string) {
    await app.tap(post.getByRole('button', {name: 'Viết bình luận'}));
    await form.getByRole('textbox').fill(text);
  }

  await write('Chào mẹ');
  const addPhoto = () => form.getByRole('button', {name: 'Chọn ảnh'}).click();
  await app.pickFiles(addPhoto, 'assets/imgs/logo.png');
  // A blob address belongs to the picture as chosen on the device, so the preview is there before
  // anything is sent.
  await expect(form.locator('img[src^="blob:"]')).toBeVisible();
  await form.getByRole('button', {name: 'Gửi bình luận'}).click();

  await expect(own).toBeVisible();
  const upload = await app.calls.sent('POST /image/upload');
  expect(upload.request.postData()).toMatch(/name="type"\s+question/);
  const bubble = post.getByRole('link', {name: 'Chào mẹ'});
  // The colour is read as a plain value while the reply is held; after answer() the bubble must
  // have another one, which tells a stored comment from a waiting one.
  const waiting = await bubble.evaluate(element => getComputedStyle(element).backgroundColor);
  answer();
  await expect(bubble.locator('img')).toBeVisible();
  await expect(bubble).not.toHaveCSS('background-color', waiting);
  // Comparing the whole list also proves that one request was sent. The pattern takes a bare file
  // name such as a-1.jpg; an address with slashes would not match.
  expect(app.calls.all(comment).map(({body}) => body)).toEqual([
    {answerContent: 'Chào mẹ', image: expect.stringMatching(/^[\w-]+\.\w+$/)},
  ]);
  await expect(post.getByText('29 bình luận')).toBeVisible();

  // Clears the calls recorded so far, so that the count of one further down is about the second
  // comment alone.
  app.calls.forget();
  await app.calls.fail(comment);
  // Failure and hold work together: the comment is first seen in the card, and disappears when the
  // failure is let through.
  const fail = await app.calls.hold(comment);
  await write('Lạc mất');
  await form.getByRole('button', {name: 'Gửi bình luận'}).click();
  await expect(post.getByText('Lạc mất')).toBeVisible();
  fail();
  await expect(post.getByText('Lạc mất')).toHaveCount(0);
  expect(app.calls.all(comment)).toHaveLength(1);
  // The writer's name is left once, on the first comment, so the failure took away its own comment
  // and nothing else.
  await expect(own).toHaveCount(1);
  await app.tap(post.getByRole('button', {name: 'Viết bình luận'}));
  // The text that could not be sent waits in the form when it is opened again, so she need not
  // type it a second time.
  await expect(form.getByRole('textbox')).toHaveValue('Lạc mất');
});

test('the menu of a post offers what fits, and does it', async ({app, page, context}) => {
  // Without these the test could not read back, further down, what the menu copied.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.openGallery('WholePostCards', {as: 'new'});
  // Starts from one entry that the menus here share, goes up to its parent and takes the buttons
  // in it, so the menu is compared as a whole and in order; an extra or missing entry fails.
  const entries = page
    .getByRole('button', {name: 'Chia sẻ bài viết'})
    .locator('xpath=..')
    .getByRole('button');
  /** Each entry begins with the glyph of its icon. */
  const offered = expect.poll(async () =>
    (await entries.allTextContents()).map(text => text.slice(1)),
  );
  async function openMenu(card = 'With a photo') {
    await app.tap(menuButton(app, card));
  }
  // Ends when the entry is gone, so that the next openMenu does not meet a menu that is still
  // closing.
  async function choose(name: string, outcome?: string) {
    const entry = page.getByRole('button', {name});
    await entry.click();
    if (outcome) await app.see(outcome);
    await expect(entry).toHaveCount(0);
  }
  const [lan, ...others] = [
    'Nguyễn Ngọc Lan',
    'Chia sẻ bài viết',
    'Sao chép liên kết',
    'Chặn người dùng này',
    'Ẩn bài viết này',
    'Báo cáo vi phạm',
  ];

  await openMenu();
  await offered.toEqual([`Theo dõi ${lan}`, `Nhắn tin với ${lan}`, ...others]);
  // Refused once: the first try reports the failure and the menu goes on offering to follow; the
  // second try succeeds.
  await app.calls.refuse('POST /follow?', {times: 1});
  await choose(`Theo dõi ${lan}`, 'Theo dõi thất bại');
  await openMenu();
  await choose(`Theo dõi ${lan}`, `Đã theo dõi ${lan}`);
  const follows = app.calls.all('POST users/2/follow').map(({body}) => body);
  // The first of the two requests is the refused one, so slice(1) leaves the one that was
  // accepted.
  expect(follows.slice(1)).toEqual([{userId: 2, isFollow: 1}]);
  await openMenu();
  await offered.toEqual([`Huỷ theo dõi ${lan}`, `Nhắn tin với ${lan}`, ...others]);

  await choose('Sao chép liên kết', 'Đã sao chép link!');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/\/post\/3001$/);

  await openMenu();
  await choose('Báo cáo vi phạm');
  // The ampersand is there on purpose: the note travels in the query, and unless it is encoded,
  // the note would end at 'Bán hàng '.
  await page.getByRole('textbox', {name: 'Mô tả thêm'}).fill('Bán hàng & lừa đảo');
  await app.press(/Gửi đi/i);
  await app.see('Báo cáo vi phạm thành công!');
  expect((await app.calls.sent('reports')).query).toEqual({
    objectType: 'question',
    objectId: '3001',
    note: 'Bán hàng & lừa đảo',
  });

  await openMenu();
  await choose('Ẩn bài viết này');
  expect(await app.calls.answered('POST /hide')).toMatchObject({status: 1});
  expect(app.calls.all('POST posts/3001/hide').map(({body}) => body)).toEqual([
    {questionId: 3001, appId: '13', version: 2},
  ]);

  await openMenu('Of the signed-in user');
  // On her own post there is nobody to follow, write to or block: of the five common entries four
  // remain, and deleting comes last.
  await offered.toEqual([...others.filter(entry => !entry.startsWith('Chặn')), 'Xóa']);
});

test('a double tap opens the menu, and does not close it again', async ({app, page}) => {
  await app.openGallery('WholePostCards', {as: 'new'});
  const report = page.getByRole('button', {name: 'Báo cáo vi phạm'});
  // The second tap of the pair falls where the menu has just opened, and must neither close it nor
  // choose from it.
  await app.finger.doubleTap(menuButton(app, 'With a photo'), () => expect(report).toBeVisible());
  // A menu that is on its way out takes no further tap.
  await report.click();
  await expect(page.getByRole('textbox', {name: 'Mô tả thêm'})).toBeVisible();
});
