/*
 * Turns the chosen topics into chips for the shared ChoiceFooter, each labelled like "# Ngủ" and
 * keyed by its topic's id. Deleting a chip hands the whole topic, not just its id, to
 * onPressDelete.
 */
import type {EditorTopic} from '@/api/composer/records';
import {ChoiceFooter} from '../kit/ChoiceFooter';

type PostAddTopicFooterProps = {
  attachTopics: EditorTopic[];
  onPressNext: () => void;
  onPressDelete: (topic: EditorTopic) => void;
};

/** The chosen topics. At least one is needed to go on. */
export const PostAddTopicFooter = ({
  attachTopics,
  onPressNext,
  onPressDelete,
}: PostAddTopicFooterProps) => (
  <ChoiceFooter
    noun="chủ đề"
    chips={attachTopics.map(topic => ({
      key: topic.id,
      label: `# ${topic.name}`,
      onDelete: () => onPressDelete(topic),
    }))}
    disabled={attachTopics.length === 0}
    onPressNext={onPressNext}
  />
);
