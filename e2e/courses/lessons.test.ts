// Lessons are completed, and earn their points, when they were really read or watched.
import type {Page} from '@playwright/test';
import type {CourseLessonRecord} from '@/api/courses/records';
import {UNPAID_COMPLETIONS} from '@/config/constants/storedKeys';
import {boxOf, expect, Screens, test} from '../fixtures';
import type {App} from '../support/app';
import {holdVideos, playingOf, playsAt, positionOf, runToEnd} from '../support/videos';

const REMINDER = /^Mỗi bài học đều rất quan trọng/;
const COMPLETION = /^POST \/api\/lessons\/\d+\/complete/;
const POINTS = 'POST loyalty/complete';
const WATCHED = 'courseWatchingVideoTimes/update';
const PROMISE = /để nhận ngay/;

async function openFromCourse(app: App, lesson: string) {
  await app.page.clock.install();
  await app.openScreen(Screens.CourseShowcase);
  await app.press(lesson);
}

test.describe('an article', () => {
  const TITLE = 'Chăm sóc rốn';

  test('is completed after half a minute, and earns its points on leaving', async ({app, page}) => {
    await openFromCourse(app, TITLE);
    await app.see('Giữ rốn khô và thoáng');
    await app.see(PROMISE);
    await app.pressBack();
    await app.see(REMINDER);
    await app.press('Thoát');
    await expect(app.text('Giữ rốn khô và thoáng')).toHaveCount(0);
    await page.clock.fastForward(31_000);
    await app.calls.none(COMPLETION);

    await app.press(TITLE);
    await app.see('Giữ rốn khô và thoáng');
    await page.clock.fastForward(31_000);
    await app.calls.answered('POST lessons/903/complete');
    await app.calls.none(POINTS);
    await app.pressBack();
    expect((await app.calls.sent(POINTS)).body).toEqual({lessonId: 903});
    await app.press('OK');

    await app.press(`${TITLE}, đã hoàn thành`);
    await app.see('Giữ rốn khô và thoáng');
    await expect(app.text(PROMISE)).toHaveCount(0);
    await page.clock.fastForward(31_000);
    await app.pressBack();
    await expect(app.text('Giữ rốn khô và thoáng')).toHaveCount(0);
    expect([app.calls.all(COMPLETION).length, app.calls.all(POINTS).length]).toEqual([1, 1]);
  });

  test('is completed by an owner whom its opener does not know', async ({app, page}) => {
    await page.clock.install();
    const fromPush = {lessonId: 903, courseId: 9, unitId: 901};
    await app.openScreen(Screens.CourseLessonPost, fromPush);
    await app.see('Giữ rốn khô và thoáng');
    await app.see(PROMISE);
    await page.clock.fastForward(31_000);
    await app.calls.answered('POST lessons/903/complete');

    // The phone may end the application before she leaves the lesson.
    await expect.poll(app.kept).toContain(UNPAID_COMPLETIONS);
    await app.calls.none(POINTS);
    await app.open();
    expect((await app.calls.sent(POINTS)).body).toEqual({lessonId: 903});
  });

  test('that cannot count is left without a reminder', async ({app}) => {
    await app.calls.answer('courses/inventory', {courses: []});
    const onTrial = {lessonId: 903, courseId: 9, unitId: 901, courseStatus: 1};
    await app.openScreen(Screens.CourseLessonPost, onTrial);
    await app.see('Giữ rốn khô và thoáng');
    await app.pressBack();
    await expect(app.text('Giữ rốn khô và thoáng')).toHaveCount(0);
  });

  test('that did not come is not completed, and is called gone only on refusal', async ({
    app,
    page,
  }) => {
    await app.calls.refuse('GET lessons/903?');
    await app.calls.cut('GET lessons/903?', {times: 1});
    await openFromCourse(app, TITLE);
    await app.press('Thử lại');
    await app.see('Không tìm thấy nội dung bài học');
    await app.see('Bài học không tồn tại hoặc đã bị xoá!');
    await page.clock.fastForward(31_000);
    await app.pressBack();
    await expect(app.button(TITLE)).toBeVisible();
    expect([...app.calls.all(COMPLETION), ...app.calls.all(POINTS)]).toEqual([]);
  });
});

