/*
 * Draws a table with a heading row and one row per feature, with a mark for the free user and one
 * for the buyer. The feature's title serves as the row's key, so titles within one list have to
 * differ.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {RegisterAdvertise} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

/**
 * Null and missing count as not included, just like false. The label puts the answer into words,
 * since a screen reader gets nothing from the icon's shape or colour.
 */
const Mark = ({isIncluded}: {isIncluded?: boolean | null}) => (
  <View role="img" aria-label={isIncluded ? 'Có' : 'Không'} style={styles.cell}>
    {isIncluded ? (
      <IconAssets.check width={18} height={18} fill={Colors.primaryA500} />
    ) : (
      <FontIcon name="ic-close" size={11} color={Colors.white500} style={styles.cross} />
    )}
  </View>
);

/** What the limited edition and the paid course each include. */
export const FeatureTable = ({features}: {features: RegisterAdvertise['feature']}) => (
  <View>
    <View style={styles.row}>
      <Text style={[styles.name, styles.heading]}>Các tính năng</Text>
      <Text style={[styles.cell, styles.heading, styles.centred]}>Giới hạn</Text>
      <Text style={[styles.cell, styles.heading, styles.centred]}>Thu phí</Text>
    </View>
    {listOf(features).map(feature => (
      <View key={feature?.title} style={styles.row}>
        <Text style={styles.name}>{feature?.title}</Text>
        <Mark isIncluded={feature?.availableToFreeUser} />
        <Mark isIncluded={feature?.availableToBoughtUser} />
      </View>
    ))}
  </View>
);

/**
 * Headings and marks share the fixed width of `cell`, which keeps the two columns aligned while
 * `name` takes the rest; a change of width has to be made there for both. In `cross`, a radius of
 * 9 on a side of 18 makes a circle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  name: {...Typography['14r'], flex: 1, color: Colors.ink900},
  cell: {width: 64, alignItems: 'center'},
  heading: {...Typography['12b'], color: Colors.ink400},
  centred: {textAlign: 'center'},
  cross: {width: 18, height: 18, borderRadius: 9, backgroundColor: Colors.red500},
});
