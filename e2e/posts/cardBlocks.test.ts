// The blocks of the post card, in the gallery: mentions, liking, and what a question was asked from.
import {atRest, expect, Screens, test} from '../fixtures';
import {tapPush} from '../support/push';

test('a mention opens whom it names, and a text is written with mentions', async ({app, page}) => {
  await app.openGallery('PostTexts', {as: 'new'});
  // The name in the locator matches a part of the link's name, while toHaveText asks for the full
  // text, path included.
  await expect(page.getByRole('link', {name: 'https://a.vn'})).toHaveText('https://a.vn/an-dam');
  await page.getByRole('link', {name: '@Z'}).click();
  await app.see('Không tìm được tag này!');
  await page.keyboard.press('Escape');

  const field = page.getByRole('textbox', {name: 'Bình luận...'});
  // Typed key by key, as the list of people to mention follows the word being written.
  await field.pressSequentially('Chào @la');
  await expect(page.getByText('Chào @la | @la')).toBeVisible();
  await app.press(/NHẮC ĐẾN LAN/i);
  await field.pressSequentially('nhé');
  // No space was typed before nhé: choosing the person put it in.
  await expect(field).toHaveValue('Chào @Ngọc Lan nhé');
  // The field shows the name, but the stored text keeps the id too, which is what a mention needs
  // to lead to a person.
  await expect(page.getByText('Chào @[Ngọc Lan]:user(2) nhé |')).toBeVisible();
  for (let letter = 0; letter < 5; letter++) await field.press('Backspace');
  await expect(field).toHaveValue('Chào ');

  await page.getByRole('link', {name: '@Lan'}).press('Enter');
  await app.reached(Screens.UserProfile);
});

test('a like shows at once, and is taken back when the service refuses it', async ({app}) => {
  const like = 'POST /v1/posts/3001/like';
  await app.openGallery('PostAttachments', {as: 'new'});
  const bar = app.sample('Statistic');
  // Takes the button under both of its names, Thích and Bỏ thích, so the locator still holds after
  // the like has changed the name.
  const heart = bar.getByRole('button', {name: /^(Bỏ t|T)hích$/});

  await heart.click();
  await expect(bar.getByText('10 thích')).toBeVisible();
  await app.see(/Đã thích/);
  // A refusal and a lost connection must end alike. Both functions are called here apart from
  // app.calls.
  for (const [index, spoil] of [app.calls.refuse, app.calls.cut].entries()) {
    await spoil(like);
    await app.tap(heart);
    // The successful like was request 1, so the two spoilt ones are requests 2 and 3.
    await app.calls.answered(like, index + 2);
    await expect(bar.getByText('10 thích')).toBeVisible();
  }
  // Both later requests say 0: after the first failure the like stood again, so the second tap
  // once more tried to take it away.
  expect(app.calls.all(like).map(({body}) => body.isLike)).toEqual([1, 0, 0]);
});

test('a question leads to its lesson, to the product to buy, or says that it is gone', async ({
  app,
  page,
}) => {
  await app.openGallery('PostAttachments', {as: 'new'});
  const gallery = page.getByText('PostAttachments');
  const open = (name: string) =>
    app.tap(app.sample(`CommentaryContent, ${name}`).getByRole('button'));
  // The end of the pattern keeps out longer ids such as 51010 and paths below the lesson.
  const lesson = /^GET \/api\/lessons\/5101(\?|$)/;

  for (const _visit of ['first', 'second']) {
    await open('a lesson');
    await expect(gallery).toBeHidden();
    await app.goBack();
    await expect(gallery).toBeVisible();
    // The second visit must not need the service.
    await app.calls.answered(lesson);
    // Set at the end of the first round, after the lesson has been answered; in the second round a
    // new request would hang, so the lesson opens from what the app already has.
    await app.calls.hold(lesson);
  }

  await open('a practice that is gone');
  await app.see('Bạn không thể xem nội dung này!');
  await open('a lesson for sale');
  await expect(gallery).toBeHidden();
});

test('a lesson that comes late leaves her with what she reads by then', async ({
  app,
  page,
  service,
}) => {
  await app.openGallery('PostAttachments');
  const lesson = /^GET \/api\/lessons\/5101(\?|$)/;
  // The order matters: the lesson is asked for, the notification opens a post, and the late answer
  // comes only after that.
  const answer = await app.calls.hold(lesson);
  await app.tap(app.sample('CommentaryContent, a lesson').getByRole('button'));
  await app.calls.sent(lesson);
  await tapPush(app, service, 1, {url: '?action=comment&post_id=3009'});
  await app.reached(Screens.PostDetail);
  answer();
  await app.calls.answered(lesson);
  // Lets the app settle first; otherwise the check could pass just before a late move to the
  // lesson.
  await atRest(page);
  await expect(page.getByRole('textbox', {name: 'Bình luận...'})).toBeVisible();
});
