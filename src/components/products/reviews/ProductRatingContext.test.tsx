import {renderHook} from '@testing-library/react';
import type {ContextType} from 'react';
import {Dimensions, type TextInput} from 'react-native';
import {ProductRatingContext, useRevealOnFocus} from './ProductRatingContext';

const FIELD_AT = 900;
const field = {
  measureLayout: (_content: unknown, tell: (x: number, y: number) => void) => tell(0, FIELD_AT),
} as unknown as TextInput;

function focusWithin(list: unknown) {
  const holder = {current: list} as ContextType<typeof ProductRatingContext>;
  renderHook(() => useRevealOnFocus({current: field}), {
    wrapper: ({children}) => <ProductRatingContext value={holder}>{children}</ProductRatingContext>,
  }).result.current();
}

it('scrolls a list until the field stands above the middle of the window', () => {
  const scrollToOffset = jest.fn();
  focusWithin({scrollToOffset, getNativeScrollRef: () => ({getInnerViewRef: () => ({})})});
  const [{offset}] = scrollToOffset.mock.calls[0];
  expect(Dimensions.get('window').height / 2 - (FIELD_AT - offset)).toBe(122);
});

it('does nothing where the screen holds no list', () => {
  expect(() => focusWithin(null)).not.toThrow();
});
