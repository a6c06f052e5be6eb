/*
 * Lists the options as rows in a Sheet and closes it by its component id. Both ways out go through
 * `closeModal`: dismissing the sheet passes no callback, while a tapped row passes one that hands
 * its option to `onChoose` after the dismissal.
 */
import {StyleSheet, Text} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, Typography} from '@/theme';
import type {GlyphName} from '@/theme/iconFont';
import {closeModal} from './closeModal';
import {Sheet} from './Sheet';

/**
 * `key` must be unique within one menu. `icon` is cast to a glyph name, so the compiler doesn't
 * catch one that the font lacks.
 */
type Option = {key: string; icon: string; title: string};

type MenuSheetProps<Chosen> = {
  componentId: string;
  options: readonly Chosen[];
  /** Takes what was chosen once the sheet is gone. */
  onChoose?: (option: Chosen) => void;
  /** What a row reads, where that is more than its title. */
  titleOf?: (option: Chosen) => string;
};

/** A bottom sheet of things to do. */
export function MenuSheet<Chosen extends Option>({
  componentId,
  options,
  onChoose,
  titleOf = ({title}) => title,
}: MenuSheetProps<Chosen>) {
  // `closeModal` ignores calls for an id that is still closing, so a second row tapped during the
  // fade is not chosen.
  return (
    <Sheet dismissModal={() => closeModal(componentId)}>
      {options.map(option => (
        <Touchable
          key={option.key}
          onPress={() => closeModal(componentId, () => onChoose?.(option))}
          style={styles.row}
        >
          <FontIcon name={option.icon as GlyphName} size={20} color={Colors.ink400} />
          <Text numberOfLines={2} style={styles.title}>
            {titleOf(option)}
          </Text>
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  title: {...Typography['16r'], flex: 1, marginLeft: 12, color: Colors.ink900},
});
