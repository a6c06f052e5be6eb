/*
 * Draws a section's heading with a thin bar beside it. The bar is positioned absolutely and takes
 * no room; its top of 16 and height of 24 match the text's padding and line height.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';

/** The title of a section of suggestions or filters. */
export const SearchSuggestHeader = ({text}: {text?: string | null}) => (
  <View>
    <View style={styles.bar} />
    <Text role="heading" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 16,
    width: 2,
    height: 24,
    borderRadius: 1,
    backgroundColor: Colors.orange400,
  },
  text: {...Typography['14m'], lineHeight: 24, color: Colors.ink900, padding: 16},
});
