// How the application shows its screens: stacks, tabs, modals and overlays, on a phone and in a
// browser. `host` changes what is shown, `NavigationHostView` draws it.
export {host} from './host';
export * from './types';
export {useBottomTab} from './useBottomTab';
export {NavigationHostView} from './view/NavigationHostView';
