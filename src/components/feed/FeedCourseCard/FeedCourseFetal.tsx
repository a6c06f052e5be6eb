/*
 * Stacks the pregnancy panel in layers: a background, the child's faded picture, a second
 * background over it, and the text column on top. The column needs a record or a due date, and the
 * time that is left needs the due date. The selected day and the list pass through `daysAhead` to
 * TimeLeft, so picking another day moves the count without waiting for its record.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useToday} from '@/session/today';
import {Colors, Typography} from '@/theme';
import {daysUntilBirth, shareOfTerm} from '@/utils/pregnancy';
import {BabyPicture} from './BabyPicture';
import {PanelFoot} from './PanelFoot';
import {daysAhead} from './pregnancyDays';
import type {PanelProps} from './types';

const REFERENCE_WIDTH = 414;
const PICTURE = {width: 156, ratio: 0.664, right: 16, bottom: 10};

/** How far the pregnancy is on the selected day, and how the child does. */
export function FeedCourseFetal(props: PanelProps) {
  const {data = [], dueDate, enable, dataFetal, active, hideLecture, hideGif} = props;
  const {width} = useWindowDimensions();
  // Has to come after the hook above, since React needs the same hooks in each render and `enable`
  // may change between two of them.
  if (!enable) return null;

  // Sizes and places the picture in proportion to the window: at 414 wide it is 156 by about 235,
  // at 207 it is half of that.
  const k = width / REFERENCE_WIDTH;
  const place = {
    width: PICTURE.width * k,
    height: (PICTURE.width * k) / PICTURE.ratio,
    right: PICTURE.right * k,
    bottom: hideLecture ? 0 : PICTURE.bottom * k,
  };
  // The empty object keeps this from throwing before a record has come; the line with both values
  // is drawn only when `pregnancyInfo` is there.
  const {height, weight} = dataFetal?.pregnancyInfo ?? {};
  return (
    <View style={[styles.panel, {width, minHeight: width / (hideLecture ? 1.7 : 1.5)}]}>
      <Image
        source={require('@assets/imgs/feed/norelo_feed_bg2.webp')}
        style={StyleSheet.absoluteFill}
      />
      {dataFetal?.photo && !hideGif && (
        <BabyPicture
          key={dataFetal.photo}
          source={dataFetal.photo}
          opacity={0.6}
          style={[styles.picture, place]}
        />
      )}
      {(dataFetal || dueDate) && (
        <>
          <Image
            source={require('@assets/imgs/feed/norelo_feed_bg.webp')}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.column}>
            {dueDate && <TimeLeft dueDate={dueDate} daysAhead={daysAhead(active, data)} />}
            <Text style={styles.title}>{dataFetal?.title}</Text>
            {dataFetal?.pregnancyInfo && (
              <Text style={styles.text}>
                {height}cm - {weight}gam
              </Text>
            )}
          </View>
        </>
      )}
      <PanelFoot {...props} />
    </View>
  );
}

/**
 * `daysAhead` is negative for a day before today, which makes the count larger.
 */
type TimeLeftProps = {dueDate: string; daysAhead: number};

/** What will be left of the pregnancy so many days from now. */
function TimeLeft({dueDate, daysAhead}: TimeLeftProps) {
  // With 194 days left today, a day that is one ahead shows 193 and one that is 86 back shows 280.
  // The lower limit of 0 keeps days after the birth from showing a negative count.
  const daysLeft = Math.max(daysUntilBirth(dueDate, useToday()) - daysAhead, 0);
  return (
    <>
      <Text style={styles.text}>Dự sinh: {dueDate.replaceAll('-', '/')}</Text>
      <View style={styles.bar}>
        <View style={[styles.passed, {width: `${shareOfTerm(daysLeft) * 100}%`}]} />
      </View>
      <Text style={styles.text}>Còn {daysLeft} ngày</Text>
    </>
  );
}

const styles = StyleSheet.create({
  panel: {backgroundColor: '#FFF5F1'},
  picture: {position: 'absolute'},
  column: {width: 200, marginLeft: 16, paddingVertical: 16, gap: 6},
  text: {...Typography['14m'], color: Colors.ink900},
  title: {...Typography['16b'], color: Colors.ink900, marginTop: 4},
  bar: {height: 10, borderRadius: 5, overflow: 'hidden', backgroundColor: Colors.white500},
  passed: {height: '100%', borderRadius: 5, backgroundColor: Colors.primaryA500},
});
