// How much of a course is done, in whole percent. Only a finished course shows 100, and only an
// untouched one shows 0.
import type {CompletionCount, CourseRecord} from '@/api/courses/records';

export function percentOf(count?: CompletionCount | null): number {
  const total = count?.total ?? 0;
  const share = total > 0 ? Math.min(Math.max(((count?.done ?? 0) * 100) / total, 0), 100) : 0;
  if (share >= 99) return Math.floor(share);
  return share <= 1 ? Math.ceil(share) : Math.round(share);
}

export function completionOf({completion}: CourseRecord): number {
  const counts = Object.values(completion ?? {});
  const sum = (field: 'total' | 'done') =>
    counts.reduce((all, count) => all + (count?.[field] ?? 0), 0);
  return percentOf({total: sum('total'), done: sum('done')});
}
