import {useContext} from 'react';
import {PageInView} from '@/components/lists/TabPages/PageInView';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {useIsInView} from '@/platform/navigation/useIsInView';

/** Whether the screen around a component is in view, and its page has been turned to. */
export function usePageInView() {
  const isScreenInView = useIsInView(useNavigationContext().componentId);
  return useContext(PageInView) && isScreenInView;
}
