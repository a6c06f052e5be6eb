// The questions about a practice, their answers, the review of a test, and sharing.
import {type App, expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../support/scrollUntil';

/**
 * Every post made by many() belongs to this user, so a post by "me" stands out as the signed-in
 * account's own. The two deletion journeys hold such a post to reach its delete option.
 */
const lan = {id: 2, name: 'Trần Ngọc Lan'};
const me = {id: 1, name: 'Nguyễn Thu Hà'};
const SEND = /^POST .*\/comment/;
/**
 * Ids and texts run together from the given start: many(5, 20) gives ids 20 to 24 with the texts
 * "Lời 20" to "Lời 24". A test can therefore overlap two pages on purpose and tell every question
 * by its text.
 */
const many = (count: number, from: number) =>
  Array.from({length: count}, (_, index) => ({
    id: from + index,
    user: lan,
    content: `Lời ${from + index}`,
  }));

/**
 * Types key by key into the last textbox of the document and presses send, without waiting for the
 * outcome. Callers must check the result themselves, which lets them look at the screen while the
 * call is still held.
 */
async function write(app: App, text: string) {
  await app.page.getByRole('textbox').last().pressSequentially(text);
  await app.press('Gửi bình luận');
}

async function chooseFromMenu(app: App, text: string, option: string) {
  await app.finger.hold(app.text(text), () => app.see(option));
  await app.press(option);
}

test('questions come page by page, and a repeated one shows once', async ({app}) => {
  // The two pages overlap in id 20: ids 1 to 20, then 20 to 24. That makes 25 records but 24
  // different questions, which agrees with numberPost.
  await app.calls.answer('q_a?limit=20&offset=0', {posts: many(20, 1), numberPost: 24});
  await app.calls.answer('q_a?limit=20&offset=20', {posts: many(5, 20), numberPost: 24});
  await app.openScreen(Screens.CommentaryPostShowcase);
  await app.see('Hỏi đáp (24)');
  // Reaching the last question proves that the second page has been merged. Counting "Lời 20" any
  // earlier would pass before its duplicate had arrived.
  await scrollUntil(app, app.text('Lời 24'));
  await expect(app.text('Lời 20')).toHaveCount(1);
});

test('a practice with many questions shows its last one too', async ({app}) => {
  await app.openScreen(Screens.CommentaryPostShowcase, {objectId: 410010, objectType: 'practice'});
  // With 20 questions to a page, 22 leave two for a second page, so the last one can only appear
  // after a call with offset 20.
  await app.see('Hỏi đáp (22)');
  await scrollUntil(app, app.text(/^Anh trai ba tuổi/));
  await app.calls.sent('q_a?limit=20&offset=20');
});

test('a deleted question is no longer counted, and the next page skips none', async ({app}) => {
  // Her own question and 19 others fill the first page of 20, and numberPost 21 leaves one more on
  // the service. After the deletion 19 are loaded, and the remaining question has moved up to
  // offset 19. Asking from offset 20 would skip it, so only offset 19 is answered with "Lời 20".
  const posts = [{id: 100, user: me, content: 'Của em'}, ...many(19, 1)];
  await app.calls.answer('q_a?limit=20&offset=0', {posts, numberPost: 21});
  await app.calls.answer('q_a?limit=20&offset=19', {posts: many(1, 20)});
  // The word boundaries keep the pattern from matching a longer number that merely contains 100.
  await app.calls.answer(/^DELETE .*\b100\b/, {});
  await app.openScreen(Screens.CommentaryPostShowcase);
  await chooseFromMenu(app, 'Của em', 'Xóa');
  await app.see('Hỏi đáp (20)');
  await scrollUntil(app, app.text('Lời 20'));
});

test('a deleted answer takes its replies out of the count', async ({app}) => {
  // The answer goes together with its three replies, so the count falls by four: 12 - 1 - 3 = 8.
  // Taking off the answer alone would leave 11.
  const own = {id: 500, user: me, content: 'Của em', numberReply: 3, replies: many(3, 501)};
  await app.calls.answer('/posts/7/comments?offset=0', [own]);
  await app.calls.answer('DELETE /comment/500', null);
  await app.openScreen(Screens.CommentShowcase, {post: {id: 7, numberComment: 12}});
  await chooseFromMenu(app, 'Của em', 'Xóa bình luận');
  await app.see('Bình luận (8)');
});

test('questions that cannot be read are not called none, and can be read again', async ({app}) => {
  const mend = await app.calls.cut('/q_a');
  await app.openScreen(Screens.CommentaryPostShowcase);
  await app.see('Hỏi đáp');
  await app.see('Viết bình luận...');
  // The calls must work again before the retry is pressed, or the second reading would fail like
  // the first. The number appears in the heading only after a successful reading.
  mend();
  await app.press('Thử lại');
  await app.see('Hỏi đáp (8)');
});

test('a new question stands first while it is uploaded, and then counts', async ({app, page}) => {
  await app.openScreen(Screens.CommentaryPostShowcase);
  await app.see('Hỏi đáp (8)');
  await app.press(/Viết bình luận/);
  await page.getByRole('textbox').last().fill('Con đạp ít có sao không ạ?');
  await page.getByRole('checkbox', {name: 'Mang thai', exact: true}).click();
  // The hold has to be in place before the press. Otherwise the service could answer at once and
  // the uploading state might be gone before it is seen.
  const answer = await app.calls.hold(/^POST \/api\/posts\?/);
  await app.press('Đăng');
  await app.see('Đang tải lên...');
  answer();
  // The count goes from 8 to 9 once the service has answered, and the question must still be there
  // after its uploading state ends.
  await app.see('Hỏi đáp (9)');
  await app.see('Con đạp ít có sao không ạ?');
  expect((await app.calls.sent(/^POST \/api\/posts\?/)).body).toMatchObject({
    questionableId: 310870,
    questionableType: 'practice',
  });
});

test('without the course, her picture leads to the editor and the field to the course', async ({
  app,
}) => {
  await app.openScreen(Screens.CommentaryPostShowcase, {
    objectId: 410010,
    objectType: 'practice',
    courseId: 41,
    courseStatus: 1,
  });
  // The second round shows that coming back from the editor leaves the button working, not just
  // that it works once.
  for (const _time of ['once', 'again']) {
    await app.press('Đặt câu hỏi');
    await app.see('Tạo bài viết');
    await app.pressBack();
  }
  await app.press('Đăng ký ngay để hỏi đáp cùng bác sỹ');
  await app.see('Đăng ký Khóa học giáo dục sớm');
});

test('a refused reply goes back into the form, and quick answers all arrive', async ({app}) => {
  await app.openScreen(Screens.CommentShowcase);
  await app.see('Bình luận (1)');
  // Only the first sending is refused. The later hold on the same pattern then covers the repeated
  // reply and the new comment.
  await app.calls.refuse(SEND, {times: 1});
  await app.button('Trả lời').first().click();
  await write(app, 'Cảm ơn bác sĩ');
  await app.see('Đã xảy ra lỗi, xin hãy thử comment lại sau!');
  await app.see('Bình luận (1)');

  // Both answers are held back, so the counts 2 and 3 below come from the page itself and not from
  // the service.
  const answer = await app.calls.hold(SEND);
  // Nothing is typed before this press. It can send the reply only because the refused text, and
  // the answer it belongs to, were put back into the form.
  await app.press('Gửi bình luận');
  await app.see('Bình luận (2)');
  await write(app, 'Em cũng muốn hỏi');
  await app.see('Bình luận (3)');
  // Three calls are expected: the refused one, its repeat and the second comment. The last two are
  // both under way before either is answered, so the second didn't wait for the first.
  await app.calls.sent(SEND, 3);
  answer();
  await app.calls.answered(SEND, 3);
  // The calls come in the order of sending. An equal body shows that the repeat kept both the text
  // and the parent. The third body has no answerParentId, because a sent reply must not leave its
  // target behind for the next comment.
  const [refused, reply, own] = app.calls.all(SEND).map(({body}) => body);
  expect(reply).toEqual(refused);
  expect(reply.answerParentId).toBeGreaterThan(0);
  expect(own.answerParentId).toBeUndefined();
  await app.events.logged('post_comment');
});

test('a guest who answers is led to the sign-in, and nothing is sent', async ({app}) => {
  await app.openScreen(Screens.CommentShowcase, undefined, {as: 'guest'});
  await app.see('Bình luận (1)');
  await write(app, 'Cảm ơn bác sĩ');
  await expect(app.page.getByRole('textbox', {name: 'Nhập số điện thoại'})).toBeVisible();
  // This comes after the sign-in is visible. Checked right after the press, it would pass before
  // the app had had time to send anything.
  await app.calls.none(SEND);
});

test('a finished test is gone through question by question', async ({app}) => {
  const question = (id: number) => ({
    id,
    type: 1,
    problem: `Đề bài ${id}`,
    formatSolution: {choices: ['Có', 'Không'], answer: 'Có'},
  });
  await app.calls.answer('exerciseUserLogs/7/detail', {exercise: {items: [1, 2].map(question)}});
  await app.openScreen(Screens.PracticeResults, {isShowResult: true, resultLog: {id: 7}});
  // Each problem is looked for in the viewport and not just in the document, so a neighbouring
  // question that is rendered off the screen doesn't satisfy the check.
  await expect(app.text(/Đề bài 1/)).toBeInViewport();
  await app.press('Tiếp tục');
  await expect(app.text(/Đề bài 2/)).toBeInViewport();
  await app.tap(app.button('Kết thúc').last());
  await expect(app.text(/Đề bài/)).toHaveCount(0);
});

test('a card is shared as a picture with a text', async ({app, page}) => {
  await app.openScreen(Screens.SharePractice);
  // The first press is made with an empty field and must bring the request for a text. The same
  // button submits later, once the field is filled.
  await app.press('Chia sẻ ngay');
  await app.see('Vui lòng nhập nội dung chia sẻ!');
  const field = page.getByPlaceholder('Viết chia sẻ của bạn ...');
  await field.fill('Tuần này chăm lắm');
  // What a keyboard leaves of a small phone.
  await page.setViewportSize({width: 390, height: 308});
  // A ratio of 1 demands that the whole element is visible. Field and button must both fit into
  // the 308 pixels of height that are left, or she couldn't see what she writes or send it.
  await expect(field).toBeInViewport({ratio: 1});
  await expect(app.button('Chia sẻ ngay')).toBeInViewport({ratio: 1});
  await app.press('Chia sẻ ngay');
  await app.events.logged('stats_share_submit', {course_id: '31', lesson_id: '0'});
  const {body} = await app.calls.sent(/^POST \/api\/posts\?/);
  expect(body).toMatchObject({type: 11, desc: 'Tuần này chăm lắm', topicId: [201]});
});
