/*
 * Draws a tag as a dot, a short line and a rounded label, and hands the whole tag back when it is
 * pressed. PostImageItem fills in missing values beforehand and lays the chips out in a column
 * over the picture; each chip is then shifted from its place there by its offset. The type of the
 * tag picks the icon.
 */
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {PressableScale} from '@/components/elements';
import {FontIcon} from '@/components/elements/FontIcon';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {TAG_TYPE_MAP} from '@/config/constants/content';
import {Colors, Typography} from '@/theme';
import type {GlyphName} from '@/theme/iconFont';

type Tag = {
  id: number;
  /** The id of the product, user or topic. */
  objId: number;
  name: string;
  /** A code of TAG_TYPE_MAP. */
  type: number;
  /** How far the chip stands from its place in the column of chips. */
  offset: {x: number; y: number};
};

type PostTagProps = {tag: Tag; onPressTag: (tag: Tag) => void; style?: StyleProp<ViewStyle>};

/**
 * Partial, because a type may be a code without an icon: the lookup then gives undefined, and the
 * label holds the name alone.
 */
const icons: Partial<Record<number, GlyphName>> = {
  [TAG_TYPE_MAP.topic]: 'tag-topic',
  [TAG_TYPE_MAP.product]: 'ic-bag',
  [TAG_TYPE_MAP.user]: 'tag-user',
};

/** Names what is seen on a picture. */
export function PostTag({tag, onPressTag, style}: PostTagProps) {
  const press = usePressDebounce(() => onPressTag(tag));
  const icon = icons[tag.type];
  return (
    <View style={[styles.place, {left: tag.offset.x, top: tag.offset.y}, style]}>
      <PressableScale aria-label={tag.name} onPress={() => press()} style={styles.chip}>
        <View style={styles.dot} />
        <View style={styles.line} />
        <View style={styles.label}>
          {icon && <FontIcon name={icon} size={14} color={Colors.white500} />}
          <Text numberOfLines={1} style={[styles.name, icon && styles.besideIcon]}>
            {tag.name}
          </Text>
        </View>
      </PressableScale>
    </View>
  );
}

const WHITE = Colors.white500;

/**
 * With a relative position, left and top move a chip without moving its neighbours. The limit of a
 * name beside an icon follows from the label: 250 less 20 of padding and 2 of border leaves 228,
 * and less 14 for the icon and 4 of margin makes 210.
 */
const styles = StyleSheet.create({
  place: {position: 'relative'},
  chip: {flexDirection: 'row', alignItems: 'center'},
  dot: {
    width: 13,
    height: 13,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: 'rgba(23, 43, 77, 0.55)',
    backgroundColor: WHITE,
  },
  line: {width: 20, height: 2, backgroundColor: WHITE},
  label: {
    maxWidth: 250,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: WHITE,
    borderRadius: 20,
    backgroundColor: 'rgba(23, 43, 77, 0.55)',
  },
  name: {...Typography['14r'], color: WHITE, flexShrink: 1},
  besideIcon: {maxWidth: 210, marginLeft: 4},
});
