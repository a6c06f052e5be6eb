// Taking an exercise or a test, from its row to the stored attempt.
import {expect, Screens, test} from '../fixtures';
import {answer, aQuiz, atPage, choice, handInUnfinished, SUBMISSION, turnTo} from './exercises';

const QUIZ = 'GET /exercises/';
const FAMILY = {exerciseId: 5201, exerciseType: 1, courseId: 52};

test('a row starts its exercise, and then leads to the result', async ({app, page}) => {
  await app.calls.answer(QUIZ, aQuiz());
  await app.openScreen(Screens.Exercises);
  const row = page.getByRole('group', {name: /\(2\)$/});
  await row.getByRole('button', {name: 'Bắt đầu'}).click();
  await app.events.logged('test_start', {test_id: '902', test_type: '1', course_id: '9'});
  expect((await app.calls.sent(QUIZ)).query).toHaveProperty('osName');

  await expect(app.button('Kiểm tra')).toBeDisabled();
  await choice(app, 'đúng').click();
  await expect(choice(app, 'đúng')).toHaveCSS('border-color', 'rgb(33, 150, 83)');
  await expect(choice(app, 'sai')).toBeDisabled();
  await app.press('Kiểm tra');
  await app.calls.sent(/correct.*\.mp3/);
  for (const number of [2, 3]) {
    await atPage(app, number);
    await choice(app, 'sai').click();
    await expect(choice(app, 'đúng')).toHaveCSS('border-color', 'rgb(235, 87, 87)');
    await app.press('Kiểm tra');
  }

  const {data: log} = await app.calls.answered(SUBMISSION);
  await app.events.logged('test_submit', {test_id: '902', log_id: String(log.id)});
  expect(app.calls.all(SUBMISSION).map(({body}) => body.detail)).toEqual([
    [
      {id: 1, submit: 'đúng'},
      {id: 2, submit: 'sai'},
      {id: 3, submit: 'sai'},
    ],
  ]);
  await expect(row.getByRole('button', {name: 'Làm lại'})).toBeVisible();
  await row.getByRole('button', {name: 'Kết quả'}).click();
  await app.calls.sent(`GET /exerciseUserLogs/${log.id}`);
  await app.see('Điểm và Đáp án');
  await app.calls.none('/leaderboard');
});

test('a test whose time runs out under the dialog completes its practice once', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.calls.answer(QUIZ, aQuiz(2, 10));
  // A push message gives its numbers as texts.
  const props = {exerciseId: '3151', exerciseType: '2', courseId: '31', practiceId: '310865'};
  await app.openScreen(Screens.MultipleResourceLayout, props);
  await atPage(app, 1);
  await page.clock.fastForward('04:00');
  await app.openScreen(Screens.MultipleResourceLayout, props);
  await answer(app, 'Tiếp tục', ['đúng', 'sai', 'đúng']);
  await app.see('Kết thúc bài tập');
  await page.clock.fastForward('06:00');

  const completion = await app.calls.sent('POST /practices/310865/complete');
  expect([completion.query.mark, completion.request.postData()]).toEqual(['67', null]);
  await app.events.logged('practice_submit', {practice_id: '310865', percent_complete: '67'});
  await expect(app.text('Kết thúc bài tập')).toBeHidden();
  await expect(app.button('Nộp bài')).toBeHidden();
  expect(app.calls.all(SUBMISSION)).toHaveLength(1);
  expect(app.events.named('test_submit')).toEqual([]);
});

test('a test closes for a guest too when its time is up, and is handed in after her sign-in', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.calls.answer(QUIZ, aQuiz(2, 10));
  await app.openScreen(Screens.MultipleResourceLayout, FAMILY, {as: 'guest'});
  await choice(app, 'đúng').click();
  await page.clock.fastForward('10:00');
  await app.press('Bỏ qua');
  await expect(app.button('Nộp bài')).toBeHidden();

  await app.openScreen(Screens.MultipleResourceLayout, FAMILY, {as: 'known'});
  expect((await app.calls.sent(SUBMISSION)).body.detail).toEqual([{id: 1, submit: 'đúng'}]);
});

