export {AgreeFooter} from './AgreeFooter';
export {AvatarPicker} from './AvatarPicker';
export {LogInFooter} from './LogInFooter';
