// Nothing is really laid out: what scrolls fills the window, and every other view is a row.
import {Dimensions, ScrollView} from 'react-native';

export const WINDOW = {width: 390, height: 844};
export const ROW_HEIGHT = 300;

const display = {...WINDOW, scale: 2, fontScale: 1};
Dimensions.set({window: display, screen: display});

// A native scroll view has a tag, by which animations listen to its offset.
ScrollView.prototype.getScrollableNode = () => 1;

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const MEASURING = '@shopify/flash-list/dist/recyclerview/utils/measureLayout';
jest.doMock(MEASURING, () => ({
  ...jest.requireActual(MEASURING),
  measureParentSize: () => ({x: 0, y: 0, ...WINDOW}),
  measureFirstChildLayout: () => ({x: 0, y: 0, ...WINDOW}),
  measureItemLayout: () => ({x: 0, y: 0, width: WINDOW.width, height: ROW_HEIGHT}),
}));