test('words that are still being scored are handed in too, also those of an earlier page', async ({
  app,
  page,
  service,
}) => {
  await service.post('/dev/speech', {scores: [80, 90]});
  const SCORE = 'POST /vendor/speech';
  const speaking = ['carrot', 'baby'].map((answer, id) => ({
    id: id + 4,
    type: 3,
    problem: answer,
    formatSolution: {answer},
  }));
  await app.calls.answer(QUIZ, {...aQuiz(2, 10), items: speaking});
  const serveScores = await app.calls.hold(SCORE);
  await app.openScreen(Screens.MultipleResourceLayout, FAMILY);
  await app.press('Bấm để luyện nói');
  await app.press('Hoàn thành');
  await turnTo(app, 2);
  await app.press('Bấm để luyện nói');
  await expect(app.button('Hoàn thành')).toBeVisible();
  await handInUnfinished(app);
  await app.calls.sent(SCORE, 2);
  await expect(page.getByRole('progressbar').last()).toBeVisible();
  await app.calls.none(SUBMISSION);
  serveScores();
  expect((await app.calls.sent(SUBMISSION)).body.detail).toMatchObject([
    {id: 4, submit: 'carrot'},
    {id: 5, submit: 'baby'},
  ]);
});

test('a score that comes on the next page counts, without a sound there', async ({
  app,
  service,
}) => {
  // So short a recording may hold no sound.
  await service.post('/dev/speech', {scores: [80]});
  const SCORE = 'POST /vendor/speech';
  const speaking = {type: 3, problem: 'carrot', formatSolution: {answer: 'carrot'}};
  await app.calls.answer(QUIZ, {...aQuiz(), items: [{...speaking, id: 4}, ...aQuiz().items]});
  const serveScore = await app.calls.hold(SCORE);
  await app.openScreen(Screens.MultipleResourceLayout, FAMILY);
  await app.press('Bấm để luyện nói');
  await app.press('Hoàn thành');
  await app.calls.sent(SCORE);
  await turnTo(app, 2);
  serveScore();
  await app.calls.answered(SCORE);
  await app.calls.none('.mp3');
  await turnTo(app, 1);
  await app.see('Đã ghi âm');
});

test('answers of every kind outlive the way back and a failed submission', async ({
  app,
  page,
  service,
}) => {
  await service.post('/dev/speech', {scores: [70]});
  await app.calls.cut(SUBMISSION, {times: 1});
  await app.openScreen(Screens.Exercises, {
    level: 'unit',
    unitId: 5201,
    courseId: 52,
    exerciseType: 1,
  });
  await app.press('Bắt đầu');
  await choice(app, 'father').click();
  await turnTo(app, 3);
  for (const name of ['This', 'is', 'my', 'mother.']) {
    await page
      .getByRole('group', {name: 'Các từ để chọn'})
      .getByRole('button', {name, exact: true})
      .click();
  }
  await turnTo(app, 4);
  await app.press('Bấm để luyện nói');
  await app.press('Hoàn thành');
  await app.see('70');
  await turnTo(app, 5);
  await page.getByRole('textbox').fill(' Sister! ');
  await app.goBack();
  await app.press('Bắt đầu');
  await handInUnfinished(app);
  await app.see('Nộp bài thất bại! Vui lòng thử lại sau');

  await app.press('Bắt đầu');
  await expect(choice(app, 'father')).toBeChecked();
  await handInUnfinished(app);
  const {data} = await app.calls.answered(SUBMISSION, 2);
  expect(data).toMatchObject({amountCorrect: 4, amountEmpty: 1, passed: true});
  const [first, second] = app.calls.all(SUBMISSION).map(({body}) => body.detail);
  expect(second).toEqual(first);
  expect(second[2].voiceResponse.response.textScore.qualityScore).toBe(70);
  expect(second[3].submit).toBe(' Sister! ');
  await expect(app.button('Kết quả')).toBeVisible();
});

test('a placement test goes to its course, and no answer sends nothing', async ({app}) => {
  const props = {exerciseId: 5290, exerciseType: '3', courseId: 52};
  await app.openScreen(Screens.MultipleResourceLayout, props);
  await app.press('Nộp bài');
  await app.press('Bỏ qua');
  await handInUnfinished(app);
  await expect(app.button('Nộp bài')).toBeHidden();
  await app.backAtRoot();

  await app.openScreen(Screens.MultipleResourceLayout, props);
  await choice(app, 'father').click();
  await handInUnfinished(app);
  expect(await app.calls.answered('POST /courses/52/placementTest/submit')).toMatchObject({
    status: 1,
  });
  expect(app.calls.all(/^POST .*(submit|exerciseUserLogs)/)).toHaveLength(1);
});

