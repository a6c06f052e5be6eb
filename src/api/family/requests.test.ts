/*
 * Checks that a write about a child or a pregnancy whose answer is lost still ends by what a later
 * read shows. Each case lets the write reject and the read succeed, moves fake time on, and looks
 * at whether the call resolved or failed.
 */
import {userLeft} from '@/session/owner';
import {anAnswer} from '@/testing/builders';
import {get, postDelete} from '../client';
import {request} from '../request';
import {sendChildRemoval, sendDueDate, sendNewChild, sendPregnancyDeletion} from './requests';

jest.mock('../client');
jest.mock('../request', () => ({request: jest.fn()}));

const date = '08-07-2027';
const changeDate = () => sendDueDate({date, isDueDate: 1, isSave: 1});
const removeChild = () => sendChildRemoval(11);

beforeEach(() => {
  jest.useFakeTimers();
  userLeft();
});
afterEach(() => jest.useRealTimers());

it.each([
  ['the new due date', changeDate, {dueDate: date}, true],
  ['the earlier one', changeDate, {dueDate: '01-01-2027'}, false],
  ['no pregnancy', sendPregnancyDeletion, {week: null}, true],
  ['the pregnancy', sendPregnancyDeletion, {dueDate: date}, false],
  ['the other child', removeChild, [{id: 12}], true],
  ['the child', removeChild, [{id: 12}, {id: 11}], false],
])(
  'a write without an answer, after which the service has %s',
  async (_, send, left, hasWorked) => {
    // The removal uses `postDelete` and `get`; the due date and the pregnancy use `request`, which
    // here rejects everything but a GET.
    jest.mocked(postDelete).mockRejectedValue(undefined);
    jest.mocked(get).mockResolvedValue(anAnswer(left));
    jest
      .mocked(request)
      .mockImplementation(async (_address, method = 'GET') =>
        method === 'GET' ? anAnswer(left) : Promise.reject('Network Error'),
      );
    const sending = send().then(
      answer => answer?.status === 1,
      () => false,
    );
    // A wait inside the call runs on the fake clock and ends only when time is moved. `sending`
    // has its rejection handler by then.
    await jest.advanceTimersByTimeAsync(20_000);
    expect(await sending).toBe(hasWorked);
  },
);

// At UTC the first birth is 17:00 on 22 January; twelve hours more make it 05:00 on the 23rd, the
// birthday that was sent.
it.each([
  ['the child', '2026-01-23T00:00:00+07:00', 2, true],
  ['the child, in another zone', '2026-01-23T00:00:00Z', 2, true],
  ['a brother', '2026-01-23T00:00:00+07:00', 1, false],
  ['a sister', '2024-01-23T00:00:00+07:00', 2, false],
])('finds %s that was created without an answer', async (_, birth, gender, isIt) => {
  const birthdate = Date.parse(birth) / 1000;
  // Child 12 is missing from the first read and present in later ones, so it can count as new.
  jest
    .mocked(get)
    .mockResolvedValueOnce(anAnswer([{id: 11}]))
    .mockResolvedValue(anAnswer([{id: 11}, {id: 12, gender, info: {birthdate}}]));
  jest.mocked(request).mockRejectedValue('Network Error');
  const sending = sendNewChild({birthday: '23-01-2026', gender: 2}).then(
    answer => answer.data?.id === 12,
    () => false,
  );
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await sending).toBe(isIt);
});
