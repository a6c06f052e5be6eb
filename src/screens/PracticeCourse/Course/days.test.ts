import {NO_DAYS, withDay, withTabs} from './days';

const DAY = 86_400;

it.each([
  [1, 1],
  [9, 2],
  [-1, 0],
  [null, 0],
])('takes an active tab of %s as tab %i of three', (active, today) => {
  expect(withTabs(NO_DAYS, {active, items: [{}, {}, {}]})).toMatchObject({today, selected: today});
});

it('finds today by its mark when an earlier tab is missing', () => {
  expect(withTabs(NO_DAYS, {active: 2, items: [{}, {active: true}, {}]}).today).toBe(1);
});

it('counts the free days that are left, and keeps them through a day that tells none', () => {
  const startedAt = Math.floor(Date.now() / 1000) - 10 * DAY;
  const days = withDay(NO_DAYS, {course: {startedAt, duration: 14 * DAY}});
  expect(days.numberOfDayLeft).toBe(4);
  expect(withDay(days, {course: {startedAt: 0}}).numberOfDayLeft).toBe(4);
});
