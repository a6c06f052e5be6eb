import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useEditorTopics} from '@/api/composer/queries';
import type {EditorTopic} from '@/api/composer/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {showToast} from '@/navigation';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {isChosen, toggleTopic} from '../topicChoice';

type PostEditorTopicListProps = {chosen: EditorTopic[]; onChange: (topics: EditorTopic[]) => void};

/** The topics that a post can be about. */
export const PostEditorTopicList = memo(function PostEditorTopicList({
  chosen,
  onChange,
}: PostEditorTopicListProps) {
  const {data: topics, isFetching, refetch} = useEditorTopics();

  function toggle(topic: EditorTopic) {
    const changed = toggleTopic(chosen, topic);
    if (changed) onChange(changed);
    else showToast({message: 'Chọn tối đa 3 chủ đề'});
  }

  return (
    <>
      <View style={[styles.row, styles.header]}>
        <Text role="heading" style={styles.title}>
          # Chọn chủ đề
        </Text>
        <Icon source={IconAssets.tag} width={20} height={20} fill={Colors.primaryA500} />
      </View>
      {!topics &&
        (isFetching ? (
          <ProgressBar style={styles.loading} />
        ) : (
          <LoadFailedRow onRetry={() => refetch()} />
        ))}
      {topics?.map(topic => (
        <Touchable
          key={topic.id}
          role="checkbox"
          aria-checked={isChosen(chosen, topic)}
          onPress={() => toggle(topic)}
          style={styles.row}
        >
          <Text style={styles.name}>{topic.name}</Text>
          {isChosen(chosen, topic) && (
            <Icon source={IconAssets.blue_check} width={20} height={20} />
          )}
        </Touchable>
      ))}
    </>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.black200,
  },
  header: {backgroundColor: Colors.ink50},
  title: {...Typography['16b'], flex: 1, color: Colors.ink900},
  name: {...Typography['16r'], flex: 1, color: Colors.ink900},
  loading: {height: 96},
});
