import {ProgressBar} from '@/components/elements/ProgressBar';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {useIsLate} from '@/platform/useIsLate';

/** What stands on a screen that can't show a header of its own yet. */
export function Loading({onBack}: {onBack: () => void}) {
  if (!useIsLate()) return null;
  return (
    <>
      <ScreenHeader onBack={onBack} />
      <ProgressBar />
    </>
  );
}
