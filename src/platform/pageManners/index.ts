// What a phone does by itself, and an application shouldn't.
import {Appearance} from 'react-native';

// At night Android would draw fields and dialogs for a dark application.
Appearance.setColorScheme('light');
