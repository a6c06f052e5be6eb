import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {EditorTopic} from '@/api/composer/records';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {isChosen} from '../topicChoice';
import {runsOf} from './matching';

type Shared = {searchText: string; onPressItem: (topic: EditorTopic) => void};

/** A parent topic over its children. */
export const PostAddParentTopicItem = memo(function PostAddParentTopicItem({
  title,
  data,
  selectedTopics,
  ...shared
}: Shared & {title: string; data: EditorTopic[]; selectedTopics: EditorTopic[]}) {
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {data.map(item => (
        <PostAddChildTopicItem
          key={item.id}
          item={item}
          selected={isChosen(selectedTopics, item)}
          {...shared}
        />
      ))}
    </View>
  );
});

const PostAddChildTopicItem = memo(function PostAddChildTopicItem({
  item,
  selected,
  searchText,
  onPressItem,
}: Shared & {item: EditorTopic; selected: boolean}) {
  const press = usePressDebounce(() => onPressItem(item));
  return (
    <Touchable role="checkbox" aria-checked={selected} onPress={() => press()} style={styles.row}>
      <Text style={styles.name}>
        {'# '}
        {runsOf(item.name, searchText).map((run, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a run is its place in the name
          <Text key={index} style={index % 2 === 1 && styles.match}>
            {run}
          </Text>
        ))}
      </Text>
      <TickMark checked={selected} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  title: {...Typography['16b'], padding: 16, paddingBottom: 4, color: Colors.ink900},
  row: {minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  name: {...Typography['16r'], flex: 1, color: Colors.ink900},
  match: {backgroundColor: Colors.yellow100},
});
