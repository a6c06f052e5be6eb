export {Avatar} from './Avatar';
export {LazyImage} from './LazyImage';
