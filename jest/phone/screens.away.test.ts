import {walkScreens} from './support/walkScreens';

walkScreens('is away');
