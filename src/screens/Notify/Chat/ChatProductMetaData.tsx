/*
 * Draws a tappable card with a product's thumbnail and name, and opens that product's detail page
 * when pressed. A failed navigation is swallowed, so the card simply stays where it is.
 */
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import type {ChatProduct} from '@/api/chat/records';
import {TapArea} from '@/components/elements/TapArea';
import {Thumbnail} from '@/components/images/Thumbnail';
import {pushToProductDetail} from '@/navigation';
import {Colors, Typography} from '@/theme';

type ChatProductMetaDataProps = {data?: ChatProduct | null; style?: StyleProp<ViewStyle>};

/** The product that a message asks about. */
export function ChatProductMetaData({data, style}: ChatProductMetaDataProps) {
  const {productId, image, name} = data ?? {};
  // This covers more than missing data: `metaDataOf` returns a filled record with `productId` 0
  // when there is no product, and 0 must draw nothing too.
  if (!productId) return null;
  return (
    <TapArea
      onPress={() => pushToProductDetail(productId)?.catch(() => {})}
      style={[styles.card, style]}
    >
      <Thumbnail uri={image} size={40} />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </TapArea>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 12,
  },
  name: {...Typography['14r'], flexShrink: 1, color: Colors.ink900},
});
