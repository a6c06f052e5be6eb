/*
 * Lays a picture, a greeting with the user's name, a close button and a short text over a
 * background image. It keeps no state: closing is left to the parent, which has to stop drawing
 * the band when `onPressClose` is called.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Image} from '@/components/images/Image';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';

type ReminderBandProps = {
  /**
   * Anything that is not a link, a missing value included, gives the picture a null source instead
   * of a broken address; its bordered square keeps its size in the row.
   */
  image?: string;
  /** Two lines of it show. */
  text: ReactNode;
  onPressClose: () => void;
};

/** The head of a reminder in the feed: greets the user and can be closed. */
export const ReminderBand = ({image, text, onPressClose}: ReminderBandProps) => (
  <View style={styles.band}>
    <Image
      source={require('@assets/imgs/feed/review_bg.webp')}
      contentFit="fill"
      style={StyleSheet.absoluteFill}
    />
    <Image source={isLink(image) ? {uri: image} : null} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.greeting}>
        <Text numberOfLines={1} style={styles.hello}>
          Chào <Text style={styles.user}>{Storage.user?.name}</Text>
        </Text>
        <Button icon="ic-close" iconSize={20} hitSlop={REACH} onPress={onPressClose} />
      </View>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </View>
  </View>
);

/**
 * Widens the target of the 20 point icon by 10 on each side, to 40 by 40. It may stand below the
 * component because it is read when that renders, after the module has loaded.
 */
const REACH = {top: 10, right: 10, bottom: 10, left: 10};

/**
 * `minHeight` lets the band grow with larger text. In `texts`, `minWidth: 0` allows the column to
 * shrink beside the picture, so that long lines are cut there and do not push the close button
 * out.
 */
const styles = StyleSheet.create({
  band: {
    width: '100%',
    minHeight: scale(90),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  picture: {
    width: scale(60),
    height: scale(60),
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.ink100,
    backgroundColor: Colors.white500,
  },
  texts: {flex: 1, minWidth: 0, marginLeft: 12},
  greeting: {flexDirection: 'row', alignItems: 'center'},
  hello: {...Typography['14r'], flex: 1, color: Colors.ink900},
  user: {...Typography['14b']},
  text: {...Typography['14r'], color: Colors.ink900},
});
