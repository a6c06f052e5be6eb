// Tells analytics who has signed in, and how.
import dayjs from 'dayjs';
import {logSignInEvent} from '@/analytics/events';
import {setUserId, setUserProperties} from '@/platform/analytics';
import type {LoginResult} from './actions';

const day = (seconds: number | null | undefined, format: string) =>
  seconds ? dayjs.unix(seconds).format(format) : '';

const flag = (value: unknown) => (value ? '1' : '0');

function userProperties({user, isStudent, groups}: LoginResult) {
  const firstChild = user.babies?.[0]?.info;
  const {week, dueDate} = user.userPregnancy ?? {};
  return {
    user_id: String(user.id),
    user_phone: user.phone || null,
    acc_create_date: day(user.createdAt, 'YYYY/MM/DD'),
    baby_info: day(firstChild?.birthdate, 'YYYY/MM/DD'),
    is_pregnant: flag((week ?? -1) > -1),
    pregnant_info: (dueDate ?? '').split('-').reverse().join('/'),
    is_seeding: flag(user.isMaster),
    is_student: flag(isStudent),
    is_trial_student: flag(user.isTrialStudent),
    has_baby: flag(firstChild),
    groups: (groups ?? []).join(),
  };
}

export async function logSignIn(result: LoginResult) {
  const {user, newUser, authType} = result;
  await setUserId(String(user.id));
  await setUserProperties(userProperties(result));
  if (newUser) await logSignInEvent('sign_up', authType);
  else await logSignInEvent('login', authType, {created_date: day(user.createdAt, 'YYYYMMDD')});
}
