// Comments: the form that writes them, the thread under a post, and the rows of other lists.
export {CommentForm, type CommentFormHandle} from './CommentForm';
export {ImagePreview} from './CommentForm/ImagePreview';
export {photoActions} from './CommentForm/photoActions';
export {Comments} from './Comments';
export {ItemComment} from './ItemComment';
export {PostDetailComments, type PostDetailCommentsHandle} from './PostDetailComments';
export {useCommentCount} from './useCommentCount';
export {useCommentList} from './useCommentList';
export {useRefreshedThread} from './useRefreshedThread';
