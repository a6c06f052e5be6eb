// How far a learner has come in the English course.
import {expect, Screens, test} from '../fixtures';

const counts = (totalPracticeCompleted: number, totalPractice: number) => ({
  totalPracticeCompleted,
  totalPractice,
});

test('counts a practice that was completed', async ({app, service}) => {
  await service.post('/api/practices/520010/complete?mark=80', {}, await service.knownUser());
  await app.openScreen(Screens.EnglishPracticeStatistic);
  await expect(app.button(/^Colours/)).toContainText('Đã học: 1/5 bài tập thực hành');
  await app.see('Red, yellow, blue');
  await app.events.logged('practice_stats_view', {course_id: '52', status: 2});
});

test('draws a spoke for each skill, and lists the units that have practices', async ({
  app,
  page,
}) => {
  await app.calls.answer('/practiceProgress', {
    course: {name: 'Tiếng Anh'},
    progress: {
      benefits: ['Nghe', 'Nói', 'Đọc', 'Viết'].map(name => ({name, ...counts(2, 2)})),
      current: {unitId: 1},
      units: [
        {id: 1, name: 'Family', ...counts(3, 10), lessons: [{id: 1, name: 'Mum and Dad'}]},
        {id: 2, name: 'Colours', ...counts(0, 0)},
        {id: 3, name: 'Fruit', ...counts(0, 4), lessons: [{id: 2, name: 'At the market'}]},
      ],
    },
  });
  await app.openScreen(Screens.EnglishPracticeStatistic);
  await expect(page.getByRole('meter', {name: 'Tiến độ thực hành'})).toHaveAttribute(
    'aria-valuenow',
    '100',
  );
  await expect(page.getByRole('figure').locator('line')).toHaveCount(4);
  await app.see('Mum and Dad');
  await expect(app.text('Colours')).toBeHidden();
  await expect(app.text('At the market')).toBeHidden();
  await app.press(/^Fruit/);
  await app.see('At the market');
});
