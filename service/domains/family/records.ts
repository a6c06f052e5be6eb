// Children and pregnancies as the application reads them.
import type {Account} from '../../accounts';
import {ageText, weekOfPregnancy} from '../../calendar';

export const childRecord = ({id, birthdate, gender, photo}: Account['babies'][number]) => ({
  id,
  gender,
  image: photo ?? '',
  info: {age: ageText(birthdate * 1000), birthdate, gender},
});

export const pregnancyRecord = (dueDate: string) => ({...weekOfPregnancy(dueDate), dueDate});
