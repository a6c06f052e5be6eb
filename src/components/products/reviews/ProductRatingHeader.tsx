import {StyleSheet, Text, View} from 'react-native';
import {Thumbnail} from '@/components/images/Thumbnail';
import {Colors, Typography} from '@/theme';

type ProductRatingHeaderProps = {productName: string; image?: string | null};

/** Names the product that is being reviewed. */
export const ProductRatingHeader = ({productName, image}: ProductRatingHeaderProps) => (
  <View style={styles.row}>
    <Thumbnail uri={image} size={48} />
    <Text numberOfLines={2} style={styles.name}>
      {productName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  name: {...Typography['14m'], flex: 1, color: Colors.ink900},
});
