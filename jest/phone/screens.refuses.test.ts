import {walkScreens} from './support/walkScreens';

walkScreens('refuses');
