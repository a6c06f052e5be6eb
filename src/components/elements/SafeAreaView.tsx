import {View, type ViewProps} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/**
 * Keeps its content clear of the system's bars. On a phone the library's own view measures from the
 * window, and so leaves room for a status bar above which the screen doesn't reach.
 */
export function SafeAreaView({style, ...view}: ViewProps) {
  const {top, bottom} = useSafeAreaInsets();
  return <View {...view} style={[style, {paddingTop: top, paddingBottom: bottom}]} />;
}
