import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Colors, Typography} from '@/theme';

type SelectedPostItemProps = {
  id: number;
  name: string;
  onDelete: (id: number, name: string) => void;
};

/** The chip of a post that is about to be pinned. Two fit in a line. */
export function SelectedPostItem({id, name, onDelete}: SelectedPostItemProps) {
  const {width} = useWindowDimensions();
  return (
    <View style={[styles.chip, {maxWidth: (width - 36) / 2}]}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Button
        icon="ic-close"
        iconSize={12}
        iconColor={Colors.white500}
        aria-label={`Bỏ chọn ${name}`}
        onPress={() => onDelete(id, name)}
        style={styles.remove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 10,
    paddingRight: 4,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 12,
  },
  name: {...Typography['12r'], flexShrink: 1, color: Colors.ink900},
  remove: {width: 16, height: 16, borderRadius: 8, backgroundColor: Colors.ink400},
});
