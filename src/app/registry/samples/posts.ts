// Sample props for the screens of posts, comments, videos and topics.
import {COMMENT_EDIT_ACTION} from '@/config/constants/menus';
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies post, comment, video and topic screens with props that share a few records. `lan` is
 * the author of the comment below and of the post in the picker sample, and that comment in turn
 * feeds the report and detail screens. The samples hold references to these objects, so a change
 * made in place would show in each of them.
 */
const lan = {
  id: 2,
  name: 'Trần Ngọc Lan',
  avatar: '{origin}/pictures/avatar/woman-artist-light.webp',
};
const comment = {id: 300100, user: lan, content: 'Chị khóc từ lúc bước vào cửa luôn em ơi 😂'};

/**
 * Only `${picture}` is filled in; `{origin}` has no dollar sign and stays as text, so
 * 'puzzle-piece' gives '{origin}/pictures/square/puzzle-piece.webp'.
 */
const product = (id: number, name: string, price: number, picture: string) => ({
  id,
  name,
  price,
  images: [{url: `{origin}/pictures/square/${picture}.webp`}],
});

/**
 * The edit menu's options come from the application's constants; like the rest they must survive
 * JSON, so they can't carry functions.
 */
export const postsSamples = {
  [Screens.PostDetail]: {postId: 3001},
  [Screens.PickerModal]: {post: {id: 3002, user: lan}},
  [Screens.Report]: {id: comment.id, type: 'comment', title: comment.content},
  [Screens.UnfollowModal]: {name: 'Mang thai'},
  [Screens.Suggestion]: {},
  [Screens.CommentModal]: {},
  [Screens.CommentEditModal]: {options: COMMENT_EDIT_ACTION, postUser: {id: 1}},
  [Screens.ModalCommentsFilter]: {selectedFilter: 'highlight'},
  [Screens.ListCommentsVideo]: {post: {id: 3001, numberComment: 2}},
  [Screens.DetailComment]: {postId: 3001, comment},
  [Screens.Videos]: {initialItem: {id: 3014}, shouldLoadPost: true},
  [Screens.VideoAds]: {
    post: {
      id: 3014,
      videos: [{url: '{origin}/clips/walk.mp4', ratio: 1.5}],
      ads: {id: 1, url: '{origin}/cham-soc-thai-ky'},
    },
  },
  [Screens.VideoProductsModal]: {
    products: [
      product(101, 'Bình sữa cổ rộng chống sặc', 199_000, 'baby-bottle'),
      product(106, 'Sách vải đầu đời cho bé', 89_000, 'open-book'),
      product(110, 'Bộ xếp hình gỗ', 259_000, 'puzzle-piece'),
    ],
  },
  [Screens.TopicProfile]: {topicId: 201},
  [Screens.TopicReview]: {},
} satisfies SampleTable;
