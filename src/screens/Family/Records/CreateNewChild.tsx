import {useState} from 'react';
import {useDispatch} from 'react-redux';
import type {ScreenProps} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {getDataKnowledge} from '@/store/family/reads';
import {saveDueDate, saveNewChild} from '@/store/family/saving';
import {WINDOWS} from '../dates';
import {useSaving} from '../useSaving';
import {announce} from './announce';
import {KINDS, PREGNANCY, RecordForm} from './RecordForm';

/** Records a pregnancy, or a boy or a girl. */
export function CreateNewChild({
  componentId,
  setBirthdayOnly,
  setChildrenOnly,
  onSaveBirthdaySuccess,
}: ScreenProps<typeof Screens.CreateNewChild>) {
  const dispatch = useDispatch<AppDispatch>();
  const tabs = KINDS.filter(({kind}) => (kind === PREGNANCY ? !setChildrenOnly : !setBirthdayOnly));
  const [kind, setKind] = useState(tabs[0]?.kind ?? PREGNANCY);
  const [date, setDate] = useState('');
  const isPregnancy = kind === PREGNANCY;

  const {isSaving, save} = useSaving(async () => {
    if (isPregnancy) {
      const pregnancy = await saveDueDate(dispatch, date);
      announce('Cập nhật ngày dự sinh thành công!');
      if (pregnancy) {
        dispatch(getDataKnowledge(pregnancy.assistance?.id ?? 1));
        onSaveBirthdaySuccess?.();
      }
    } else {
      await saveNewChild(dispatch, date, kind);
      announce('Cập nhật thông tin con thành công!');
      onSaveBirthdaySuccess?.();
    }
    popScreen(componentId);
  }, 'Cập nhật thất bại!');

  return (
    <RecordForm
      tabs={tabs}
      kind={kind}
      onChangeKind={chosen => {
        setKind(chosen);
        setDate('');
      }}
      label={isPregnancy ? 'Nhập ngày dự sinh do bác sỹ cung cấp:' : 'Ngày sinh của con'}
      date={date}
      datesNow={isPregnancy ? WINDOWS.dueDate : WINDOWS.newChild}
      onChangeDate={setDate}
      isSaving={isSaving}
      onSave={save}
    />
  );
}
