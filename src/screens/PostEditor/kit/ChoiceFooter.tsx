/*
 * Draws the foot of a picker: a wrapping row of removable chips, the button to go on, and a hint
 * that counts the chips against three. It keeps no state, so the caller owns the choice and must
 * pass new chips after an onDelete. The limit is only told here, in the hint; the caller has to
 * enforce it.
 */
import {StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {BottomInset} from '@/components/elements/BottomInset';
import {Button} from '@/components/elements/Button';
import {Colors, Typography} from '@/theme';

/**
 * The key must be unique among the chips. The label is shown on one line and also names the close
 * button for screen readers, as in "Bỏ # Ngủ".
 */
type Chip = {key: string | number; label: string; onDelete: () => void};

type ChoiceFooterProps = {
  /**
   * An empty list leaves out the whole row, so no gap is spent on it, and the hint reads (0/3).
   */
  chips: Chip[];
  /** What is chosen: "chủ đề" or "sản phẩm". */
  noun: string;
  /**
   * Left to the caller: having no chips doesn't disable the button by itself.
   */
  disabled?: boolean;
  onPressNext: () => void;
};

/** What has been attached to a post so far, over the button that confirms it. */
export function ChoiceFooter({chips, noun, disabled, onPressNext}: ChoiceFooterProps) {
  return (
    <View style={styles.footer}>
      {chips.length > 0 && (
        <View style={styles.chips}>
          {chips.map(({key, label, onDelete}) => (
            <View key={key} style={styles.chip}>
              <Text numberOfLines={1} style={styles.label}>
                {label}
              </Text>
              <Button
                icon="ic-close"
                iconSize={12}
                iconColor={Colors.white500}
                aria-label={`Bỏ ${label}`}
                onPress={onDelete}
                style={styles.delete}
              />
            </View>
          ))}
        </View>
      )}
      <ActionButton
        title="TIẾP TỤC"
        disabled={disabled}
        onPress={onPressNext}
        textStyle={Typography['14b']}
        style={styles.next}
      />
      <Text style={styles.hint}>
        * Có thể gắn tối đa 3 {noun} vào bài viết ({chips.length}/3)
      </Text>
      <BottomInset />
    </View>
  );
}

/**
 * The label may shrink inside a chip no wider than the footer, so a long name is cut and the close
 * button keeps its place.
 */
const styles = StyleSheet.create({
  footer: {gap: 10, padding: 16, borderTopWidth: 1, borderTopColor: Colors.black200},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  chip: {
    maxWidth: '100%',
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 12,
    paddingRight: 7,
    borderRadius: 16,
    backgroundColor: Colors.primaryB50,
  },
  label: {...Typography['14r'], flexShrink: 1, color: Colors.ink900},
  delete: {width: 18, height: 18, borderRadius: 9, backgroundColor: Colors.ink400},
  next: {marginTop: 0},
  hint: {...Typography['12r'], textAlign: 'center', color: Colors.ink400},
});
