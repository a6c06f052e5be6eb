// Turns codes and records of the service into what a user sees, and small sums that screens share.
import {ORDER_STATUS} from '@/config/constants/shop';
import {USER_TYPES} from '@/config/constants/users';
import {share} from '@/platform/share';
import type {UserRecord} from '@/session/Storage';
import {theme} from '@/theme/constants';
import {isNullOrEmpty} from '@/utils/validators';

const USER_LABELS: Record<number, string> = {
  [USER_TYPES.student]: 'Học viên',
  [USER_TYPES.teacher]: 'Giảng viên',
  [USER_TYPES.teacherAssistant]: 'Trợ giảng',
  [USER_TYPES.kol]: 'KOL',
  [USER_TYPES.pregnancyAssistant]: 'Trợ lý bầu',
  [USER_TYPES.newBornAssistant]: 'Trợ lý sơ sinh',
  [USER_TYPES.shop]: 'Cửa hàng',
  [USER_TYPES.eruditeMom]: 'Mẹ thông thái',
};

/** What stands beside a user's name; ordinary users have no label. */
export const getUserLabel = (type?: number): string | undefined =>
  USER_LABELS[type ?? USER_TYPES.normal];

type OrderLabel = {desc: string; color: string};

const ORDER_LABELS: Record<number, OrderLabel> = {
  [ORDER_STATUS.STATUS_ORDER_NEW]: {desc: 'Chưa xử lý', color: theme.PRIMARY_COLOR},
  [ORDER_STATUS.STATUS_ORDER_PENDING]: {desc: 'Xác nhận', color: theme.PRIMARY_COLOR},
  [ORDER_STATUS.STATUS_ORDER_PROCESS]: {desc: 'Đang giao', color: theme.STAR_COLOR},
  [ORDER_STATUS.STATUS_ORDER_DELIVERED]: {desc: 'Đã giao', color: theme.BACKGROUND_COLOR_GREEN},
  [ORDER_STATUS.STATUS_ORDER_DONE]: {desc: 'Đã giao', color: theme.BACKGROUND_COLOR_GREEN},
  [ORDER_STATUS.STATUS_ORDER_REMOVED]: {desc: 'Huỷ', color: theme.HIGHLIGHT_TEXT_COLOR},
  [ORDER_STATUS.STATUS_ORDER_CANCEL]: {desc: 'Hoàn', color: '#A5ADBB'},
};

export const checkOrderStatus = (status: number): OrderLabel =>
  ORDER_LABELS[status] ?? {desc: '', color: ''};

/** The colour of a pronunciation score from 0 to 100. */
export function getColorByScore(score: number): string {
  if (score < 70) return '#EB5757';
  return score < 80 ? '#FFAB00' : '#219653';
}

const LONGEST_PREGNANCY = 280;

/** The day of a pregnancy; 0 when it isn't known or is over. */
export function getUserPregnantInfoByDays(pregnancy?: UserRecord['userPregnancy'] | null): number {
  const {week, day} = pregnancy ?? {};
  if (typeof week !== 'number' || typeof day !== 'number') return 0;
  const days = day + 7 * week;
  return days > LONGEST_PREGNANCY ? 0 : days;
}

const DAY = 86_400_000;

/** A child's age in days; `birthdate` is in Unix seconds. */
export const getUserBabyInfoByDays = (info?: {birthdate?: number | null} | null): number =>
  info?.birthdate ? Math.round((Date.now() - info.birthdate * 1000) / DAY) : 0;

/** The sum of a record's or a list's values, texts read as numbers. */
export const sumElement = (values: object): number =>
  Object.values(values).reduce((sum, value) => sum + Number.parseFloat(value), 0);

/** The fallback also stands in when nothing is to be divided. */
export const division = (dividend: number, divisor: number, fallback = 0): number =>
  isNullOrEmpty(dividend) || isNullOrEmpty(divisor) ? fallback : dividend / divisor;

/** Shuffles the list itself, every order being equally likely. */
export function shuffleArray<Item>(list: Item[]): Item[] {
  for (let last = list.length - 1; last > 0; last--) {
    const picked = Math.floor(Math.random() * (last + 1));
    [list[last], list[picked]] = [list[picked] as Item, list[last] as Item];
  }
  return list;
}

/** Opens the system's share sheet; what the user does there isn't reported. */
export function shareContent(title: string, message: string, url: string, subject: string) {
  share({title, message, url, subject}).catch(() => {});
}

type Fields = Record<string, unknown>;

/** For components that decide themselves whether to redraw: true when a named field changed. */
export function checkShouldComponentUpdate(
  nextProps: object,
  nextState: object | null,
  propKeys: readonly string[],
  stateKeys: readonly string[],
  props: object,
  state: object | null,
): boolean {
  const differs = (next: unknown, current: unknown) => (key: string) =>
    (next as Fields)[key] !== (current as Fields)[key];
  try {
    return propKeys.some(differs(nextProps, props)) || stateKeys.some(differs(nextState, state));
  } catch {
    return false;
  }
}
