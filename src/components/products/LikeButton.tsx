import {type ComponentProps, memo} from 'react';
import {LikeButton as HeartButton} from '@/components/elements/LikeButton';

/** The heart of a product. It swells a little, and doesn't swing as that of a post does. */
export const LikeButton = memo(function LikeButton(props: ComponentProps<typeof HeartButton>) {
  return <HeartButton {...props} isCalm />;
});
