import type {EditorTopic} from '@/api/composer/records';

const MOST_TOPICS = 3;

export const isChosen = (chosen: EditorTopic[], topic: EditorTopic) =>
  chosen.some(({id}) => id === topic.id);

/** The choice without this topic, or with it at the end; nothing when there is no room for it. */
export function toggleTopic(chosen: EditorTopic[], topic: EditorTopic) {
  if (isChosen(chosen, topic)) return chosen.filter(({id}) => id !== topic.id);
  return chosen.length < MOST_TOPICS ? [...chosen, topic] : undefined;
}
