// The insets of one screen. They start from those that the navigation host leaves to it.
export {SafeAreaProvider as ScreenInsetsProvider} from 'react-native-safe-area-context';
