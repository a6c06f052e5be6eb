import {type App, expect, Screens, test} from '../fixtures';

const SUBMIT = 'POST /submitAnswer';
const FAILURE = 'Đã xảy ra lỗi khi gửi kết quả bài học, vui lòng thử lại sau!';
const HANDED_IN = /^Hồ sơ cùa mẹ đã được cập nhật thành công/;
const GAME = 'Chơi game Sudoku';
const DOCTOR = 'KẾT NỐI BÁC SĨ';

const posted = (app: App) => app.calls.all(SUBMIT).map(({body}) => body.dataAnswer);
const choose = (app: App, name: string) => app.tap(app.page.getByRole('radio', {name}));
const doneMarks = (app: App) => app.page.getByRole('img', {name: 'Đã hoàn thành'});
const confirm = (app: App, name: string) =>
  app.tap(app.page.getByRole('dialog').getByRole('button', {name}));

async function openFromTimeline(app: App, title: string) {
  await app.openScreen(Screens.CourseOnboarding, {courseId: 31});
  await app.press(new RegExp(`^${title}`));
}

test('a survey is posted page by page, and whole at the end, also after a refusal', async ({
  app,
  page,
}) => {
  await openFromTimeline(app, 'Hồ sơ sức khỏe');
  await app.pressTab('2');
  await choose(app, 'Trái cây');
  await app.pressTab('1');
  await choose(app, 'Lần thứ hai');
  await choose(app, 'Lần đầu tiên');
  await app.press('TIẾP TỤC');
  await choose(app, 'Rau xanh');
  await app.calls.answered(SUBMIT, 2);
  const release = await app.calls.hold(SUBMIT, {times: 1});
  await app.pressTab('5');
  await page.getByRole('textbox').fill('Mẹ hay bị chuột rút');
  await app.calls.sent(SUBMIT, 3);

  await app.calls.refuse(SUBMIT, {times: 1});
  await app.press('HOÀN THÀNH');
  await app.events.logged('assignment_submit', {id: '3101', type: '1'});
  // The final post waits for the one that is still under way.
  expect(posted(app)).toEqual([
    [{surveyQuestionId: 31011, answer: 2}],
    [{surveyQuestionId: 31010, answer: 1}],
    [{surveyQuestionId: 31011, answer: 1}],
  ]);
  release();
  await app.see(FAILURE);
  await expect(app.text(HANDED_IN)).toHaveCount(0);
  await app.press('OK');

  await app.press('HOÀN THÀNH');
  await app.see(HANDED_IN);
  await confirm(app, 'TIẾP TỤC');
  await expect(doneMarks(app)).toHaveCount(1);
  await app.see('Năm phút mỗi tối để con quen giọng mẹ');
  const all = [
    {surveyQuestionId: 31011, answer: 1},
    {surveyQuestionId: 31010, answer: 1},
    {surveyQuestionId: 31014, answer: 'Mẹ hay bị chuột rút'},
  ];
  expect(posted(app).slice(3)).toEqual([all, all]);
});

test('a swipe and leaving both send the answer just given, and keep it', async ({app, page}) => {
  await openFromTimeline(app, 'Hồ sơ sức khỏe');
  await choose(app, 'Lần thứ ba');
  await app.finger.drag([340, 250], [40, 250]);
  await expect(app.tab('2', {selected: true})).toBeVisible();
  await choose(app, 'Cá, trứng');

  await app.goBack();
  await app.see(/^Mẹ hãy hoàn thành khảo sát/);
  await app.press('THOÁT');
  await app.see('Bài học thử dành cho mẹ');
  await app.calls.sent(SUBMIT, 2);
  expect(posted(app)).toEqual([
    [{surveyQuestionId: 31010, answer: 3}],
    [{surveyQuestionId: 31011, answer: 3}],
  ]);
  await expect(doneMarks(app)).toHaveCount(0);

  await app.press(/^Hồ sơ sức khỏe/);
  await expect(page.getByRole('radio', {name: 'Lần thứ ba'})).toBeChecked();
});

test('a question to the expert outlasts a broken connection', async ({app, page}) => {
  await app.calls.cut(SUBMIT, {times: 1});
  await openFromTimeline(app, 'Trò chuyện cùng con');
  await page.getByRole('textbox').fill('Con nghe được từ tuần nào?');
  await app.press('Hoàn thành');
  await app.see(FAILURE);
  await app.press('OK');
  await app.pressBack();
  await app.press(/^Trò chuyện cùng con/);
  await expect(page.getByRole('textbox')).toHaveValue('Con nghe được từ tuần nào?');
  await app.press('Hoàn thành');
  await expect(doneMarks(app)).toHaveCount(1);
  expect(posted(app)).toEqual(Array(2).fill('Con nghe được từ tuần nào?'));
});

test('the game leads to the doctor, but only once it is recorded', async ({app, page}) => {
  await page.context().route('https://zalo.me/**', route => route.fulfill({body: ''}));
  await openFromTimeline(app, 'Giải trí cùng Sudoku');
  await app.see(GAME);
  await app.pressBack();
  await app.see(/^Bác sĩ đã phân tích xong hồ sơ của mẹ/);
  await app.press('THOÁT');
  await expect(app.text(GAME)).toHaveCount(0);
  expect(posted(app)).toEqual([]);

  async function finish() {
    app.calls.forget();
    await app.press('HOÀN THÀNH');
    await app.calls.answered('GET trialExercises/3103');
    await app.see('Mẹ đã xuất sắc vượt qua thử thách!!!');
    await app.press('TIẾP TỤC');
  }
  await app.calls.refuse(SUBMIT, {times: 1});
  await app.press(/^Giải trí cùng Sudoku/);
  await app.see(GAME);
  await finish();
  await app.see(FAILURE);
  await app.press('OK');
  await app.see(GAME);
  await expect(app.button(DOCTOR)).toHaveCount(0);

  await finish();
  const [chat] = await Promise.all([page.context().waitForEvent('page'), app.press(DOCTOR)]);
  await expect(chat).toHaveURL('https://zalo.me/0900000001');
  expect(posted(app)).toEqual(['']);
  await app.events.logged('assignment_submit', {id: '3104', type: '4'});
  await expect(app.text(GAME)).toHaveCount(0);
  await expect(doneMarks(app)).toHaveCount(1);
});

test('an exercise that could not be loaded is tried again', async ({app}) => {
  await app.calls.fail('GET trialExercises/3104', {times: 1});
  await openFromTimeline(app, 'Nhận kết quả từ bác sĩ');
  await app.press('Thử lại');
  await expect(app.button(DOCTOR)).toBeVisible();
  await app.finger.tapAt([10, 100]);
  await app.see('Bài học thử dành cho mẹ');
  await expect(app.button(DOCTOR)).toHaveCount(0);
});

test('a tap that is faster than the service still leads to the doctor', async ({app}) => {
  await openFromTimeline(app, 'Giải trí cùng Sudoku');
  await app.see(GAME);
  app.calls.forget();
  const answerRead = await app.calls.hold('GET trialExercises/3103');
  const answerPost = await app.calls.hold(SUBMIT);
  await app.press('HOÀN THÀNH');
  await app.press('TIẾP TỤC');
  await app.calls.sent(SUBMIT);
  answerRead();
  await app.calls.answered('GET trialExercises/3103');
  answerPost();
  await app.see(DOCTOR);
});
