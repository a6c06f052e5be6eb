export {useComment} from './useComment';
export {useComments} from './useComments';
export {useSendComment} from './useSendComment';
