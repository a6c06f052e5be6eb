/*
 * Chooses which entries the signed-in user gets in a post's menu and how they read, then leaves
 * the drawing and the choosing to MenuSheet. The filter looks at the writer, the follow state and
 * the user in Storage whenever the menu is drawn.
 */
import {MenuSheet} from '@/components/modals/MenuSheet';
import {
  type PostMenuEntry,
  USER_FEED_ACTIONS,
  USER_FEED_ACTIONS_KEY,
} from '@/config/constants/menus';
import {USER_TYPES} from '@/config/constants/users';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';

type Key = PostMenuEntry['key'];

type PickerModalProps = ScreenProps<typeof Screens.PickerModal>;

const {DELETE, MESSAGE, BLOCK, FOLLOW, UNFOLLOW} = USER_FEED_ACTIONS_KEY;
/**
 * Withheld on the user's own post.
 */
const ABOUT_OTHERS: readonly Key[] = [MESSAGE, BLOCK, FOLLOW, UNFOLLOW];
const NAMING_THE_WRITER: readonly Key[] = [MESSAGE, FOLLOW, UNFOLLOW];

function isOffered(key: Key, {post, isFollowed = false}: PickerModalProps): boolean {
  // Without a writer the id is 0, without a signed-in user it is undefined. The two don't match,
  // so nobody then passes for the owner.
  const {id: writerId = 0, type: writerType} = post?.user ?? {};
  const isOwn = writerId === Storage.user?.id;
  if (key === DELETE) return isOwn || Boolean(Storage.user?.isMaster);
  if (isOwn && ABOUT_OTHERS.includes(key)) return false;
  if (key === MESSAGE) return writerType !== USER_TYPES.teacher;
  if (key === FOLLOW) return !isFollowed;
  // On another's post exactly one of FOLLOW and UNFOLLOW gets through; keys without a rule of
  // their own are offered.
  return key !== UNFOLLOW || isFollowed;
}

/** The menu of a post. It only tells what was chosen; whoever opened it acts. */
export const PickerModal = (props: PickerModalProps) => (
  <MenuSheet
    componentId={props.componentId}
    options={USER_FEED_ACTIONS.filter(({key}) => isOffered(key, props))}
    titleOf={({key, title}) =>
      NAMING_THE_WRITER.includes(key) ? `${title} ${props.post?.user?.name ?? ''}` : title
    }
    onChoose={props.onModalSelected}
  />
);
