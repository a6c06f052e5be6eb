import {type Bounds, choicesAt, including, nearestDay, parseDay, textOf} from './days';

const day = (text: string) => parseDay(text) ?? fail(`${text} is no day`);
const fail = (message: string) => {
  throw new Error(message);
};
/** A due date: from today to 280 days ahead. */
const bounds: Bounds = {first: day('26/12/2026'), last: day('02/10/2027')};

it.each([
  ['31/02/2027', '28/02/2027', 'a month that is too short'],
  ['29/02/2028', '02/10/2027', 'a day after the last'],
  ['05/03/2026', '26/12/2026', 'a day before the first'],
  ['14/06/2027', '14/06/2027', 'a day between them'],
])('%s becomes %s: %s', (wanted, expected) => {
  const [dayOfMonth = 0, month = 0, year = 0] = wanted.split('/').map(Number);
  expect(textOf(nearestDay({year, month, day: dayOfMonth}, bounds))).toBe(expected);
});

it.each([
  ['26/12/2026', {days: [26, 31], months: [12, 12]}],
  ['01/02/2027', {days: [1, 28], months: [1, 10]}],
  ['01/10/2027', {days: [1, 2], months: [1, 10]}],
])('the wheels offer only days within the bounds beside %s', (shown, {days, months}) => {
  const choices = choicesAt(day(shown), bounds);
  expect([choices.day[0], choices.day.at(-1)]).toEqual(days);
  expect([choices.month[0], choices.month.at(-1)]).toEqual(months);
  expect(choices.year).toEqual([2026, 2027]);
});

it.each(['17/10/2024', '14/06/2027', '01/01/2028'])('a field that shows %s keeps it', shown => {
  expect(textOf(nearestDay(day(shown), including(bounds, day(shown))))).toBe(shown);
});

it.each(['', '31/02/2027', '1/13/2027', '2027-01-02'])('"%s" names no day', text => {
  expect(parseDay(text)).toBeUndefined();
});
