// Colours, text styles and device metrics for every screen.
export {Constants} from '@/platform/metrics';
export {Colors} from './Colors';
export {theme} from './constants';
export {Fonts} from './Fonts';
export {POST_CARD_COLORS} from './postCardColors';
export * from './presets';
export {Typography} from './Typography';
