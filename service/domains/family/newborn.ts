// The weeks of the newborn assistant, and where a user's youngest child stands in them.
import type {Account} from '../../accounts';
import {monthsOld} from '../../calendar';
import {answer, notFound} from '../../envelope';
import type {Domain} from '../../service';
import {dayTopicId, NEWBORN_CLUBS} from './assistantPosts';
import {type NewbornWeek, newbornWeeks} from './data/newbornWeeks';
import {ageAfterWeeks} from './records';

const PATH = '/api/users/assistance/baby';
const DAYS = [1, 2, 3, 4, 5, 6, 7];
const WEEKS_A_MONTH = 4;

const GROWTH = 'Mỗi bé lớn theo nhịp của riêng mình, mẹ hỏi bác sĩ nếu còn băn khoăn nhé.';

/** The last week tells the parent of an older child its age, and no size. */
function weekRecord(shown: NewbornWeek, day = 1, user?: Account) {
  const {id, month, week, name, news, weight, height} = shown;
  const age = shown === newbornWeeks.at(-1) && ageAfterWeeks(user);
  const topic = age ? {name: `Bé ${age}`, desc: GROWTH} : {name, desc: news};
  return {
    month,
    week,
    day,
    ...(!age && {weight, height}),
    assistance: {id: dayTopicId(id, day), topic: {id: NEWBORN_CLUBS + id, ...topic}},
  };
}

/** The last week of a month takes its remaining days, and the last of the year all older babies. */
function recordAt(birthdate: number, user?: Account) {
  const {months, days} = monthsOld(birthdate * 1000);
  const inMonth = Math.min(Math.floor(days / 7), WEEKS_A_MONTH - 1);
  const index = Math.min(months * WEEKS_A_MONTH + inMonth, newbornWeeks.length - 1);
  const day = Math.min(days - inMonth * 7 + 1, 7);
  return weekRecord(newbornWeeks[index] as NewbornWeek, day, user);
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
    const user = accounts.signedIn(request);
    const birthday = user?.babies.at(-1)?.birthdate;
    const {id} = request.query;
    if (!id) {
      return answer({...recordAt(birthday ?? Date.now() / 1000, user), birthday: birthday ?? ''});
    }
    const week = newbornWeeks.find(other => other.id === Number(id));
    return week ? answer(weekRecord(week, 1, user)) : notFound;
  });
};
