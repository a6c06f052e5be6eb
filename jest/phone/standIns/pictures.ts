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

jest.doMock('react-native-view-shot/src/specs/NativeRNViewShot', () => ({
  __esModule: true,
  default: {captureRef: async () => 'file:///cache/capture.png', releaseCapture() {}},
}));
