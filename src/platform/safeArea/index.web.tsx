import {type ReactNode, use} from 'react';
import {SafeAreaInsetsContext, SafeAreaProvider} from 'react-native-safe-area-context';

/** A browser knows only the window's insets: measuring them again would hold up every opening. */
export const ScreenInsetsProvider = ({children}: {children: ReactNode}) =>
  use(SafeAreaInsetsContext) ? children : <SafeAreaProvider>{children}</SafeAreaProvider>;
