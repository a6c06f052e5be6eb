import {shownBirthday, toSent} from '@/api/family/birthdays';
import type {ChildEdit, ChildRecord} from '@/api/family/records';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {editInfoBaby} from '@/store/family/actions';

/** `date` is the one in the form. A birthday that it hasn't changed is not sent. */
export async function saveChildEdit(
  dispatch: AppDispatch,
  {id, info}: ChildRecord,
  date: string,
  others: ChildEdit = {},
) {
  const isKept = date === shownBirthday(info?.birthdate);
  const edit = isKept ? others : {birthday: toSent(date), ...others};
  if (Object.keys(edit).length === 0) return;
  await askWorker(({callbackSuccess, callbackError}) =>
    dispatch(editInfoBaby(id ?? 0, edit, callbackSuccess, callbackError)),
  );
}
