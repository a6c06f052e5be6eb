// Tells the reports who uses the application.
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import {useEffect} from 'react';
import {useSelector} from 'react-redux';
import {setUserId, setUserProperties} from '@/platform/analytics';
import type {UserRecord} from '@/session/Storage';
import type {RootState} from '@/store';

// Without the plugin dayjs ignores a format given as second argument, and the due date, written
// day first, would be left to the engine's own date parsing.
dayjs.extend(customParseFormat);

const DATE = 'YYYY/MM/DD';
const flag = (value: unknown) => (value ? '1' : '0');
/**
 * Takes seconds, not milliseconds, and gives the date in the device's time zone. A 0 counts as
 * unknown, just like null.
 */
const dateOf = (seconds?: number | null) => (seconds ? dayjs.unix(seconds).format(DATE) : '0');

type Family = Pick<RootState['userAssistant'], 'children' | 'pregnant'>;

export function userProperties(
  user: UserRecord | null | undefined,
  {children, pregnant}: Partial<Family> = {},
) {
  // Only the first child is described; a family without children gives "0" for both `baby_info`
  // and `has_baby`.
  const child = children?.[0]?.info;
  const dueDate = pregnant?.dueDate;
  return {
    user_id: String(user?.id),
    user_phone: user?.phone || '0',
    acc_create_date: dateOf(user?.createdAt),
    baby_info: dateOf(child?.birthdate),
    is_pregnant: flag(dueDate),
    pregnant_info: dueDate ? dayjs(dueDate, 'DD-MM-YYYY').format(DATE) : '0',
    is_seeding: flag(user?.isMaster),
    is_student: flag(user?.isStudent),
    is_trial_student: flag(user?.isTrialStudent),
    has_baby: flag(child),
  };
}

export function useAnalyticsIdentity() {
  const user = useSelector(({app}: RootState) => app.user);
  const family = useSelector(({userAssistant}: RootState) => userAssistant);
  // The effect compares by identity, so the reports are told anew whenever the store replaces the
  // user or the family, even with equal contents.
  useEffect(() => {
    setUserId(String(user?.id));
    setUserProperties(userProperties(user, family));
  }, [user, family]);
}
