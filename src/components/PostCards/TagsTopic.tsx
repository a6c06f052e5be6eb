import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import type {PostTopic} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {pushToTopicProfile} from '@/navigation';
import {Colors, Typography} from '@/theme';

type TagsTopicProps = {
  tags?: readonly PostTopic[] | null;
  disabled?: boolean;
  /** Draws one topic in place of the hashtag. */
  renderTag?: (topic: PostTopic) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  nativeID?: string;
};

/** The topics of a post as hashtags, which open them. */
export const TagsTopic = memo(function PostTopicTags({
  tags,
  disabled = false,
  renderTag,
  containerStyle,
  textStyle,
  nativeID,
}: TagsTopicProps) {
  if (!tags?.length) return null;
  const draw =
    renderTag ??
    (topic => <Hashtag key={topic.id} {...topic} disabled={disabled} textStyle={textStyle} />);
  return (
    <View nativeID={nativeID} style={[styles.row, containerStyle]}>
      {tags.map(draw)}
    </View>
  );
});

type HashtagProps = PostTopic & Pick<TagsTopicProps, 'disabled' | 'textStyle'>;

function Hashtag({id, name, disabled, textStyle}: HashtagProps) {
  const press = usePressDebounce(() => pushToTopicProfile(id).catch(() => {}));
  return (
    <Touchable role="link" disabled={disabled} onPress={() => press()} style={styles.tag}>
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        #{name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 16},
  tag: {maxWidth: '100%', marginRight: 12, paddingVertical: 4},
  text: {...Typography['16r'], color: Colors.primaryA500},
});
