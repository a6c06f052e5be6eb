// The stack of words: its coach marks, its mark, and the ways out of it.
import {expect, Screens, test} from '../fixtures';
import {COMPLETE, guided, sentMark, speak, tapThroughCoachMarks} from './english';

const word = (name: string) => ['heading', {name, exact: true}] as const;

test('says the words, and hands in the share that was last said well', async ({
  app,
  page,
  service,
}) => {
  await app.openScreen(Screens.EnglishVocabulary);
  await tapThroughCoachMarks(app, 'Vuốt trái hoặc phải');
  await expect(app.button('Câu trước')).toBeHidden();

  await speak(app, service, 70);
  await expect(page.getByText(/^Kh.+Tuy nhi/)).toHaveCSS('color', 'rgb(255, 171, 0)');
  await app.press('TIẾP TỤC');
  await speak(app, service, 90);
  await app.press('THỬ LẠI');
  await speak(app, service, 69);
  await app.press('TIẾP TỤC');
  await speak(app, service, 85);
  await app.press('TIẾP TỤC');
  // What is still being recorded goes with its card.
  await app.press('Ghi âm');
  await expect(app.button('Dừng ghi âm')).toBeVisible();
  await app.finger.swipe(page.getByRole(...word('green')), [10, 320]);

  expect(await sentMark(app)).toBe('50');
  const praise = page.getByRole('dialog', {name: /hoàn thành thử thách/});
  await expect(praise.getByRole('img', {name: '2/3 sao'})).toBeVisible();
  await expect(app.text('Từ vựng và ngữ âm')).toBeHidden();
  await app.events.logged('practice_submit', {
    user_id: '1',
    course_id: '52',
    practice_id: '520010',
    status: '2',
    percent_complete: '50',
  });

  await app.press('TIẾP TỤC');
  await app.backAtRoot();
  await expect.poll(app.saved).toMatchObject({toolTip: {firstOpenVocabulary: false}});
  await app.openScreen(Screens.EnglishVocabulary);
  await app.see('Bấm để bắt đầu ghi âm');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('keeps a card that is dragged a little, and goes back to one that was swiped', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.EnglishVocabulary, undefined, guided);
  const red = page.getByRole(...word('red'));
  await app.finger.drag(red, [260, 320]);
  await app.finger.swipe(red, [5, 320]);
  await expect(page.getByRole(...word('yellow'))).toBeVisible();
  await app.press('Câu trước');
  await expect(red).toBeInViewport({ratio: 1});
});

test('skips no card when the arrow is pressed while one flies out', async ({app, page}) => {
  await page.clock.install();
  await app.openScreen(Screens.EnglishVocabulary, undefined, guided);
  const red = page.getByRole(...word('red'));
  await app.finger.drag(red, [5, 320], async () =>
    page.clock.pauseAt(await page.evaluate(() => Date.now() + 60_000)),
  );
  await app.button('Câu sau').dispatchEvent('click');
  await page.clock.runFor(2000);
  await expect(page.getByRole(...word('yellow'))).toBeVisible();
});

test('asks before leaving, and tells when the practice could not be handed in', async ({app}) => {
  await app.openScreen(Screens.EnglishVocabulary, undefined, guided);
  await app.press('Quay lại');
  await app.press('Bỏ qua');
  await expect(app.text('Từ vựng và ngữ âm')).toBeHidden();
  await app.calls.none(COMPLETE);

  await app.backAtRoot();
  await app.calls.cut(COMPLETE);
  await app.openScreen(Screens.EnglishVocabulary);
  await app.press('Quay lại');
  await app.press('Nộp');
  expect(await sentMark(app)).toBe('0');
  await app.see('Đã xảy ra lỗi khi nộp bài! Vui lòng thử lại sau');
});

test('says that there is nothing to practise when a record stands in place of the cards', async ({
  app,
}) => {
  await app.calls.answer('GET /api/practices/520010', {content: {}});
  await app.openScreen(Screens.EnglishVocabulary);
  await app.see('Hiện chưa tìm thấy bài tập nào!');
  await app.press('Quay lại');
  await expect(app.text('Hiện chưa tìm thấy bài tập nào!')).toBeHidden();
});
