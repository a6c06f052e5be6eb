// Entries of the menus of posts and comments.

export const USER_FEED_ACTIONS_KEY = {
  MESSAGE: 'message',
  COPYLINK: 'copy-link',
  REPORT: 'report',
  DELETE: 'delete',
  SHARE: 'share',
  BLOCK: 'block',
  HIDE: 'hide',
  FOLLOW: 'follow',
  UNFOLLOW: 'unfollow',
  CopyContent: 'copy',
} as const;

/** The post menu, in the order shown. */
export const USER_FEED_ACTIONS = [
  {key: USER_FEED_ACTIONS_KEY.UNFOLLOW, icon: 'ic-user-x', title: 'Huỷ theo dõi'},
  {key: USER_FEED_ACTIONS_KEY.FOLLOW, icon: 'ic-user-plus', title: 'Theo dõi'},
  {key: USER_FEED_ACTIONS_KEY.MESSAGE, icon: 'ic-chat', title: 'Nhắn tin với'},
  {key: USER_FEED_ACTIONS_KEY.SHARE, icon: 'ic-share', title: 'Chia sẻ bài viết'},
  {key: USER_FEED_ACTIONS_KEY.COPYLINK, icon: 'ic-link', title: 'Sao chép liên kết'},
  {key: USER_FEED_ACTIONS_KEY.BLOCK, icon: 'ic-user-minus', title: 'Chặn người dùng này'},
  {key: USER_FEED_ACTIONS_KEY.HIDE, icon: 'ic-eye-off', title: 'Ẩn bài viết này'},
  {key: USER_FEED_ACTIONS_KEY.REPORT, icon: 'ic-warnning', title: 'Báo cáo vi phạm'},
  {key: USER_FEED_ACTIONS_KEY.DELETE, icon: 'ic-delete', title: 'Xóa'},
] as const;

export type PostMenuEntry = (typeof USER_FEED_ACTIONS)[number];

export type CommentMenuEntry = {
  key: string;
  icon: string;
  title: string;
  /** Who may use the entry: "master" moderates, "owner" wrote the post. Without it everyone may. */
  roles?: readonly ('master' | 'owner')[];
};

/** The comment menu, in the order shown. */
export const COMMENT_EDIT_ACTION: readonly CommentMenuEntry[] = [
  {
    roles: ['master', 'owner'],
    key: USER_FEED_ACTIONS_KEY.DELETE,
    icon: 'ic-delete',
    title: 'Xóa bình luận',
  },
  {key: USER_FEED_ACTIONS_KEY.CopyContent, icon: 'ic-check-list', title: 'Sao chép'},
  {key: USER_FEED_ACTIONS_KEY.REPORT, icon: 'ic-warnning', title: 'Báo cáo vi phạm'},
];
