// What a course's page knows of its days, and how each answer changes it.
import {replaceEqualDeep} from '@tanstack/react-query';
import type {
  CoursePracticeDaily,
  PracticeDay,
  PracticeDayTab,
  PracticeRecord,
} from '@/api/practice/records';
import {listOf} from '@/api/records';

const DAY = 24 * 60 * 60;

type Days = {
  tabs: PracticeDay[];
  /** These three are places in `tabs`. */
  today: number;
  selected: number;
  /** Differs from `selected` while a day loads, and when it could not be had. */
  shown: number;
  day: CoursePracticeDaily | null;
  practices: PracticeRecord[];
  numberOfDayLeft: number;
  /** The page has nothing to show yet. */
  isLoading: boolean;
  /** Another day is on its way. */
  isBusy: boolean;
  /** The selected day could not be had. `day` is then the one before. */
  hasFailed: boolean;
};

export const NO_DAYS: Days = {
  tabs: [],
  today: 0,
  selected: 0,
  shown: 0,
  day: null,
  practices: [],
  numberOfDayLeft: 0,
  isLoading: true,
  isBusy: false,
  hasFailed: false,
};

/** Nothing for a user without a free period; zero or less once it is over. */
export function calculateNumberOfFreemiumDaysLeft(day: CoursePracticeDaily | null) {
  const {startedAt, duration} = day?.course ?? {};
  if (startedAt && duration) return Math.ceil((startedAt + duration - Date.now() / 1000) / DAY);
}

export const withDay = (days: Days, day: CoursePracticeDaily | null): Days => ({
  ...days,
  // What two days have in common, such as the experts, is not drawn again.
  day: replaceEqualDeep(days.day, day),
  shown: days.selected,
  practices: listOf(day?.practices),
  numberOfDayLeft: calculateNumberOfFreemiumDaysLeft(day) ?? days.numberOfDayLeft,
  isLoading: false,
  isBusy: false,
  hasFailed: false,
});

export function withTabs(days: Days, record: PracticeDayTab | null): Days {
  const tabs = listOf(record?.items);
  // An entry that is missing before today moves its place, but not its mark.
  const marked = tabs.findIndex(tab => tab.active);
  const active = marked < 0 ? Number(record?.active) || 0 : marked;
  const today = Math.max(0, Math.min(active, tabs.length - 1));
  return {...days, tabs, today, selected: today};
}
