// Measures of the device, read anew at each use.
import {Dimensions, Platform} from 'react-native';
import {type EdgeInsets, initialWindowMetrics} from 'react-native-safe-area-context';

const NO_INSETS: EdgeInsets = {top: 0, right: 0, bottom: 0, left: 0};

export const Constants = {
  get windowWidth() {
    return Dimensions.get('window').width;
  },
  get windowHeight() {
    return Dimensions.get('window').height;
  },
  get screenWidth() {
    return Dimensions.get('screen').width;
  },
  get screenHeight() {
    return Dimensions.get('screen').height;
  },
  isIOS: Platform.OS === 'ios',
  isAndroid: Platform.OS !== 'ios',
  /** A browser goes the Android way too, but for the few things that ask for this. */
  isAndroidPhone: Platform.OS === 'android',
  /** So near to its sides, an Android phone takes a drag for the way back. */
  backZone: Platform.OS === 'android' ? 40 : 0,
  /** An iPhone that needs the larger insets above and below the screen's content. */
  isIphoneX: Platform.OS === 'ios' && (initialWindowMetrics?.insets.bottom ?? 0) > 0,
  getSafeAreaInsets: (): EdgeInsets => initialWindowMetrics?.insets ?? NO_INSETS,
};
