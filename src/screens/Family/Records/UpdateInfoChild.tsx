import {useState} from 'react';
import {useDispatch} from 'react-redux';
import {shownBirthday} from '@/api/family/birthdays';
import type {ScreenProps} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {getDataKnowledge} from '@/store/family/reads';
import {saveDueDate} from '@/store/family/saving';
import {toShown, WINDOWS} from '../dates';
import {saveChildEdit} from '../saving';
import {useSaving} from '../useSaving';
import {announce} from './announce';
import {KINDS, PREGNANCY, RecordForm} from './RecordForm';

/** Changes the birthday and the gender of a child, or else the due date. */
export function UpdateInfoChild({
  componentId,
  dataChild,
  dueDate,
}: ScreenProps<typeof Screens.UpdateInfoChild>) {
  const dispatch = useDispatch<AppDispatch>();
  const [date, setDate] = useState(
    dataChild ? shownBirthday(dataChild.info?.birthdate) : toShown(dueDate),
  );
  // A child of unknown gender has no tab.
  const [kind, setKind] = useState(dataChild ? dataChild.gender : PREGNANCY);

  const {isSaving, save} = useSaving(async () => {
    if (dataChild) {
      const edit = kind && kind !== dataChild.gender ? {gender: kind} : {};
      await saveChildEdit(dispatch, dataChild, date, edit);
      announce('Bạn đã cập nhật thông tin con thành công!');
    } else {
      const pregnancy = await saveDueDate(dispatch, date);
      announce('Cập nhật ngày sinh thành công!');
      if (pregnancy) dispatch(getDataKnowledge(pregnancy.assistance?.id ?? 1));
    }
    popScreen(componentId);
  }, 'Có lỗi xảy ra!!!');

  return (
    <RecordForm
      tabs={KINDS.filter(tab => (tab.kind === PREGNANCY) !== Boolean(dataChild))}
      kind={kind}
      onChangeKind={setKind}
      label={dataChild ? 'Ngày sinh của con' : 'Ngày sinh dự sinh của con'}
      date={date}
      datesNow={dataChild ? WINDOWS.anyBirthday : WINDOWS.dueDate}
      onChangeDate={setDate}
      isSaving={isSaving}
      onSave={save}
    />
  );
}
