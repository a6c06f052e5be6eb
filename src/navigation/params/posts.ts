// The props of the screens of posts, comments, videos and topics.
import type {CommentOrder, CommentRecord, NewComment, PostRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';
import type {ProductRecord} from '@/api/shop/records';
import type {CommentMenuEntry, PostMenuEntry} from '@/config/constants/menus';
import type {Screens} from '../Screens';
import type {NoParams, SharedPosition, Traits} from './shared';

export type PostsParams = {
  [Screens.Videos]: SharedPosition & {
    /** A link or a notification knows only the id. */
    initialItem: Partial<Omit<PostRecord, 'id'>> & {id: Id};
    /** Shows the item at once, while what belongs to it is loading. */
    shouldLoadPost?: boolean;
    /** The post whose comments open with it. */
    openCommentPostId?: Id;
    analyticsTraits?: Traits;
  };
  [Screens.VideoProductsModal]: {
    products?: readonly ProductRecord[] | null;
    /** Lets the video go on. */
    onPressClose?: () => void;
    analyticsTraits?: Traits;
  };
  [Screens.VideoAds]: SharedPosition & {post: PostRecord};
  [Screens.PostDetail]: {
    postId: Id;
    /** The colour behind a short text; the list that shows the post has chosen it. */
    color?: string;
    /** "view-comments" opens the post at its comments. */
    action?: string;
    /** Comes first among them, and opens the post there too. */
    priorityCommentId?: Id;
    isValidLocationToAnswerStudentQuestion?: boolean;
    post_position?: number;
    analyticsTraits?: Traits;
    [parameter: string]: unknown;
  };
  [Screens.PickerModal]: {
    post?: PostRecord;
    /** Whether the signed-in user follows the writer. */
    isFollowed?: boolean;
    /** Takes the chosen entry once the menu is gone. */
    onModalSelected?: (entry: PostMenuEntry) => void;
  };
  [Screens.Report]: {
    /** The id of the post or the comment. */
    id?: number;
    type: 'question' | 'comment';
    /** Tells the user what is reported. */
    title?: string | null;
    onReportSuccess?: () => void;
  };
  [Screens.DetailComment]: {
    postId: number;
    comment?: CommentRecord;
    /** The comment or reply that the user has begun to answer. */
    answered?: CommentRecord;
  };
  [Screens.ListCommentsVideo]: {
    post?: Partial<PostRecord>;
    onPressClose?: () => void;
    analyticsTraits?: Traits;
    isValidLocationToAnswerStudentQuestion?: boolean;
  };
  [Screens.CommentModal]: {
    onSendComment?: (comment: NewComment) => void;
    /** The name under which a comment that can't be sent waits for the next opening. */
    form?: string;
    placeholder?: string;
    onTextChange?: (text: string) => void;
  };
  [Screens.CommentEditModal]: {
    options?: readonly CommentMenuEntry[];
    postUser?: {id?: number | null} | null;
    onPressOption?: (key: string) => void;
  };
  [Screens.ModalCommentsFilter]: {
    selectedFilter?: CommentOrder;
    onSelectFilter?: (order: CommentOrder) => void;
  };
  [Screens.TopicProfile]: {topicId: Id};
  [Screens.TopicReview]: NoParams;
  /** `type` 0 opens the people, anything above it the topics. */
  [Screens.Suggestion]: {type?: number};
  [Screens.UnfollowModal]: {name?: string; type?: 'group' | 'topic'; callback?: () => void};
};
