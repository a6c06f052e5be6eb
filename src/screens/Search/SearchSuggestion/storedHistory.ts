// The texts that were searched on this device, newest first. A logout removes them.
import {SEARCH_HISTORY_DATA} from '@/config/constants/storedKeys';
import {AsyncStore} from '@/platform/keyValueStore';

export type SearchHistoryEntry = {name: string};

const isEntry = (entry: unknown): entry is SearchHistoryEntry =>
  typeof (entry as Partial<SearchHistoryEntry> | null)?.name === 'string';

/** What can't be read counts as an empty history. */
export async function readHistory(): Promise<SearchHistoryEntry[]> {
  try {
    const stored: unknown = JSON.parse((await AsyncStore.getItem(SEARCH_HISTORY_DATA)) ?? '[]');
    return Array.isArray(stored) ? stored.filter(isEntry) : [];
  } catch {
    return [];
  }
}

let lastAddition: Promise<unknown> = Promise.resolve();

/**
 * Resolves with the new history. Each addition starts from what is stored, after the one before it:
 * several search screens may be open at once.
 */
export function addToHistory(name: string): Promise<SearchHistoryEntry[]> {
  const addition = lastAddition.then(readHistory).then(async stored => {
    const typed = name.normalize().toUpperCase();
    const others = stored.filter(entry => entry.name.normalize().toUpperCase() !== typed);
    const entries = [{name}, ...others];
    await AsyncStore.setItem(SEARCH_HISTORY_DATA, JSON.stringify(entries)).catch(() => {});
    return entries;
  });
  lastAddition = addition;
  return addition;
}
