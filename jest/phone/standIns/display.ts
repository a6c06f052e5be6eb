// Nothing is really laid out: what scrolls fills the window, and every other view is a row.
import {Dimensions, ScrollView} from 'react-native';
import {standInForExpoModule} from './expoModule';

export const WINDOW = {width: 390, height: 844};
export const ROW_HEIGHT = 300;

const display = {...WINDOW, scale: 2, fontScale: 1};
Dimensions.set({window: display, screen: display});

/** Android turns the picture as it is told, and tells the application its new size. */
export const picture = {isSideways: false, lock: 0};
const {Orientation, OrientationLock}: typeof import('expo-screen-orientation') = jest.requireActual(
  'expo-screen-orientation/build/ScreenOrientation.types',
);
standInForExpoModule('ExpoScreenOrientation', {
  async lockAsync(lock: number) {
    picture.lock = lock;
    const isSideways = lock >= OrientationLock.LANDSCAPE;
    if (isSideways === picture.isSideways) return;
    picture.isSideways = isSideways;
    const {width, height, ...rest} = Dimensions.get('window');
    const turned = {...rest, width: height, height: width};
    Dimensions.set({window: turned, screen: turned});
  },
  getOrientationLockAsync: async () => OrientationLock.UNKNOWN,
  getOrientationAsync: async () =>
    picture.isSideways ? Orientation.LANDSCAPE_LEFT : Orientation.PORTRAIT_UP,
});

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
