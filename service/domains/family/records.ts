// Children and pregnancies as the application reads them.
import type {Account} from '../../accounts';
import {ageText, monthsOld, weekOfPregnancy} from '../../calendar';

export const childRecord = ({id, birthdate, gender, photo}: Account['babies'][number]) => ({
  id,
  gender,
  image: photo ?? '',
  info: {age: ageText(birthdate * 1000), birthdate, gender},
});

/** The age of the youngest child, once that is older than the weeks of the first year. */
export function ageAfterWeeks(user?: Account): string | undefined {
  const birthday = (user?.babies.at(-1)?.birthdate ?? Number.NaN) * 1000;
  return monthsOld(birthday).months >= 12 ? ageText(birthday) : undefined;
}

export const pregnancyRecord = (dueDate: string) => ({...weekOfPregnancy(dueDate), dueDate});
