// A name matches when it holds the search text as it is, whatever the case. Accents count.
import type {EditorTopic, ParentTopic} from '@/api/composer/records';
import {listOf} from '@/api/records';

type TopicGroup = {id: number; title: string; data: EditorTopic[]};

/** The parents that have a matching child, each with only those children. */
export function matchingGroups(parents: ParentTopic[], searchText: string): TopicGroup[] {
  const sought = searchText.toLowerCase();
  return parents
    .map(({id, name, children}) => ({
      id,
      title: name ?? '',
      data: listOf(children).filter(child => child?.name?.toLowerCase().includes(sought)),
    }))
    .filter(({data}) => data.length > 0);
}

/** The name in runs of letters; every second run is a match. */
export function runsOf(name: string, searchText: string): string[] {
  if (!searchText) return [name];
  return name.split(new RegExp(`(${searchText.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')})`, 'i'));
}
