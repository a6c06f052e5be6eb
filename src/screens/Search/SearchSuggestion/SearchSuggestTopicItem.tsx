/*
 * Draws one suggested topic as a row: picture, name over description, and an arrow unless the
 * caller turns it off. A press passes the name on and nothing else of the topic, so the listener
 * can treat it like a typed text.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {SuggestedTopic} from '@/api/search/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Thumbnail} from '@/components/images/Thumbnail';
import {Colors, Typography} from '@/theme';

type SearchSuggestTopicItemProps = {
  data: SuggestedTopic;
  showIndicator?: boolean;
  /** A suggested topic is searched by its name; it doesn't open. */
  onPressItem: (name: string) => void;
};

/**
 * A topic without a name passes an empty string, so the listener still gets a text; the `search`
 * of SearchSuggestion answers that with its alert.
 */
export const SearchSuggestTopicItem = ({
  data: {name, image, description},
  showIndicator = true,
  onPressItem,
}: SearchSuggestTopicItemProps) => (
  <TapArea onPress={() => onPressItem(name ?? '')} style={styles.row}>
    <Thumbnail uri={image} size={36} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.description}>
        {description}
      </Text>
    </View>
    {showIndicator && <FontIcon name="ic-chevron-right" size={16} color={Colors.ink300} />}
  </TapArea>
);

/**
 * The texts take all the width that picture and arrow leave, which keeps the arrow at the far end
 * and makes long lines end in an ellipsis.
 */
const styles = StyleSheet.create({
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16},
  texts: {flex: 1},
  name: {...Typography['14m'], color: Colors.ink900},
  description: {...Typography['12r'], color: Colors.ink400},
});
