// The groups of practices in a week, and how far each has come.
import type {PracticeGroupProgress, PracticeRecord} from '@/api/practice/records';
import {listOf} from '@/api/records';

/** The course has three groups. A week that sends fewer doesn't fill the bar. */
const GROUPS = 3;

export const ratioOf = ({totalPractice, totalPracticeCompleted}: PracticeGroupProgress) =>
  totalPractice ? (totalPracticeCompleted ?? 0) / totalPractice : 0;

export const totalRatioOf = (groups: PracticeGroupProgress[]) =>
  groups.reduce((sum, group) => sum + ratioOf(group), 0) / GROUPS;

/** Adds what the user has completed since the groups were read. No practice counts twice. */
export function withCompleted(groups: PracticeGroupProgress[], ids: unknown[]) {
  const isNew = ({id, isCompleted}: PracticeRecord) => !isCompleted && ids.includes(id);
  return groups.map(group => {
    const listPractices = listOf(group.listPractices);
    return {
      ...group,
      totalPracticeCompleted:
        (group.totalPracticeCompleted ?? 0) + listPractices.filter(isNew).length,
      listPractices: listPractices.map(one => (isNew(one) ? {...one, isCompleted: true} : one)),
    };
  });
}
