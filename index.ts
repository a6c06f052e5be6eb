import {registerRootComponent} from 'expo';

import '@/platform/sharedCode';

import {App} from '@/app/App';

registerRootComponent(App);
