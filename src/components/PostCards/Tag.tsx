import {memo} from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Constants, Typography} from '@/theme';

const picture = require('@assets/icons/ic_tag_topic.webp');

type TagProps = {
  /** The name of a topic. */
  tag?: string | null;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  tagStyle?: StyleProp<TextStyle>;
};

/** The topic of what is shared. */
export const Tag = memo(function Tag({tag, onPress, containerStyle, tagStyle}: TagProps) {
  const press = usePressDebounce(onPress);
  if (!tag) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      <Touchable
        role={onPress ? 'button' : 'none'}
        disabled={!onPress}
        onPress={() => press()}
        style={styles.chip}
      >
        <Image source={picture} resizeMode="stretch" style={styles.picture} />
        <Text numberOfLines={1} style={[styles.text, tagStyle]}>
          {tag}
        </Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {width: '100%', flexDirection: 'row'},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: Colors.primaryA50,
  },
  picture: {width: 19, height: 19, marginRight: 4},
  text: {
    ...Typography['12m'],
    color: Colors.primaryA500,
    maxWidth: Constants.windowWidth - 67,
  },
});
