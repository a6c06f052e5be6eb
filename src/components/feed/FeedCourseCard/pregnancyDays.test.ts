import {daysLater, todayOf} from './pregnancyDays';

/** The first day of week 13 is missing, as the service may leave one out. */
const days = [
  [12, 4],
  [12, 5],
  [12, 6],
  [13, 1],
].map(([week = 0, day = 0]) => ({
  id: `${week}${day}`,
  queryParam: {week, day},
  active: day === 5,
}));

it.each([
  ['the same day', 0, '125'],
  ['the next morning', 1, '126'],
  ['three days later', 3, '131'],
  ['on a day that the course lacks', 2, '125'],
  ['after the end of the course', 30, '125'],
])('knows which day is today %s', (_case, passed, expected) => {
  const later = daysLater(days, passed);
  expect(todayOf(later)?.id).toBe(expected);
  expect(later.filter(({active}) => active)).toHaveLength(1);
});
