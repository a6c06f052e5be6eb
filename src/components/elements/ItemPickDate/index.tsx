import {useEffect, useState} from 'react';
import {Keyboard, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {onMoved} from '@/navigation/unlessMoved';
import {Colors, Typography} from '@/theme';
import {DatePicker} from './DatePicker';
import {dayOf, including, nearestDay, parseDay, textOf} from './days';

type ItemPickDateProps = {
  /** "DD/MM/YYYY", or empty. */
  value: string;
  getDate: (date: string) => void;
  /** The dates that can be picked, as of the moment when it is called. */
  datesNow?: () => {minimumDate?: Date; maximumDate?: Date};
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What the date stands for; also the title of the sheet. */
  'aria-label'?: string;
};

const PLACEHOLDER = 'Ngày / Tháng / Năm';
/** How far a wheel goes where no bound is given. */
const YEARS_EITHER_WAY = 100;

function yearsFromNow(years: number): Date {
  const date = new Date();
  date.setFullYear(date.getFullYear() + years);
  return date;
}

/** The field for a date: shows it, and opens the picker. */
export function ItemPickDate({
  value,
  getDate,
  datesNow,
  disabled = false,
  style,
  'aria-label': label = 'Chọn ngày',
}: ItemPickDateProps) {
  const [isOpen, setIsOpen] = useState(false);
  const {
    minimumDate = yearsFromNow(-YEARS_EITHER_WAY),
    maximumDate = yearsFromNow(YEARS_EITHER_WAY),
  } = datesNow?.() ?? {};
  const chosen = parseDay(value);
  const bounds = including({first: dayOf(minimumDate), last: dayOf(maximumDate)}, chosen);
  const press = usePressDebounce(() => {
    Keyboard.dismiss();
    setIsOpen(true);
  });
  // On a slow phone it may open just as its form is being saved.
  if (disabled && isOpen) setIsOpen(false);
  // The picker would cover the screen that a tapped notification opens.
  useEffect(() => onMoved(() => setIsOpen(false)), []);

  return (
    <>
      <Touchable
        aria-label={`${label}, ${value || PLACEHOLDER}`}
        aria-haspopup="dialog"
        disabled={disabled}
        onPress={() => press()}
        style={[styles.field, style]}
      >
        <Text style={[styles.text, !value && styles.placeholder]}>{value || PLACEHOLDER}</Text>
        <FontIcon name="ic-chevron-down" size={22} color={Colors.ink400} />
      </Touchable>
      {isOpen && (
        <DatePicker
          title={label}
          initial={nearestDay(chosen ?? dayOf(new Date()), bounds)}
          bounds={bounds}
          onCancel={() => setIsOpen(false)}
          onConfirm={day => {
            setIsOpen(false);
            getDate(textOf(day));
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 25,
    backgroundColor: Colors.white500,
  },
  text: {...Typography['16r'], color: Colors.ink900},
  placeholder: {color: Colors.ink400},
});
