// Children and pregnancies as the application reads them.
import dayjs from 'dayjs';
import type {Account} from '../../accounts';
import {weekOfPregnancy} from '../../calendar';

/** The whole months of a baby's life, and the days since the last of them. */
export function monthsOld(birthdate: number) {
  const birth = dayjs.unix(birthdate);
  const months = Math.max(dayjs().diff(birth, 'month'), 0);
  return {months, days: Math.max(dayjs().diff(birth.add(months, 'month'), 'day'), 0)};
}

function ageText(birthdate: number) {
  const {months, days} = monthsOld(birthdate);
  if (months >= 24) return `${Math.floor(months / 12)} tuổi`;
  return months ? `${months} tháng tuổi` : `${days} ngày tuổi`;
}

export const childRecord = ({id, birthdate, gender, photo}: Account['babies'][number]) => ({
  id,
  gender,
  image: photo ?? '',
  info: {age: ageText(birthdate), birthdate, gender},
});

export const pregnancyRecord = (dueDate: string) => ({...weekOfPregnancy(dueDate), dueDate});
