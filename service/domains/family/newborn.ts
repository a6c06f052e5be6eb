// The weeks of the newborn assistant, and where a user's youngest child stands in them.
import {monthsOld} from '../../calendar';
import {answer, notFound} from '../../envelope';
import type {Domain} from '../../service';
import {dayTopicId, NEWBORN_CLUBS} from './assistantPosts';
import {type NewbornWeek, newbornWeeks} from './data/newbornWeeks';

const PATH = '/api/users/assistance/baby';
const DAYS = [1, 2, 3, 4, 5, 6, 7];
const WEEKS_A_MONTH = 4;

const weekRecord = ({id, month, week, name, news, weight, height}: NewbornWeek, day = 1) => ({
  month,
  week,
  day,
  weight,
  height,
  assistance: {id: dayTopicId(id, day), topic: {id: NEWBORN_CLUBS + id, name, desc: news}},
});

/** The last week of a month takes its remaining days, and the last of the year all older babies. */
function recordAt(birthdate: number) {
  const {months, days} = monthsOld(birthdate * 1000);
  const inMonth = Math.min(Math.floor(days / 7), WEEKS_A_MONTH - 1);
  const index = Math.min(months * WEEKS_A_MONTH + inMonth, newbornWeeks.length - 1);
  return weekRecord(newbornWeeks[index] as NewbornWeek, Math.min(days - inMonth * 7 + 1, 7));
}

export const addNewborn: Domain = ({api, accounts}) => {
  api.get(`${PATH}/topic`, async () =>
    answer(
      newbornWeeks.map(({id, month, week}) => ({
        id,
        month,
        week,
        children: DAYS.map(day => ({id: dayTopicId(id, day), day})),
      })),
    ),
  );

  api.get<{Querystring: {id?: string}}>(`${PATH}/me`, async request => {
    const birthday = accounts.signedIn(request)?.babies.at(-1)?.birthdate;
    const {id} = request.query;
    if (!id) return answer({...recordAt(birthday ?? Date.now() / 1000), birthday: birthday ?? ''});
    const week = newbornWeeks.find(other => other.id === Number(id));
    return week ? answer(weekRecord(week)) : notFound;
  });
};
