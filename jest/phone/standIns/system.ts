// What Android itself tells the application: that it is in front, the back key, links, and
// that it has no store.
import {AppState, DeviceEventEmitter, Linking} from 'react-native';
import {standInForExpoModule} from './expoModule';
import {closeKeyboard, keyboard} from './keyboard';

AppState.currentState = 'active';

jest
  .mocked(Linking.addEventListener)
  .mockImplementation((type, listener) => DeviceEventEmitter.addListener(type, listener));

standInForExpoModule('ExpoStoreReview', {isAvailableAsync: async () => false});

export const followLink = (url: string) => DeviceEventEmitter.emit('url', {url});
/** An open keyboard keeps the key to itself. */
export const pressBackKey = () =>
  keyboard.isOpen ? closeKeyboard() : DeviceEventEmitter.emit('hardwareBackPress');
