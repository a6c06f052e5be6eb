// Measuring, picking and capturing pictures.
import {GRANTED, standInForExpoModule} from './expoModule';

const SIZE = {width: 320, height: 240};

jest.doMock('react-native/Libraries/Image/NativeImageLoaderAndroid', () => ({
  __esModule: true,
  default: {getSize: async () => SIZE, prefetchImage: async () => true},
}));

const photo = {...SIZE, uri: 'file:///cache/photo.jpg', type: 'image', mimeType: 'image/jpeg'};
const pick = async () => ({canceled: false, assets: [photo]});
const grant = async () => GRANTED;

standInForExpoModule('ExponentImagePicker', {
  launchImageLibraryAsync: pick,
  launchCameraAsync: pick,
  getMediaLibraryPermissionsAsync: grant,
  requestMediaLibraryPermissionsAsync: grant,
  getCameraPermissionsAsync: grant,
  requestCameraPermissionsAsync: grant,
});

type Fiber = {type: unknown; child: Fiber | null; sibling: Fiber | null};

/** The pictures of expo-image lie in the memory of the graphics card. */
const holdsHardwareBitmap = (fiber: Fiber | null): boolean =>
  fiber !== null &&
  (/ExpoImage/.test(String(fiber.type)) ||
    holdsHardwareBitmap(fiber.child) ||
    holdsHardwareBitmap(fiber.sibling));

// The library's own JavaScript finds no view in Jest.
jest.doMock('react-native-view-shot', () => ({
  async captureRef({current}: {current: {_reactInternals: Fiber}}) {
    if (holdsHardwareBitmap(current._reactInternals.child)) {
      throw new Error("Software rendering doesn't support hardware bitmaps");
    }
    return 'file:///cache/capture.jpg';
  },
}));
