import {MenuSheet} from '@/components/modals/MenuSheet';
import type {CommentMenuEntry} from '@/config/constants/menus';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';

/** The menu of a comment or message. It only tells what was chosen; whoever opened it acts. */
export function CommentEditModal({
  componentId,
  options = [],
  postUser,
  onPressOption,
}: ScreenProps<typeof Screens.CommentEditModal>) {
  const {id, isMaster} = Storage.user ?? {};
  const holds = {master: Boolean(isMaster), owner: id !== undefined && id === postUser?.id};
  const isOffered = ({roles}: CommentMenuEntry) => !roles || roles.some(role => holds[role]);
  return (
    <MenuSheet
      componentId={componentId}
      options={options.filter(isOffered)}
      onChoose={({key}) => onPressOption?.(key)}
    />
  );
}
