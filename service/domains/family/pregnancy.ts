// A user's due date, and the weeks of the pregnancy assistant.
import type {FastifyRequest} from 'fastify';
import {daysUntil, parseDay} from '../../calendar';
import {answer, notFound, refuse} from '../../envelope';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {PREGNANCY_CLUBS} from './assistantPosts';
import {pregnancyWeeks} from './data/pregnancyWeeks';
import {pregnancyRecord} from './records';

const PATH = '/api/users/assistance';
/**
 * Forty weeks of seven days, from which the countdown of a week is worked out.
 */
const DAYS = 280;

/**
 * The id counts from 1, while the `week` in the answer counts completed weeks. Id 25 answers week
 * 24, a length of 30 cm and a countdown of 280 - 24 * 7 = 112 days. From id 41 on, the countdown
 * stays at 0. An id outside the list, or one that is not a number, finds nothing and gives
 * undefined.
 */
function weekRecord(request: FastifyRequest, id: number) {
  const found = pregnancyWeeks[id - 1];
  if (!found) return undefined;
  const {height, weight, icon, baby} = found;
  const biggest = pictureUrl(originOf(request), icon, 'square');
  return {
    week: id - 1,
    countDown: Math.max(DAYS - (id - 1) * 7, 0),
    height,
    weight,
    assistance: {id, topic: {desc: baby, image: {biggest}}},
  };
}

function ownRecord(request: FastifyRequest, dueDate: string) {
  const own = pregnancyRecord(dueDate);
  // Adding 1 turns the week of the pregnancy into an id. The cap keeps a long overdue date on the
  // last entry, id 43.
  const week = weekRecord(request, Math.min(own.week + 1, pregnancyWeeks.length));
  // The order matters: the user's own fields replace those of the general week, and the countdown
  // becomes the exact days left, not whole weeks.
  return {...week, ...own, countDown: Math.max(daysUntil(dueDate), 0)};
}

export const addPregnancy: Domain = ({api, accounts}) => {
  api.get(`${PATH}/topic`, async () =>
    answer(
      pregnancyWeeks.map(({week}) => ({id: week, week, day: 0, qaTopicId: PREGNANCY_CLUBS + week})),
    ),
  );

  api.get<{Querystring: {id?: string; dueDate?: string}}>(`${PATH}/me`, async request => {
    const {id, dueDate: tried} = request.query;
    if (tried) {
      // A date tried out may come with slashes, and the account stays untouched, so this works
      // without signing in.
      const dueDate = tried.replaceAll('/', '-');
      if (parseDay(dueDate) === undefined) return refuse('Ngày dự sinh không hợp lệ');
      const preview = ownRecord(request, dueDate);
      return answer({...preview, pregnancyInfo: {assistance: {id: preview.assistance?.id}}});
    }
    const dueDate = accounts.signedIn(request)?.dueDate;
    const own = dueDate ? ownRecord(request, dueDate) : undefined;
    // Who has told no due date is shown the first week.
    if (!id) return answer(own ?? {...weekRecord(request, 1), week: null});
    // The user's current week keeps its exact countdown; other weeks get the general one.
    const week = own?.assistance?.id === Number(id) ? own : weekRecord(request, Number(id));
    return week ? answer(week) : notFound;
  });

  api.delete(`${PATH}/me`, async request => {
    // Without a due date, the GET route above falls back to the first week.
    accounts.require(request).dueDate = undefined;
    return answer(null);
  });

  api.post<{Params: {id: string}; Body?: {date?: string}}>(
    '/api/users/:id/dueDate',
    async request => {
      const user = accounts.require(request);
      // A missing date becomes the text "undefined" and meets the same check as a mistyped one.
      const date = String(request.body?.date);
      if (user.id !== Number(request.params.id)) return refuse('Bạn không thể sửa tài khoản này');
      if (parseDay(date) === undefined) return refuse('Ngày dự sinh không hợp lệ');
      user.dueDate = date;
      return answer(ownRecord(request, date));
    },
  );
};