test('an exercise is called missing only when the service says so', async ({app}) => {
  await app.calls.refuse(QUIZ);
  await app.calls.cut(QUIZ, {times: 1});
  await app.openScreen(Screens.MultipleResourceLayout, FAMILY);
  await app.press('Thử lại');
  await app.see('Không tìm thấy thông tin bài học!');
  await app.press('Quay lại');
  await app.see('Cộng đồng');
});

test('a sound that is still loading when its page is swiped away never starts', async ({
  app,
  page,
}) => {
  await page.addInitScript(() => {
    const sounds: HTMLMediaElement[] = [];
    const {play} = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      sounds.push(this);
      return play.call(this);
    };
    Object.assign(window, {sounds});
  });
  const serveSound = await app.calls.hold('/clips/quiz/baby.mp3');
  await app.openScreen(Screens.MultipleResourceLayout, FAMILY);
  await turnTo(app, 2);
  await app.press('Bấm để nghe');
  await app.finger.swipe([340, 700], [40, 700]);
  await atPage(app, 3);
  serveSound();
  await page.waitForFunction('sounds[0].readyState >= 3');
  expect(await page.evaluate('[sounds[0].paused, sounds[0].currentTime]')).toEqual([true, 0]);
  await turnTo(app, 2);
  await expect(app.button('Bấm để nghe')).toBeVisible();
});

test('the field of a written answer stays in view when the keyboard takes its room', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.MultipleResourceLayout, FAMILY);
  await turnTo(app, 5);
  const field = page.getByRole('textbox');
  await field.click();
  await page.setViewportSize({width: 390, height: 360});
  await expect(field).toBeInViewport({ratio: 1});
});

test('a question about a question counts at once, and comes back when it fails', async ({
  app,
  page,
}) => {
  await app.calls.refuse('POST /api/posts?', {times: 1});
  await app.openScreen(Screens.MultipleResourceLayout, {
    exerciseId: 7101,
    exerciseType: 1,
    courseId: 71,
  });
  await choice(app, '3 quả').click();
  await app.see('1 người đã hỏi đáp');
  const ask = () => app.press('Để lại câu hỏi nếu bạn chưa hiểu đáp án');
  await ask();
  await page.getByRole('textbox').fill('Sao lại là ba?');
  await app.press('Gửi bình luận');
  await app.see('Đặt câu hỏi thất bại');
  await app.see('Hỏi đáp (1)');

  await ask();
  await expect(page.getByRole('textbox')).toHaveValue('Sao lại là ba?');
  await app.press('Gửi bình luận');
  await app.see('Đặt câu hỏi thành công');
  expect((await app.calls.sent('POST /api/posts?', 2)).body).toMatchObject({
    type: 2,
    groupId: 871,
    questionableId: 5301,
    questionableType: 'exercise_item',
    extraData: {courseId: 71, exerciseId: 7101, exerciseType: 1},
  });
  await app.press('Hỏi đáp (2)');
  await app.see('Sao lại là ba?');
  await app.see('Viết bình luận...');
});

test('a photo without words is not sent, and a question without a group has no box', async ({
  app,
  page,
}) => {
  const ASK = 'Để lại câu hỏi nếu bạn chưa hiểu đáp án';
  await app.calls.answer(QUIZ, aQuiz());
  await app.calls.answer('GET /extraData/exercise_item/1', {topics: [5], group_id: 9});
  await app.calls.answer('GET /extraData/exercise_item/2', {topics: [5]});
  await app.calls.answer('/q_a', {numberPost: 2, numberUser: 5});
  await app.openScreen(Screens.MultipleResourceLayout, FAMILY);
  await choice(app, 'đúng').click();
  await app.press(ASK);
  await app.pickFiles(() => app.press('Chọn ảnh'), 'assets/imgs/upgradePremium.jpg');
  await expect(app.button('Bỏ ảnh')).toBeVisible();
  await app.press('Gửi bình luận');
  await app.see('Vui lòng nhập nội dung câu hỏi!');
  await app.see('Hỏi đáp (2)');
  await app.calls.none('POST /api/posts?');

  await turnTo(app, 2);
  await choice(app, 'đúng').click();
  await app.calls.answered('GET /extraData/exercise_item/2');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(app.button(ASK)).toBeHidden();
});
