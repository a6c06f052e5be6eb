// A list that stands whole inside a page: a finger on it scrolls the page.
import type {FlashListProps, FlashListRef} from '@shopify/flash-list';
import ViewabilityHelper from '@shopify/flash-list/dist/recyclerview/viewability/ViewabilityHelper';
import {type ComponentProps, type RefObject, useEffect, useImperativeHandle, useRef} from 'react';
import {Dimensions, type View} from 'react-native';
import {usePageInView} from '@/components/hooks/usePageInView';
import {FlashList} from './FlashList';
import {leftToPage} from './leftToPage';

/**
 * One object serves all renders. It stands before the spread props, so a caller can replace it,
 * while `overrideProps` comes after them and wins.
 */
const STAYS_IN_PLACE = {disabled: true};

export function ListInPage<Item>({
  ref,
  viewabilityConfigCallbackPairs: pairs,
  ...props
}: ComponentProps<typeof FlashList<Item>>) {
  const list = useRef<FlashListRef<Item>>(null);
  // The caller's ref gets the same list object that `Sightings` measures through the inner ref.
  useImperativeHandle(ref, () => list.current as FlashListRef<Item>, []);
  return (
    <>
      <FlashList
        maintainVisibleContentPosition={STAYS_IN_PLACE}
        {...props}
        ref={list}
        overrideProps={leftToPage}
      />
      {props.data && pairs && <Sightings list={list} data={props.data} pairs={pairs} />}
    </>
  );
}

const LOOK_EVERY_MS = 500;

type SightingsProps<Item> = {
  list: RefObject<FlashListRef<Item> | null>;
  data: readonly Item[];
  pairs: NonNullable<FlashListProps<Item>['viewabilityConfigCallbackPairs']>;
};

/**
 * Such a list takes all its rows for visible. This tells in its place which of them are in the window. It
 * looks until each has been there for its time, and rests while the page is out of view.
 */
function Sightings<Item>({list, data, pairs}: SightingsProps<Item>) {
  const isInView = usePageInView();
  // New `data` or `pairs`, or a return into view, starts all watches afresh, and rows seen before
  // can be reported again. Callers should keep both the same between renders, or the waiting
  // begins anew each time.
  useEffect(() => {
    if (!isInView) return;
    const rows = [...data.keys()];
    const watches = pairs.map(({viewabilityConfig, onViewableItemsChanged}) => {
      // Each pair has its own set, as its rows may need a different time. The set only decides
      // when to stop looking; it holds back no report.
      const unseen = new Set(rows);
      const helper = new ViewabilityHelper(viewabilityConfig, (_all, fresh) => {
        const changed = fresh.map(index => {
          unseen.delete(index);
          const item = data[index] as Item;
          return {item, index, key: String(index), isViewable: true, timestamp: Date.now()};
        });
        // Both fields carry just the rows that have newly become visible, not all that are in the
        // window.
        onViewableItemsChanged?.({changed, viewableItems: changed});
      });
      return {unseen, helper};
    });

    function look(_left: number, top: number) {
      // The measurement answers through a callback, when the list may be gone.
      if (!list.current) return;
      const {getFirstItemOffset, getLayout} = list.current;
      const window = Dimensions.get('window');
      // The list itself doesn't scroll, so its offset comes from its place in the window. With
      // `top` at -300 and the first row 50 below it, 250 points of rows have passed the upper
      // edge; a list still lower down gives a negative offset.
      const scrolled = -top - getFirstItemOffset();
      for (const {helper} of watches) {
        helper.updateViewableItems(false, scrolled, window, getLayout, rows);
      }
    }
    const timer = setInterval(() => {
      // With no rows the sets are empty from the start, so the first tick ends the looking.
      if (watches.every(({unseen}) => unseen.size === 0)) return clearInterval(timer);
      const view = list.current?.getNativeScrollRef() as View | null | undefined;
      view?.measureInWindow(look);
    }, LOOK_EVERY_MS);
    return () => {
      clearInterval(timer);
      // Waits that are still running end here too, so no row is reported after the page has left
      // the view.
      for (const {helper} of watches) helper.dispose();
    };
  }, [isInView, list, data, pairs]);
  return null;
}
