// Saving to the photo library.
import {GRANTED, nothing, standInForExpoModule} from './expoModule';

standInForExpoModule('ExpoMediaLibrary', {
  MediaType: {},
  SortBy: {},
  requestPermissionsAsync: async () => GRANTED,
  saveToLibraryAsync: nothing,
});
