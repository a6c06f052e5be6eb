import {dateParser, refreshPeriod, timeAgoText} from './timeAgo';

const NOW = new Date(2024, 5, 20, 12).getTime();
const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;
const ago = (seconds: number) => NOW / 1000 - seconds;

it.each([
  [59, 'Vừa xong'],
  [5 * MINUTE, '5 phút trước'],
  [59.5 * MINUTE, '60 phút trước'],
  [23.5 * HOUR, '24 giờ trước'],
  [6.5 * DAY, '7 ngày trước'],
  [7 * DAY, '1 tuần trước'],
  [7 * DAY + 1, '13 tháng 6'],
  [365 * DAY, '21-06-2023'],
  [-5 * MINUTE, '5 phút vừa xong'],
])('says of %p seconds ago %p', (seconds, text) =>
  expect(timeAgoText(ago(seconds), NOW, {hasSuffix: true})).toBe(text),
);

it('leaves the suffix out when asked to', () => {
  expect(timeAgoText(ago(5 * MINUTE), NOW, {hasSuffix: false})).toBe('5 phút');
});

it.each([0, undefined, 'soon', '2023-05'])('says nothing of %p', moment =>
  expect(timeAgoText(moment, NOW, {hasSuffix: true})).toBeUndefined(),
);

it('reads a date written out as universal time', () => {
  expect(dateParser('2023-05-01 10:20:30').toISOString()).toBe('2023-05-01T10:20:30.000Z');
  expect(dateParser('1682936430').toISOString()).toBe('2023-05-01T10:20:30.000Z');
});

it('refreshes as often as the text may change, within its bounds', () => {
  const bounds = {minPeriod: 30, maxPeriod: Number.POSITIVE_INFINITY};
  const periods = [10, 5 * MINUTE, 5 * HOUR, 3 * DAY].map(age =>
    refreshPeriod(ago(age), NOW, bounds),
  );
  expect(periods).toEqual([30_000, 60_000, 3_600_000, 30_000]);
  expect(refreshPeriod(ago(5 * HOUR), NOW, {minPeriod: 30, maxPeriod: 60})).toBe(60_000);
  expect(refreshPeriod(0, NOW, bounds)).toBe(0);
});
