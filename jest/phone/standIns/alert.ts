// Android's alerts. There is one at most, and one that is asked for in the background never comes.
import {AppState} from 'react-native';

type Options = {title: string; message: string};

export const alert: {shown?: Options} = {};

jest.doMock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  __esModule: true,
  default: {
    getConstants: () => ({}),
    showAlert(options: Options) {
      if (AppState.currentState === 'active') alert.shown = options;
    },
  },
}));
