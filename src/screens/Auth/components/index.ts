export {AgreeFooter} from './AgreeFooter';
export {LogInFooter} from './LogInFooter';
