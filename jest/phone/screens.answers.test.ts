import {walkScreens} from './support/walkScreens';

walkScreens('answers');
