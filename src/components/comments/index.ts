// Comments: the form that writes them, the thread under a post, and the rows of other lists.
export {CommentForm, type CommentFormHandle} from './CommentForm';
export {ImagePreview} from './CommentForm/ImagePreview';
export {photoActions} from './CommentForm/photoActions';
export {Comments} from './Comments';
export {useSendComment} from './cache';
export {ItemComment} from './ItemComment';
export {PostDetailComments} from './PostDetailComments';
export {useCommentCount} from './useCommentCount';
export {useCommentList} from './useCommentList';
export {useRefreshedThread} from './useRefreshedThread';
