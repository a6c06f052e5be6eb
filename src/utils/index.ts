// The helpers at one glance. Code imports the defining module: this file would load them all.
import './dates';

export * from '@/analytics/events';
export {getUserIndicator} from '@/components/elements/UserIndicator';
export * from '@/config/remoteConfig';
export {isLogin, pushSingleScreen, requireLogin, showEcCart, showLogin} from '@/navigation';
export * from '@/navigation/routing';
export {iconsLoader, iconsMap} from '@/theme/iconsMap';
export * from './helpers/display';
export * from './helpers/optimistic';
export * from './helpers/video';
export * from './numbers';
export * from './scaling';
export * from './slug';
export * from './stringify';
export * from './url';
export * from './validators';
