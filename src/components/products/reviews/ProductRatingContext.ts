import type {FlashListRef} from '@shopify/flash-list';
import {createContext, type RefObject, useContext} from 'react';
import {Dimensions, type ScrollView, type TextInput, type View} from 'react-native';

type List = Pick<FlashListRef<unknown>, 'scrollToOffset' | 'getNativeScrollRef'>;
type WithContent = ScrollView & {getInnerViewRef: () => View | null};

/** The list that holds a review form, where it is to bring the form's text field to one height. */
export const ProductRatingContext = createContext<RefObject<List | null> | null>(null);

/** How far above the middle of the window the text field comes to stand. */
const LIFT = 122;

export function useRevealOnFocus(field: RefObject<TextInput | null>) {
  const holder = useContext(ProductRatingContext);
  return () => {
    const list = holder?.current;
    const content = (list?.getNativeScrollRef() as WithContent | undefined)?.getInnerViewRef();
    if (!list || !content) return;
    field.current?.measureLayout(content, (_x, y) =>
      list.scrollToOffset({offset: y - Dimensions.get('window').height / 2 + LIFT, animated: true}),
    );
  };
}
