/*
 * Draws the panel of one selected day: the heading, text and measurements on the left, the child's
 * picture on the right and PanelFoot below. The heading is looked up in the list of days, while
 * the rest comes from `dataFetal`, so the frame and the foot are there before a record is. Every
 * prop is handed on to PanelFoot, where another day can be picked.
 */
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {BabyPicture} from './BabyPicture';
import {PanelFoot} from './PanelFoot';
import type {PanelProps} from './types';

/** Before a child's height and weight. The service writes them with combining marks. */
const PREFIXES = ['Da\u0300i: ', 'N\u0103\u0323ng: '];

/**
 * A string pattern replaces the first match alone, so each prefix goes once and a second one
 * stays. A text spelled with composed letters matches neither prefix and is shown unchanged; null
 * gives an empty text.
 */
const sizeOf = (description?: string | null) =>
  PREFIXES.reduce((text, prefix) => text.replace(prefix, ''), description ?? '');

/** What the selected day of a child's first years brings. */
export function FeedCourseEdu(props: PanelProps) {
  const {data = [], enable, dataFetal, active, hideLecture, hideGif} = props;
  const {width} = useWindowDimensions();
  if (!enable) return null;

  // Falls back to the first day when nothing is selected or the selected id has left the list.
  const shown = data.find(({id}) => id === active?.id) ?? data[0];
  const picture = dataFetal?.course?.babyImage;
  return (
    <View style={[styles.panel, {minHeight: hideLecture ? width / 1.7 : 264}]}>
      {dataFetal && (
        <View style={styles.row}>
          <View style={styles.column}>
            <Text style={styles.day}>{shown?.title}</Text>
            <Text numberOfLines={5} style={styles.content}>
              {dataFetal.content}
            </Text>
            <Text style={styles.title}>{dataFetal.title}</Text>
            <Text numberOfLines={1} style={styles.size}>
              {sizeOf(dataFetal.description)}
            </Text>
          </View>
          {picture && !hideGif && (
            <BabyPicture key={picture} source={picture} style={styles.picture} />
          )}
        </View>
      )}
      <PanelFoot {...props} />
    </View>
  );
}

/**
 * Sets both the line height and the room kept for the text: 5 * 20 = 100, so a shorter text
 * doesn't shrink the panel.
 */
const LINE = 20;

const styles = StyleSheet.create({
  panel: {backgroundColor: '#FFF5F1'},
  row: {flexDirection: 'row', alignItems: 'center', paddingVertical: 12},
  column: {flexBasis: 227, flexShrink: 1, paddingLeft: 16},
  day: {...Typography['20b'], color: Colors.primaryA500},
  content: {
    ...Typography['14r'],
    lineHeight: LINE,
    minHeight: 5 * LINE,
    color: Colors.ink900,
    marginVertical: 4,
  },
  title: {...Typography['14m'], color: Colors.ink900},
  size: {...Typography['14r'], color: Colors.ink900},
  picture: {width: 150, height: 150},
});
