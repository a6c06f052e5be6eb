import {showLoading} from './modals';
import {Navigation} from './Navigation';

/**
 * Covers the screen with the busy box until the work is done. The box is gone when this resolves,
 * also when the answer came before it was fully there.
 */
export async function whileBusy<Result>(work: () => Promise<Result>): Promise<Result> {
  const busyBox = showLoading();
  try {
    return await work();
  } finally {
    await busyBox.then(Navigation.dismissModal).catch(() => {});
  }
}
