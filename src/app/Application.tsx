// Loading this file starts the application, once; gestures have to be ready before any screen.
import 'react-native-gesture-handler';
import '@/platform/connection';
import '@/platform/pageManners';
import {LogBox} from 'react-native';
import {NavigationHostView} from '@/platform/navigation';
import {keepSplash} from '@/platform/splash';
import {start} from './start';

LogBox.ignoreAllLogs();
keepSplash();
start();

export const Application = NavigationHostView;
