import {Navigation} from '@/navigation/Navigation';

const closing = new Set<string>();

/**
 * Closes a modal, and calls back once it is gone, so that the callback may open another screen.
 * Of the taps that come while it fades away, only the first one counts.
 */
export async function closeModal(componentId: string, then?: (() => unknown) | null) {
  if (closing.has(componentId)) return;
  closing.add(componentId);
  // It fails when something else has closed the modal already.
  await Navigation.dismissModal(componentId).catch(() => {});
  closing.delete(componentId);
  then?.();
}
