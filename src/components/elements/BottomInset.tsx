import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/** The last thing on a screen or in its list: keeps the others clear of the system's bar. */
export const BottomInset = () => <View style={{height: useSafeAreaInsets().bottom}} />;
