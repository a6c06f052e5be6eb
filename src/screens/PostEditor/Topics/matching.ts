// A name matches when it holds the search text.
import type {EditorTopic, ParentTopic} from '@/api/composer/records';
import {listOf} from '@/api/records';
import {readerFor} from '@/utils/texts';

type TopicGroup = {id: number; title: string; data: EditorTopic[]};

/** The parents that have a matching child, each with only those children. */
export function matchingGroups(parents: ParentTopic[], searchText: string): TopicGroup[] {
  const read = readerFor(searchText);
  const sought = read(searchText);
  return parents
    .map(({id, name, children}) => ({
      id,
      title: name ?? '',
      data: listOf(children).filter(child => child && read(child.name).includes(sought)),
    }))
    .filter(({data}) => data.length > 0);
}

/** The name in runs of letters; every second run is a match. */
export function runsOf(name: string, searchText: string): string[] {
  if (!searchText) return [name];
  const read = readerFor(searchText);
  // Composed, a name is as long as what is compared.
  const letters = name.normalize();
  const sought = read(searchText).replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  let end = 0;
  return read(letters)
    .split(new RegExp(`(${sought})`))
    .map(({length}) => {
      end += length;
      return letters.slice(end - length, end);
    });
}
