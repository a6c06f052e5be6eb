import {LinearGradient} from 'expo-linear-gradient';
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {TextMarkDown} from '@/components/elements/TextMarkDown';
import {Picture} from '@/components/images/Picture';
import {Colors, Constants, Typography} from '@/theme';
import {atMost, scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import {useFirstTotal, useTotalPoints} from './useTotalPoints';

type ReminderProps = {
  /** Markdown; see `useBannerContent`. */
  bannerContent?: string | null;
  styleContainer?: StyleProp<ViewStyle>;
};

/** The configured texts have empty lines, and blanks at the start of a line. */
const evenLines = (text: string) => text.replace(/\s*\n\s*/g, '\n');

/** A strip with the user's points, and what she can earn on this screen. */
export const Reminder = memo(function Reminder({bannerContent, styleContainer}: ReminderProps) {
  const total = useTotalPoints();
  const isShown = !isNullOrEmpty(bannerContent);
  useFirstTotal(isShown);
  if (!isShown) return null;
  return (
    <LinearGradient
      colors={['#D9D9D9', '#EAC954']}
      locations={[0.07, 0.8]}
      start={{x: 0.4, y: 0.5}}
      end={{x: 0, y: 0.5}}
      style={[styles.strip, styleContainer]}
    >
      <Picture source={require('@assets/imgs/loyalty/star.webp')} style={styles.star} />
      <Text style={styles.total}>{total}</Text>
      <View style={styles.text}>
        <TextMarkDown text={evenLines(bannerContent ?? '')} style={markdown} />
      </View>
    </LinearGradient>
  );
});

const color = Colors.ink900;
// The texts bring their own line breaks, so on a narrow phone they have to be smaller.
const body = {...Typography['14r'], fontSize: atMost(14), lineHeight: 17, color};
const heading = (fontSize: number) => ({fontSize, color, borderBottomWidth: 0});

const markdown = StyleSheet.create({
  h1: heading(32),
  h2: heading(24),
  h3: heading(18),
  h4: heading(16),
  h5: heading(13),
  h6: heading(11),
  paragraph: {paddingVertical: 8},
  text: body,
  em: body,
  strong: {...body, color: Colors.red500, fontWeight: 'normal'},
  li: {...Typography['16b'], lineHeight: 25, color},
  list: {marginTop: 10},
  link: {...body, color: Colors.primaryA500, fontStyle: 'normal'},
});

const styles = StyleSheet.create({
  strip: {width: '100%', flexDirection: 'row', alignItems: 'center', paddingHorizontal: scale(16)},
  star: {width: scale(25), height: scale(25)},
  total: {
    ...Typography['12b'],
    color,
    marginLeft: scale(5),
    marginRight: scale(Constants.isIOS ? 40 : 15),
  },
  text: {flex: 1},
});
