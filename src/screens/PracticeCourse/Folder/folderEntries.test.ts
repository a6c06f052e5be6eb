/*
 * Checks the merged order by name: each row gives the practices, the position of each folder and
 * the expected sequence.
 */
import {folderEntries} from './folderEntries';

// In the third row D (0) and C (null) go to the end first, then A at 9 lands past the end and
// comes last.
it.each([
  ['P1 P2 P3', {A: 2, B: 5}, 'P1 A P2 P3 B'],
  ['P1 P2', {A: 1, B: 1}, 'B A P1 P2'],
  ['P1 P2', {A: 9, C: null, D: 0}, 'P1 P2 D C A'],
  ['', {A: 3, C: null, B: 1, D: 0}, 'D B A C'],
])('places among "%s" the folders %j', (practices, positions, expected) => {
  const entries = folderEntries({
    practices: practices ? practices.split(' ').map(name => ({name})) : null,
    children: Object.entries(positions).map(([name, position]) => ({name, position})),
  });
  const names = entries.map(
    entry => (entry.kind === 'folder' ? entry.folder : entry.practice).name,
  );
  expect(names.join(' ')).toBe(expected);
});
