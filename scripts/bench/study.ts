// The daily practice, and a long test.
import {Screens} from '@/navigation/Screens';
import {type Bench, openPhone, type Row} from './phone';
import {button, mark, median, ms, timeUntilShown} from './timing';

/** Both include the answer of the local service: what they wait for is in it. */
export async function measurePractice(bench: Bench): Promise<Row[]> {
  const {page, openScreen} = await openPhone(bench, await bench.service.knownUser());
  await openScreen(Screens.DailyPracticeCourse, {courseId: 31, courseType: 2});
  await page.getByText('Bài thực hành hôm nay').waitFor();
  await page.waitForTimeout(3000);
  const days: number[] = [];
  for (let count = 0; count < 8; count += 1) {
    // Of the six practices, four are done yesterday and one today.
    const [day, percent] = count % 2 ? ['12 tuần 3 ngày', 17] : ['12 tuần 2 ngày', 67];
    const dayTab = await mark(page.getByRole('tab', {name: day}).last(), day);
    days.push(await timeUntilShown(page, dayTab, `[role="meter"][aria-valuenow="${percent}"]`));
    await page.waitForTimeout(600);
  }
  const lecture = await mark(page.getByText('Bài giảng của bác sĩ').last(), 'lecture');
  const openings: number[] = [];
  for (let count = 0; count < 5; count += 1) {
    openings.push(await timeUntilShown(page, lecture, '[data-testid="practice"]'));
    await page.locator(button('Hiện nút điều khiển')).waitFor();
    await page.goBack();
    await page.waitForTimeout(1000);
  }
  return [
    ['Opening a practice', ms(median(openings)), '100 ms'],
    ['Changing the day of a course', ms(median(days)), '100 ms'],
  ];
}

export async function measureTest(bench: Bench): Promise<Row[]> {
  const {page, openScreen} = await openPhone(bench, await bench.service.knownUser());
  await openScreen(Screens.MultipleResourceLayout, {
    exerciseId: 7153,
    exerciseType: 2,
    courseId: 71,
  });
  const pageTab = (number: number) => page.getByRole('tab', {name: String(number), exact: true});
  await pageTab(40).waitFor({state: 'attached'});
  await page.waitForTimeout(3000);
  const turns: number[] = [];
  for (let number = 2; number <= 20; number += 1) {
    const next = await mark(pageTab(number), `page ${number}`);
    turns.push(await timeUntilShown(page, next, `${next}[aria-selected="true"]`));
    await page.waitForTimeout(600);
  }
  return [['Turning a page in a test of 40 questions', ms(median(turns)), '100 ms']];
}
