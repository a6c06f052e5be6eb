// Scrolls the product page to one of its sections.
import type {FlashListRef} from '@shopify/flash-list';
import {useRef} from 'react';
import type {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ProductRecord} from '@/api/shop/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {HEADER_HEIGHT} from './Header';

type Anchor = 'ratings' | 'description';

export function useAnchors() {
  const {top} = useSafeAreaInsets();
  const list = useRef<FlashListRef<ProductRecord>>(null);
  const sections = useRef<View>(null);
  const anchors = useRef<Partial<Record<Anchor, View | null>>>({});
  /** A scroll waits until all sections are drawn. */
  const waiting = useRef<(() => void)[] | null>([]);

  const anchor = (key: Anchor) => ({
    collapsable: false,
    ref: (view: View | null) => {
      anchors.current[key] = view;
    },
  });

  const scrollTo = useLatestCallback((key: Anchor, animated: boolean) => {
    function scroll() {
      if (!sections.current) return;
      anchors.current[key]?.measureLayout(sections.current, (_x, y) =>
        list.current?.scrollToOffset({offset: y - top - HEADER_HEIGHT, animated}),
      );
    }
    if (waiting.current) waiting.current.push(scroll);
    else scroll();
  });

  const onDrawn = useLatestCallback(() => {
    waiting.current?.at(-1)?.();
    waiting.current = null;
  });

  return {list, sections, anchor, scrollTo, onDrawn};
}
