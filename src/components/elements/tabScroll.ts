import {Dimens} from '@/utils/scaling';

export type TabPlace = {left: number; right: number; width: number};

/**
 * Where the tab bar scrolls to so that the tab at `index` is in view: the start for the first two,
 * else the tab's middle in the middle of the bar. Undefined while the tab has not been measured.
 */
export function tabScrollTarget(index: number, tab: TabPlace | undefined, barWidth?: number) {
  if (!tab?.right) return undefined;
  if (index <= 1) return 0;
  if (barWidth && tab.right > barWidth / 2) return tab.right - barWidth / 2 - tab.width / 2;
  return Math.max(0, tab.left - Dimens.width / 2);
}
