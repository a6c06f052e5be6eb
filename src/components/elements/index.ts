// The element kit: small building blocks that every screen places. `FontIcon` and the user
// indicator are imported from their own modules.
export {ActionButton} from './ActionButton';
export {Badge} from './Badge';
export {Button} from './Button';
export {CheckBox} from './CheckBox';
export {CircularGradientProgress} from './CircularGradientProgress';
export {Clock} from './Clock';
export {CountDown} from './CountDown';
export {EmptyList} from './EmptyList';
export {FloatLabelTextField, type FloatLabelTextFieldHandle} from './FloatLabelTextField';
export {Html} from './Html';
export {LikeButton} from './LikeButton';
export {ListEnd} from './ListEnd';
export {PressableScale} from './PressableScale';
export {ProgressBar} from './ProgressBar';
export {ScrollableTabBar} from './ScrollableTabBar';
export {SearchBarV2} from './SearchBarV2';
export {SearchBarWhite} from './SearchBarWhite';
export * from './UserLabel';
