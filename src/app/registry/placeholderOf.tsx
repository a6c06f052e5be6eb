import {NotBuiltYet} from '@/components/placeholders/NotBuiltYet';
import type {ScreenId} from '@/navigation/Screens';
import type {ScreenComponent} from '@/platform/navigation/types';

/** What an id shows until its screen is built. */
export const placeholderOf =
  (screenId: ScreenId): ScreenComponent =>
  ({componentId}: {componentId: string}) => (
    <NotBuiltYet componentId={componentId} screenId={screenId} />
  );
