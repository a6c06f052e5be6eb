import {StyleSheet, Text} from 'react-native';
import type {PostTopic} from '@/api/posts';
import {textLink} from '@/components/elements/Touchable/browserGaps';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {pushToTopicProfile} from '@/navigation';
import {Colors, Typography} from '@/theme';

/** The topics of a post in one line; each name opens its topic. */
export function TopicLine({topics}: {topics: readonly PostTopic[]}) {
  const open = usePressDebounce((id: number) => pushToTopicProfile(id).catch(() => {}));
  return (
    <Text numberOfLines={1} style={styles.line}>
      {topics.map(({id, name}, index) => (
        <Text key={id}>
          {index > 0 && ', '}
          <Text {...textLink} onPress={() => open(id)}>
            #{name}
          </Text>
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: {...Typography['16r'], color: Colors.primaryA500, paddingHorizontal: 16, paddingBottom: 4},
});
