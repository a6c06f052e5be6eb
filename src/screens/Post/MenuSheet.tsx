/*
 * Draws the given options as rows in a bottom sheet and reports the one that is tapped. A tap
 * first dismisses the modal and hands the key to onChoose when that promise resolves, so whatever
 * the choice opens doesn't meet a sheet that is still up. Leaving through the sheet itself or
 * Android's back button dismisses it without reporting anything.
 */
import {StyleSheet, Text} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Touchable} from '@/components/Touchable';
import {Navigation} from '@/navigation/Navigation';
import {Colors, Typography} from '@/theme';
import type {GlyphName} from '@/theme/iconFont';
import {Sheet} from './Sheet';

type MenuSheetProps<Key> = {
  componentId: string;
  options: readonly {key: Key; icon: string; title: string}[];
  /** Takes the chosen key once the sheet is gone. */
  onChoose?: (key: Key) => void;
};

/** A bottom sheet of things to do. */
export function MenuSheet<Key extends string>({
  componentId,
  options,
  onChoose,
}: MenuSheetProps<Key>) {
  const close = () => {
    Navigation.dismissModal(componentId).catch(() => {});
  };
  // True marks the press as handled, so the back button closes the sheet and not the screen below
  // as well.
  useAndroidBackHandler(() => {
    close();
    return true;
  }, componentId);
  const choose = usePressDebounce((key: Key) => {
    // If the dismissal fails, the empty second handler drops the choice quietly. It doesn't cover
    // an error thrown inside onChoose.
    Navigation.dismissModal(componentId).then(
      () => onChoose?.(key),
      () => {},
    );
  });

  return (
    <Sheet dismissModal={close}>
      {options.map(({key, icon, title}) => (
        <Touchable key={key} onPress={() => choose(key)} style={styles.row}>
          <FontIcon name={icon as GlyphName} size={20} color={Colors.ink400} />
          <Text numberOfLines={2} style={styles.title}>
            {title}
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
