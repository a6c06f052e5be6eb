// The daily practice, and a long test.
import {Screens} from '@/navigation/Screens';
import {type Bench, openPhone, type Row} from './phone';
import {mark, median, ms, timeUntilShown} from './timing';

/**
 * The order counts: the report prints one median per entry under "a film, music, a story, an
 * article", and the very first opening of the first entry becomes a figure of its own.
 */
const PRACTICE_KINDS = [
  'Bài giảng của bác sĩ',
  'Ba bản nhạc nhẹ',
  'Truyện đọc cho con',
  'Bài đọc ba phút',
];

/** Each time includes the answer of the local service. */
export async function measurePractice(bench: Bench): Promise<Row[]> {
  const {page, openScreen} = await openPhone(bench, await bench.service.knownUser());
  await openScreen(Screens.DailyPracticeCourse, {courseId: 31, courseType: 2});
  await page.getByText('Bài thực hành hôm nay').waitFor();
  await page.waitForTimeout(3000);
  const days: number[] = [];
  // Even turns take the day with four of six done, 4/6 or 67 %, and odd turns the one with 1/6, or
  // 17 %. They must alternate, because timeUntilShown throws when the expected meter is already
  // visible.
  for (let count = 0; count < 8; count += 1) {
    // Of the six practices, four are done yesterday and one today.
    const [day, percent] = count % 2 ? ['12 tuần 3 ngày', 17] : ['12 tuần 2 ngày', 67];
    const dayTab = await mark(page.getByRole('tab', {name: day}).last(), day);
    days.push(await timeUntilShown(page, dayTab, `[role="meter"][aria-valuenow="${percent}"]`));
    await page.waitForTimeout(600);
  }
  // Leaving completes a practice, and the dialog of its points would cover the list.
  await page.route(/loyalty\/complete/, route => route.fulfill({json: {status: 1}}));
  const kinds: number[][] = [];
  for (const kind of PRACTICE_KINDS) {
    // Marked once and pressed seven times, so the row has to stay in the document while a practice
    // is open over it.
    const row = await mark(page.getByText(kind).last(), kind);
    const openings: number[] = [];
    for (let count = 0; count < 7; count += 1) {
      openings.push(await timeUntilShown(page, row, '[data-testid="practice"]'));
      await page.waitForTimeout(1000);
      // The practice must be gone before the next turn, or timeUntilShown would refuse to start.
      await page.goBack();
      await page.waitForTimeout(1000);
    }
    kinds.push(openings);
  }
  return [
    ['Opening the first practice after the start', ms(kinds[0]?.[0] ?? 0), ''],
    ['Opening a film, music, a story, an article', kinds.map(median).map(ms).join(', '), '100 ms'],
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
  // Without the exact match, "2" would also find 12 and 20.
  const pageTab = (number: number) => page.getByRole('tab', {name: String(number), exact: true});
  await pageTab(40).waitFor({state: 'attached'});
  await page.waitForTimeout(3000);
  const turns: number[] = [];
  // Starts at 2 because a tab that is selected already can't be timed. The 19 turns leave the
  // tenth smallest as the median.
  for (let number = 2; number <= 20; number += 1) {
    const next = await mark(pageTab(number), `page ${number}`);
    turns.push(await timeUntilShown(page, next, `${next}[aria-selected="true"]`));
    await page.waitForTimeout(600);
  }
  return [['Turning a page in a test of 40 questions', ms(median(turns)), '100 ms']];
}
