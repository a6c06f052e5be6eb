// A cheap phone closes the application by itself. What its user has made is there at the next start.
import {fieldOf as messageField, SEND, write} from '../chat/chat';
import {atPage, choice} from '../exercises/exercises';
import {type App, expect, test} from '../fixtures';
import {REVIEW} from '../products/product';
import {seeHome, seeSignIn, signInWithCode} from '../support/signIn';
import {backTo, fieldOf, openTab} from './steps';

/**
 * One answer for each page of the test, in order: '3' goes on page 1, '1' on page 2 and '2' on
 * page 3. The same list gives the clicks before the restart and the checked choices expected after
 * it.
 */
const ANSWERS = ['3', '1', '2'];
const COMMENTS = ['Nhà em cũng thế', 'Cố lên chị nhé'];
const MESSAGE = 'Chị ơi cho em hỏi';
const PRAISE = 'Váy mềm, mặc rất mát';

const commentField = (app: App) => fieldOf(app, 'Bình luận...');
const reviewField = (app: App) => fieldOf(app, 'Đánh giá của bạn');

/**
 * The button may bear either name, and the anchors keep out longer names that merely contain one
 * of them.
 */
const openPost = (app: App) => app.tap(app.button(/^(Bình luận|Trả lời)$/).first());

async function openChat(app: App) {
  await app.button('Trần Ngọc Lan').first().click();
  await app.press('Nhắn tin');
}

/**
 * Undoes openChat step by step: the chat lies over the member's page, and that page over the feed.
 * Each step names what must show underneath.
 */
async function leaveChat(app: App) {
  await backTo(app, 'Nhắn tin');
  await backTo(app, 'Viết bài');
}

/**
 * Ends only when page 1 is there, so both loops over ANSWERS can begin with index 0 as page 1.
 */
async function openTest(app: App) {
  await openTab(app, 'Học tập');
  await app.press(/Toán lớp 1/);
  await app
    .button(/^Kiểm tra/)
    .last()
    .click();
  await app.press('Bắt đầu');
  await atPage(app, 1);
}

test('what was under way or refused outlives a closed application, for its writer alone', async ({
  app,
  page,
  service,
}) => {
  test.slow();
  const next = await service.newUser();
  await service.post('/api/users/finishOnboarding', {}, next);
  // These rules come before the application opens and cover both cases of the title: comments and
  // the review stay under way, while the message is refused.
  await app.calls.hold(/^POST .*\/comment/);
  await app.calls.refuse(SEND);
  await app.calls.hold(REVIEW);
  await app.open();

  await openTest(app);
  for (const [index, answer] of ANSWERS.entries()) {
    await atPage(app, index + 1);
    await choice(app, answer).click();
    await app.press('Tiếp tục');
  }
  // The reload stands for the phone closing the application. The test has not been handed in, so
  // its answers exist nowhere but in what was kept.
  await page.reload();

  await openPost(app);
  for (const text of COMMENTS) {
    await commentField(app).fill(text);
    await app.press('Gửi bình luận');
    await app.see(text);
  }
  await backTo(app, 'Viết bài');
  await openChat(app);
  await write(app, MESSAGE);
  // Leaving only after the refusal shows makes sure that the message has failed, and is not still
  // on its way.
  await app.see('Không gửi được tin nhắn!');
  await leaveChat(app);
  await openTab(app, 'Mua sắm');
  await page.getByRole('radio', {name: '5 sao'}).click();
  await reviewField(app).fill(PRAISE);
  await app.press('Gửi đánh giá');
  // Without this wait the reload could come before the review was ever sent, and the case of a
  // request under way would go untested.
  await app.calls.sent(REVIEW);
  await page.reload();

  await openPost(app);
  // The unsent comments come back into the one field in the order of writing. Emptying it of 'Nhà
  // em cũng thế' has to bring up 'Cố lên chị nhé'.
  for (const text of COMMENTS) {
    await expect(commentField(app)).toHaveValue(text);
    await commentField(app).fill('');
  }
  await backTo(app, 'Viết bài');
  await openChat(app);
  await expect(messageField(app)).toHaveValue(MESSAGE);
  await leaveChat(app);
  await openTab(app, 'Mua sắm');
  await expect(reviewField(app)).toHaveValue(PRAISE);
  await app.press('Đóng');
  await openTest(app);
  for (const [index, answer] of ANSWERS.entries()) {
    await atPage(app, index + 1);
    await expect(choice(app, answer)).toBeChecked();
    await app.press('Tiếp tục');
  }
  await page.reload();

  await openTab(app, 'Cá nhân');
  await app.press('Đăng xuất');
  await seeSignIn(app);
  await signInWithCode(app, service, next.phone);
  await seeHome(app);
  await openChat(app);
  await expect(messageField(app)).toHaveValue('');
  // The three texts become one pattern of alternatives, so a single look at the kept data covers
  // them. The comments are not among them, since their field was emptied after the first restart.
  expect(await app.kept()).not.toMatch(new RegExp([MESSAGE, PRAISE, 'attempt at'].join('|')));
});
