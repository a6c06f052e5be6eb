import type {ReactNode} from 'react';

export type TabPageProps = {
  isInView: boolean;
  /** Says at each touch whether a swipe that begins there may turn the page. */
  onTouch: (canTurn: boolean) => void;
  children: ReactNode;
};
