/*
 * Draws an advertisement with a picture, the time left and a registration label, and opens the
 * offer on a press. It is shown when offers are allowed, the course status is freemium, a picture
 * exists and the end lies ahead but not too far away. The clock is read on each render, and the
 * same `left` decides whether the block is shown and fills its text; `ExpireCountDown` gets the
 * end time and keeps its own clock.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {useToday} from '@/session/today';
import {Colors, Typography} from '@/theme';
import {Dimens, isNarrow} from '@/utils/scaling';
import {ExpireCountDown} from './ExpireCountDown';
import {mayOffer, type OfferProps, openOffer, useOfferImpression} from './offer';
import {RegisterLabel} from './RegisterLabel';
import {isFarAway, partsOf, timeText} from './timeLeft';

/** Tells a user of the free edition how long she can still buy the course at its offer. */
export function CourseStatusFreemiumRegister({
  style,
  ...props
}: OfferProps & {style?: StyleProp<ViewStyle>}) {
  useToday();
  const offer = props.courseAdvertise;
  const endTime = offer?.endTime ?? 0;
  // `endTime` is in seconds and `Date.now()` in milliseconds. A missing end becomes 0, which makes
  // `left` negative and hides the block.
  const left = endTime * 1000 - Date.now();
  const isShown =
    mayOffer() &&
    props.courseStatus === PRACTICE_COURSE_STATUS.freemium &&
    Boolean(offer?.backgroundImage) &&
    left > 0 &&
    !isFarAway(partsOf(left));
  // As a hook, this has to run on every render, so it stands before the early return and is
  // switched off by its first argument.
  useOfferImpression(isShown && props.enableLogImpression, props);
  if (!isShown || !offer) return null;

  // `||` also replaces a ratio of 0, which would flatten the block: on a width of 400 the fallback
  // gives a height of 200.
  const height = Dimens.width * (offer.backgroundImageRatio || 0.5);
  return (
    <TapArea onPress={() => openOffer(props)} style={[styles.block, {height}, style]}>
      <Image source={offer.backgroundImage} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['#263238E6', '#26323899', '#26323800']} style={styles.top}>
        <Text style={styles.text}>
          {'BẠN CHỈ CÒN '}
          <Text style={styles.highlight}>{timeText(partsOf(left))}</Text>
          {' HỌC THỬ,\nĐĂNG KÝ MUA NGAY ĐỂ ĐƯỢC'}
        </Text>
        <ExpireCountDown endTime={endTime} />
      </LinearGradient>
      <View style={styles.band}>
        <RegisterLabel
          title={offer.textTitleButtonRegister}
          description={offer.textDescriptionButtonRegister}
        />
      </View>
    </TapArea>
  );
}

const styles = StyleSheet.create({
  block: {width: Dimens.width, justifyContent: 'space-between'},
  top: {flexDirection: 'row', alignItems: 'flex-start', gap: 4, padding: 10, paddingBottom: 40},
  // On a narrow phone the words still fit beside the count-down in two lines.
  text: {
    ...Typography['12b'],
    flex: 1,
    fontSize: isNarrow ? 10 : 12,
    lineHeight: 19,
    color: Colors.white500,
  },
  highlight: {color: Colors.yellow100},
  band: {margin: 12},
});
