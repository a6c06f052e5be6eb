/*
 * Draws one folder as a pressable row with its picture, its name and how many of its items are
 * done. It keeps no state and leaves to the parent what a press leads to.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {SubFolder} from '@/api/practice/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {Colors, Typography} from '@/theme';

/**
 * The handler is given a number in any case: a folder without an id reports 0, and the receiver
 * has to cope with that. Missing counts are shown as 0 too, so 5 items with no completed count
 * read "Đã học 0/5".
 */
type PracticeFolderItemProps = {data: SubFolder; onPress: (folderId: number) => void};

/** A folder among the practices of another one. */
export const PracticeFolderItem = ({data, onPress}: PracticeFolderItemProps) => (
  <TapArea onPress={() => onPress(data.id ?? 0)} style={styles.row}>
    <Image source={data.image} contentFit="contain" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.name}>{data.name}</Text>
      <Text style={styles.count}>
        {`Đã học ${data.countItemCompleted ?? 0}/${data.countItem ?? 0}`}
      </Text>
    </View>
    <FontIcon name="ic-chevron-right" size={16} style={styles.chevron} />
  </TapArea>
);

/**
 * The texts take the width left over, which keeps the chevron at the right edge however short the
 * name is.
 */
const styles = StyleSheet.create({
  row: {minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16},
  picture: {width: 20, height: 18},
  texts: {flex: 1},
  name: {...Typography['14m'], color: Colors.ink900},
  count: {...Typography['12r'], color: Colors.ink400},
  chevron: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#F1F2F5',
  },
});
