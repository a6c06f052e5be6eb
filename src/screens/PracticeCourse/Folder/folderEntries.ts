/*
 * Merges practices and sub-folders into one list of entries tagged by kind, which the caller uses
 * to choose how to draw each one.
 */
import type {PracticeFolderRecord, PracticeRecord, SubFolder} from '@/api/practice/records';
import {listOf} from '@/api/records';

type FolderEntry =
  {kind: 'practice'; practice: PracticeRecord} | {kind: 'folder'; folder: SubFolder};

/**
 * A folder without a position sorts after those that have one.
 */
const placeOf = ({position}: SubFolder) => position ?? Number.MAX_SAFE_INTEGER;
const entryOf = (folder: SubFolder): FolderEntry => ({kind: 'folder', folder});

/** The practices of a folder, with each sub-folder at the place that the service gives it. */
export function folderEntries({practices, children}: PracticeFolderRecord): FolderEntry[] {
  const folders = listOf(children).sort((a, b) => placeOf(a) - placeOf(b));
  const entries = listOf(practices).map((practice): FolderEntry => ({kind: 'practice', practice}));
  // With no practices to stand among, the sorted order alone decides.
  if (entries.length === 0) return folders.map(entryOf);

  // Folders with position 0 or none go to the end before the others are inserted, so they count
  // when a later position is resolved.
  entries.push(...folders.filter(({position}) => !position).map(entryOf));
  for (const folder of folders) {
    // Positions count from 1 in the finished list, hence the ascending order: with P1 P2 P3, A at
    // 2 goes to index 1, then B at 5 to index 4, giving P1 A P2 P3 B. Of two folders with equal
    // positions, the later one ends up in front.
    if (folder.position) entries.splice(folder.position - 1, 0, entryOf(folder));
  }
  return entries;
}
