import {useState} from 'react';
import {showToast} from '@/navigation';

/**
 * Keeps a button busy while its work runs, and says the given words when the work fails. The fields are
 * locked meanwhile: the form closes at the end, and would take along what is changed there.
 */
export function useSaving(work: () => Promise<unknown>, failureMessage: string) {
  const [isSaving, setIsSaving] = useState(false);
  async function save() {
    setIsSaving(true);
    await work().catch(() => showToast({message: failureMessage}));
    setIsSaving(false);
  }
  return {isSaving, save};
}
