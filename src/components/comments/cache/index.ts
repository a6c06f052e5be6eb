export {useComment} from './useComment';
export {useComments} from './useComments';
