import type {FlashListRef} from '@shopify/flash-list';
import {createContext, type RefObject, useContext} from 'react';
import {Dimensions, type ScrollView, type TextInput, type View} from 'react-native';

type Scroller = ScrollView | Pick<FlashListRef<unknown>, 'scrollToOffset' | 'getNativeScrollRef'>;
type WithContent = ScrollView & {getInnerViewRef: () => View | null};

/** The list or scroll view that holds a review form. */
export const ProductRatingContext = createContext<RefObject<Scroller | null> | null>(null);

/** How far above the middle of the window the text field comes to stand. */
const LIFT = 122;

/** Returns what scrolls the form's text field clear of the keyboard. */
export function useRevealOnFocus(field: RefObject<TextInput | null>) {
  const holder = useContext(ProductRatingContext);
  return () => {
    const list = holder?.current;
    if (!list) return;
    const scrollView = ('scrollToOffset' in list ? list.getNativeScrollRef() : list) as WithContent;
    const content = scrollView?.getInnerViewRef?.();
    if (!content) return;
    field.current?.measureLayout(content, (_x, y) =>
      scrollView.scrollTo({y: y - Dimensions.get('window').height / 2 + LIFT, animated: true}),
    );
  };
}
