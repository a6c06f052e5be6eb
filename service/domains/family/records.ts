// Children and pregnancies as the application reads them.
import type {Account} from '../../accounts';
import {ageInDays, weekOfPregnancy} from '../../calendar';

const MONTH = 30.44;

const daysOld = (birthdate: number) => Math.max(ageInDays(birthdate * 1000), 0);

/** The whole months of a baby's life, and the days since the last of them. */
export function monthsOld(birthdate: number) {
  const days = daysOld(birthdate);
  return {months: Math.floor(days / MONTH), days: Math.floor(days % MONTH)};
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
