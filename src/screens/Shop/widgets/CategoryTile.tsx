/*
 * Draws one entry of a menu as a pressable column, where the caller sets the size of the picture
 * and may restyle the tile and its name.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {Colors, Typography} from '@/theme';

type CategoryTileProps = {
  /**
   * Without a name the text stays empty, and the picture is still drawn.
   */
  entry: {name?: string | null; image?: string | null};
  /** The width and height of the picture. */
  side: number;
  onPress: () => void;
  /**
   * Applied after the tile's own style, so it can override the centring and the gap.
   */
  style?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
};

/** An entry of a menu: a square picture with a name under it. */
export function CategoryTile({entry, side, onPress, style, nameStyle}: CategoryTileProps) {
  const press = usePressDebounce(onPress);
  // The corners grow with the picture: a side of 60 gives a radius of 12.
  const picture = {width: side, height: side, borderRadius: side / 5};
  return (
    <Touchable role="link" onPress={() => press()} style={[styles.tile, style]}>
      <LinkedPicture url={entry.image} contentFit="contain" style={[styles.picture, picture]} />
      <Text numberOfLines={2} style={[styles.name, nameStyle]}>
        {entry.name}
      </Text>
    </Touchable>
  );
}

/**
 * No width is set for the tile, so a long name wraps within what `style` or the parent allows.
 */
const styles = StyleSheet.create({
  tile: {alignItems: 'center', gap: 4},
  picture: {backgroundColor: Colors.white500},
  name: {...Typography['12r'], paddingHorizontal: 2, textAlign: 'center', color: Colors.ink900},
});
