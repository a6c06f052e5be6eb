import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Colors, Typography} from '@/theme';

type ListEndProps = {label?: string; style?: StyleProp<ViewStyle>};

/** The marker under the last item of a list. */
export const ListEnd = memo(function ListEnd({
  label = 'Đã cuộn xuống cuối trang',
  style,
}: ListEndProps) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.line} />
      <Text style={styles.label}>{label}</Text>
      <View style={styles.line} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingTop: 64,
    paddingBottom: 90,
  },
  line: {flex: 1, height: 0.5, backgroundColor: Colors.ink400},
  label: {...Typography['16r'], color: Colors.ink900, marginHorizontal: 12, flexShrink: 1},
});
