import type {PostRecord} from '@/api/posts';
import {CardHeader} from './CardHeader';

type PostHeaderProps = {
  post: PostRecord;
  onPressWriter: () => void;
  onPressOption: () => void;
  /** Puts a back button in front. */
  onPressBack?: () => void;
};

/** The header of a post whose writer and menu can be opened. */
export const PostHeader = ({post, onPressWriter, ...presses}: PostHeaderProps) => (
  <CardHeader
    {...presses}
    showOptions
    avatar={{uri: post.user?.avatar ?? ''}}
    title={post.user?.name ?? ''}
    hasTick={post.user?.hasTick}
    time={post.createdAt}
    onPressAvatar={onPressWriter}
    onPressTitle={onPressWriter}
  />
);
