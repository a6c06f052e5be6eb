/*
 * Checks the exercise data as a whole: ids must not repeat, each answer must be possible to give,
 * and each clip or picture named must exist on disk.
 */
import {existsSync} from 'node:fs';
import {join} from 'node:path';
import {exercises} from './exercises';

const MEDIA = join(__dirname, '../../../data/media');

it('gives each exercise an id of its own, and questions whose answer can be given', () => {
  expect(new Set(exercises.map(({id}) => id)).size).toBe(exercises.length);
  // Collecting the faulty exercises, rather than stopping at one, lets a failure show all their
  // ids.
  const faulty = exercises.filter(
    ({items}) =>
      items.length === 0 ||
      new Set(items.map(({id}) => id)).size < items.length ||
      items.some(({formatSolution: {answer, choices = [answer]}}) => {
        // Without choices the answer stands in as the only one, so then just an empty answer
        // fails.
        return !answer || !(choices as string[]).includes(answer);
      }),
  );
  expect(faulty.map(({id}) => id)).toEqual([]);
});

it('names only clips and pictures that exist', () => {
  const all = JSON.stringify(exercises.map(({items}) => items));
  const named = (pattern: RegExp) => [...all.matchAll(pattern)].map(([, name = '']) => name);
  // A picture name can join several icons: "sun+cloud" needs two files.
  const icons = named(/\/pictures\/\w+\/(.+?)\.webp/g).flatMap(name => name.split('+'));
  const files = [...named(/\/(clips\/.+?)"/g), ...icons.map(icon => `icons/${icon}.webp`)];
  // If the patterns matched nothing, the check below would pass on an empty list.
  expect(files.length).toBeGreaterThan(0);
  expect(files.filter(file => !existsSync(join(MEDIA, file)))).toEqual([]);
});
