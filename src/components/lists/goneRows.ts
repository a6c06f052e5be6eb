// When a list gets shorter, the library may look once more for a row that is gone: the row reports its
// size late, or a drawing began before. It then throws for want of a layout, or asks for the key of
// nothing. This can go with the library's issues 2291 and 2440.
import {RecyclerViewManager} from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

type LayoutParams = Parameters<RecyclerViewManager<unknown>['updateLayoutParams']>;

const NO_LAYOUT = {x: 0, y: 0, width: 0, height: 0};
const {getDataKey, updateLayoutParams} = RecyclerViewManager.prototype;

Object.assign(RecyclerViewManager.prototype, {
  getLayout(this: RecyclerViewManager<unknown>, index: number) {
    return this.tryGetLayout(index) ?? NO_LAYOUT;
  },
  getDataKey(this: RecyclerViewManager<unknown>, index: number) {
    return index < this.getDataLength() ? getDataKey.call(this, index) : `gone ${index}`;
  },
  // It notes how far it is scrolled from its first row, and keeps that when its head grows: rows that
  // were pushed out of view would still count as seen.
  updateLayoutParams(this: RecyclerViewManager<unknown>, ...layout: LayoutParams) {
    const scrolled = this.getAbsoluteLastScrollOffset();
    updateLayoutParams.apply(this, layout);
    // biome-ignore lint/complexity/useLiteralKeys: the field is private
    this['engagedIndicesTracker'].scrollOffset = scrolled - this.firstItemOffset;
  },
} satisfies Partial<RecyclerViewManager<unknown>>);
