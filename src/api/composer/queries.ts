import {useQuery} from '@tanstack/react-query';
import {listOf} from '../records';
import type {EditorTopic, PostCategory} from './records';
import {getPostEditorOptions} from './requests';

const composerKeys = {options: ['post', 'editor', 'options'] as const};

/** The topics of all categories, each once, at its first place. */
function topicsOf(categories: PostCategory[]): EditorTopic[] {
  const all = listOf(categories)
    .flatMap(category => listOf(category?.topics))
    .flatMap(parent => listOf(parent?.children));
  return all.filter((topic, index) => all.findIndex(({id}) => id === topic.id) === index);
}

/** What a post can be about. A kept copy shows while the fresh one is read. */
export const useEditorTopics = () =>
  useQuery({
    queryKey: composerKeys.options,
    queryFn: getPostEditorOptions,
    select: topicsOf,
    refetchOnMount: 'always',
  });
