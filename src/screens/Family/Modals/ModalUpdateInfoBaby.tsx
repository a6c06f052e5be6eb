/*
 * Edits the gender and birthday of the youngest child in the store, or creates a child when there
 * is none. The form copies the child's values once, when it opens, and works on its own state from
 * then on. Saving picks the edit or the creation, then tells the user, then closes; a failure at
 * the first step skips the other two.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {shownBirthday} from '@/api/family/birthdays';
import {GENDER} from '@/api/family/records';
import {ItemPickDate} from '@/components/elements/ItemPickDate';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';
import {closeModal} from '@/components/modals/closeModal';
import {type ScreenProps, showToast} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {saveNewChild} from '@/store/family/saving';
import {selectYoungestChild} from '@/store/family/slices';
import {Colors, Typography} from '@/theme';
import {WINDOWS} from '../dates';
import {FAMILY_ICONS} from '../icons';
import {saveChildEdit} from '../saving';
import {useSaving} from '../useSaving';
import {DateSheet} from './DateSheet';

const LABEL = 'Nhập ngày sinh con :';

/**
 * The values are those the records use, so a choice can be saved without translation.
 */
const OPTIONS = [
  {title: 'Con trai', value: GENDER.boy},
  {title: 'Con gái', value: GENDER.girl},
];

/** Changes the youngest child, or records the first one. */
export function ModalUpdateInfoBaby({
  componentId,
}: ScreenProps<typeof Screens.ModalUpdateInfoBaby>) {
  const dispatch = useDispatch<AppDispatch>();
  // Its absence is what makes this form a creation.
  const child = useSelector(selectYoungestChild);
  // Boy is the first choice for a new child. For a recorded child, each value other than boy
  // selects girl, so one of the two options is always ticked.
  const [gender, setGender] = useState<number>(
    !child || child.gender === GENDER.boy ? GENDER.boy : GENDER.girl,
  );
  // Empty when there is no birthday to show, and saving is then disabled until one is picked.
  const [date, setDate] = useState(shownBirthday(child?.info?.birthdate));

  // Reads `gender` and `date` as they were in the render whose button was pressed.
  const {isSaving, save} = useSaving(async () => {
    // An edit passes the child along with the new values, while a creation needs only the date and
    // the gender.
    if (child) await saveChildEdit(dispatch, child, date, {gender});
    else await saveNewChild(dispatch, date, gender);
    // Reached only once the save has resolved, so success is never announced for a rejected one.
    showToast({message: 'Bạn đã cập nhật thông tin con thành công!'});
    await closeModal(componentId);
  }, 'Cập nhật thông tin con thất bại');

  // Both the options and the picker are locked while saving, so the form cannot drift from what is
  // being sent.
  return (
    <DateSheet
      componentId={componentId}
      label="Thông tin con"
      picture={FAMILY_ICONS.newborn}
      canSave={Boolean(date)}
      isSaving={isSaving}
      onSave={save}
    >
      <View role="radiogroup" aria-label="Giới tính" style={styles.options}>
        {OPTIONS.map(({title, value}) => (
          <Touchable
            key={value}
            role="radio"
            aria-checked={value === gender}
            disabled={isSaving}
            onPress={() => setGender(value)}
            style={styles.option}
          >
            <TickMark checked={value === gender} />
            <Text style={styles.title}>{title}</Text>
          </Touchable>
        ))}
      </View>
      <Text style={styles.label}>{LABEL}</Text>
      <ItemPickDate
        aria-label={LABEL}
        value={date}
        getDate={setDate}
        datesNow={WINDOWS.anyBirthday}
        disabled={isSaving}
      />
    </DateSheet>
  );
}

/**
 * The height of 44 gives each option a row that is easy to hit, larger than its tick and text.
 */
const styles = StyleSheet.create({
  options: {flexDirection: 'row', justifyContent: 'space-evenly'},
  option: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 44, paddingHorizontal: 12},
  title: {...Typography['16r'], color: Colors.ink900},
  label: {...Typography['14m'], color: Colors.ink900},
});
