// The page of a practice course for somebody who doesn't own it.
import {fakeData, fakeDataE} from '@/components/course/coursePractice/sampleRecords';
import {expect, Screens, test} from '../fixtures';
import {rowOf} from './practice';

const INFO = 'v1/courses/41/info';

test('shows the course, and leads from a locked practice to the offer', async ({app}) => {
  // The number of reviews on the page is the sum of the counts per star: 4 + 5 = 9. The average
  // plays no part in it.
  await app.calls.answer(/products\/141\/ratings/, {average: 4.5, detail: {4: 4, 5: 5}});
  // Held before the screen opens, so that the state without the course can be seen: the page is
  // already there, but both buttons stay disabled until the answer is let through.
  const answer = await app.calls.hold(INFO);
  await app.openScreen(Screens.DailyPracticeCourseV2);
  await app.see('Hoàn tiền 100% nếu không hài lòng');
  await expect(app.button('Kích hoạt VIP')).toBeDisabled();
  await expect(app.button('Tư vấn thêm')).toBeDisabled();
  answer();
  await expect(app.button('Kích hoạt VIP')).toBeEnabled();
  await app.see('(12,868 mẹ đang học)');
  await app.see('Xem tất cả đánh giá (9)');
  await app.see('Kích hoạt VIP để được đặt câu hỏi cho chuyên gia');

  const question = app.button('Mỗi ngày mẹ cần học bao lâu?');
  // The state is read before the click, so the test doesn't depend on whether the question starts
  // open or closed. It only requires that the click changes it.
  const wasOpen = await question.getAttribute('aria-expanded');
  await question.click();
  await expect(question).not.toHaveAttribute('aria-expanded', wasOpen ?? '');

  const locked = rowOf(app, 'Ba bản nhạc nhẹ');
  await expect(locked).toContainText('VIP');
  await locked.click();
  await app.events.logged('Practice_item_click_trial_user', {Course_id: 41});
  // Following the locked row loads the registration page of course 41. Going back is needed before
  // the next row can be pressed on the course page.
  await app.calls.sent('/khoa-hoc/41/dang-ky');
  await app.pressBack();

  // This row isn't locked: it opens a limited edition of the course instead of the offer.
  await rowOf(app, 'Bài giảng của bác sĩ').click();
  await app.see('Khoá học giáo dục sớm');
  await app.see(/^Bản giới hạn • \d+ bài học$/);
});

test("takes the buttons' names from the configuration, and the product from the course", async ({
  app,
  service,
}) => {
  await service.configure({CTApregnantCourse: {mainCTA: {name: 'Mua ngay'}}});
  // The address points to the test's own service, so the page behind the button is loaded from
  // there.
  const course = {...fakeDataE.course, main_cta_url: `${service.origin}/khoa-hoc/41/dang-ky`};
  await app.calls.answer(INFO, {...fakeDataE, course, trailer: null});
  await app.calls.answer(/products\/3640\?/, {...fakeData, images: []});
  await app.openScreen(Screens.DailyPracticeCourseV2);
  // The ratings are asked for product 3640, where the first journey answered them for product 141.
  // The number therefore follows the course record and isn't fixed in the page.
  await app.calls.sent('products/3640/ratings');
  // Only the main button is named in the configuration, so the other one keeps its usual name.
  await app.see('Tư vấn thêm');
  await app.press('Mua ngay');
  await app.events.logged('Course_practice_list_cr_button', {user_id: '1', Course_id: 41});
  // The title of the opened page stays "Kích hoạt VIP" although the button is now called "Mua
  // ngay": the configured name changes the button alone.
  await app.events.logged('webview_open', {page_title: 'Kích hoạt VIP'});
});

test('keeps its practices when the course tells nothing, and asks it again', async ({app}) => {
  // Only the course's own call fails. The practices must still be listed, since they don't depend
  // on it, and the buttons become usable after the retry.
  const mend = await app.calls.cut(INFO);
  await app.openScreen(Screens.DailyPracticeCourseV2);
  await app.see('Bài thực hành hôm nay');
  mend();
  await app.press('Thử lại');
  await expect(app.button('Kích hoạt VIP')).toBeEnabled();
});
