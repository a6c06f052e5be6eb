// The screens of posts, comments, videos and topics.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * Ids and component names part ways in several entries. The id is what the table is looked up by,
 * the destructured name what the module has to export; changing one does not call for changing the
 * other.
 */
export const postsScreens = {
  [Screens.PostDetail]: () =>
    import('@/screens/Post/PostDetail/PostDetail').then(({PostDetail}) => PostDetail),
  [Screens.PickerModal]: () =>
    import('@/screens/Post/PickerModal').then(({PickerModal}) => PickerModal),
  [Screens.Report]: () =>
    import('@/screens/Post/ReportUserPost').then(({ReportUserPost}) => ReportUserPost),
  // The file and the export have a capital F in UnFollowModal, the id a small one.
  [Screens.UnfollowModal]: () =>
    import('@/screens/Post/UnFollowModal').then(({UnFollowModal}) => UnFollowModal),
  [Screens.Suggestion]: () =>
    import('@/screens/Suggestion/Suggestion').then(({Suggestion}) => Suggestion),
  [Screens.CommentModal]: () =>
    import('@/screens/Post/CommentModal').then(({CommentModal}) => CommentModal),
  [Screens.CommentEditModal]: () =>
    import('@/screens/Post/CommentEditModal').then(({CommentEditModal}) => CommentEditModal),
  [Screens.ModalCommentsFilter]: () =>
    import('@/screens/Post/ModalCommentsFilter').then(
      ({ModalCommentsFilter}) => ModalCommentsFilter,
    ),
  // Despite the Video in the id, the component is ListComments from the Post folder, not one from
  // the Video folder.
  [Screens.ListCommentsVideo]: () =>
    import('@/screens/Post/ListComments').then(({ListComments}) => ListComments),
  [Screens.DetailComment]: () =>
    import('@/screens/Post/DetailComment').then(({DetailComment}) => DetailComment),
  [Screens.Videos]: () => import('@/screens/Video/Videos').then(({Videos}) => Videos),
  [Screens.VideoAds]: () => import('@/screens/Video/VideoAds').then(({VideoAds}) => VideoAds),
  // The words are turned round: the id VideoProductsModal opens ModalVideoProducts.
  [Screens.VideoProductsModal]: () =>
    import('@/screens/Video/ModalVideoProducts').then(({ModalVideoProducts}) => ModalVideoProducts),
  [Screens.TopicProfile]: () =>
    import('@/screens/Topic/TopicProfile/TopicProfile').then(({TopicProfile}) => TopicProfile),
  // The module exports plain Reviews; product reviews have entries of their own in products.ts.
  [Screens.TopicReview]: () =>
    import('@/screens/Topic/Reviews/Reviews').then(({Reviews}) => Reviews),
} satisfies ScreenTable;