test.describe('a video', () => {
  const TITLE = 'Tắm cho con từng bước';
  const videoOf = (page: Page) => page.locator('video').last();
  test.beforeEach(({page}) => holdVideos(page));

  /** Plays for so many seconds of the page's clock, and shows the controls again. */
  async function watch(app: App, seconds: number) {
    await app.button('Phát').first().click();
    await playsAt(videoOf(app.page), 0);
    await app.page.clock.fastForward(seconds * 1000);
    await app.press('Hiện nút điều khiển');
  }

  test('counts the time played, and is completed from 70 percent on', async ({app, page}) => {
    await openFromCourse(app, TITLE);
    await expect(app.button('Hiện nút điều khiển')).toBeVisible();
    await page.clock.fastForward(120_000);
    await app.press('Hiện nút điều khiển');
    await watch(app, 10);
    await app.pressBack();
    await app.see(REMINDER);
    await expect.poll(() => playingOf(page)).toEqual([false]);
    expect((await app.calls.sent(WATCHED)).body).toMatchObject({
      courseId: 9,
      unitId: 901,
      videoDuration: 56,
    });
    await app.calls.none(COMPLETION);

    await app.press('Học tiếp');
    await expect.poll(() => playingOf(page)).toEqual([true]);
    await page.clock.fastForward(30_000);
    await app.press('Hiện nút điều khiển');
    await app.pressBack();
    await app.press('OK');
    expect((await app.calls.sent(WATCHED, 2)).body.duration).toBeGreaterThanOrEqual(40);
    await expect(app.button(`${TITLE}, đã hoàn thành`)).toBeVisible();

    await expect.poll(app.kept).toContain(`postTitle\\":\\"${TITLE}`);
    await app.openScreen(Screens.CourseShowcase);
    await app.press(`Bài đang học: ${TITLE}`);
    await app.reached(Screens.CourseLessonVideo);
  });

  test('counts what was watched on the visit before, and not what was skipped', async ({
    app,
    page,
  }) => {
    await openFromCourse(app, TITLE);
    await app.press('Hiện nút điều khiển');
    await watch(app, 30);
    await app.press('Tua tới');
    await app.press('Tua tới');
    await app.pressBack();
    await app.see(REMINDER);
    await app.calls.none(COMPLETION);
    await app.press('Thoát');
    await expect.poll(app.saved).toMatchObject({courses: {watched: {600902: {videoDuration: 56}}}});

    await app.openScreen(Screens.CourseShowcase);
    await app.press(TITLE);
    await app.press('Hiện nút điều khiển');
    await app.button('Phát').first().click();
    await playsAt(videoOf(page), 30);
    await page.clock.fastForward(12_000);
    await app.press('Hiện nút điều khiển');
    await app.pressBack();
    await app.calls.sent(COMPLETION);
  });

  test('is completed at its end, once, and earns its points on leaving', async ({app, page}) => {
    await openFromCourse(app, TITLE);
    await app.press('Hiện nút điều khiển');
    await watch(app, 50);
    await runToEnd(videoOf(page));
    await app.calls.answered(COMPLETION);
    await app.press('Chăm sóc rốn');
    await app.see('Giữ rốn khô và thoáng');
    await app.pressBack();
    await app.press('Thoát');
    await expect(app.text('Giữ rốn khô và thoáng')).toHaveCount(0);
    await app.calls.none(POINTS);
    await app.pressBack();
    expect((await app.calls.sent(POINTS)).body).toEqual({lessonId: 902});
    await app.press('OK');
    await expect(app.button(`${TITLE}, đã hoàn thành`)).toBeVisible();
    expect(app.calls.all(COMPLETION)).toHaveLength(1);
  });

  test('goes on where it was left', async ({app, page}) => {
    await app.calls.change<CourseLessonRecord>('GET lessons/902?', lesson => ({
      ...lesson,
      post: {...lesson.post, video: {position: 50, duration: 56}},
    }));
    await app.openScreen(Screens.CourseLessonVideo);
    await expect.poll(() => positionOf(videoOf(page))).toBe(50);
  });

  test('leaves full screen at the first step back, and the lesson at the second', async ({
    app,
    page,
  }) => {
    await openFromCourse(app, TITLE);
    await app.see('Bài tiếp theo');
    const heightOf = async () => (await boxOf(videoOf(page))).height;
    const inline = await heightOf();
    await expect(app.button('Hiện nút điều khiển')).toBeVisible();
    await app.press('Hiện nút điều khiển');
    await app.press('Toàn màn hình');
    await expect.poll(heightOf).not.toBe(inline);
    await app.goBack();
    await expect.poll(heightOf).toBe(inline);
    await app.goBack();
    await expect(app.text('Bài tiếp theo')).toHaveCount(0);
  });

  test('that is refused says why, and leaves the rest of the lesson usable', async ({app}) => {
    await app.calls.refuse('/play', {msg: 'Payment code not found'});
    await openFromCourse(app, TITLE);
    await app.see('Bạn chưa mua hoặc chưa đăng ký học thử khoá học này!');
    await app.press('OK');
    await expect(app.button('Phát lại')).toBeVisible();
    await app.see('Bài tiếp theo');
    await app.pressBack();
    await app.see('Tuần đầu tiên ở nhà');
    await app.calls.none(WATCHED);
  });
});
