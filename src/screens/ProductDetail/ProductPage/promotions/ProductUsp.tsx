/*
 * Draws a dashed frame with one ticked line for each distinct text it is given, and nothing when
 * no text is left.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {section} from '../section';

/** The selling points of a product. */
export const ProductUsp = memo(function ProductUsp({usp}: {usp?: string[] | null}) {
  // Each text is also the React key of its line, so duplicates have to go: ['A', '', 'A', 'B']
  // becomes ['A', 'B'].
  const points = [...new Set(listOf(usp).filter(Boolean))];
  // Checked after the filtering, so a list of blank entries leaves no empty frame.
  if (points.length === 0) return null;
  return (
    <View style={[section.box, section.padded]}>
      <View role="list" style={styles.frame}>
        {points.map(point => (
          <View key={point} role="listitem" style={section.row}>
            <Icon source={IconAssets.check} width={14} height={14} fill={Colors.green700} />
            <Text style={styles.point}>{point}</Text>
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {
    gap: 4,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderStyle: 'dashed',
    borderColor: Colors.primaryB200,
  },
  point: {...Typography['14r'], flex: 1, fontSize: 13, color: Colors.ink900},
});
