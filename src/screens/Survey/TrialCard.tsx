/*
 * Draws one tappable row for an exercise, with the thumbnail on the left and the title beside it.
 * The large form also has a description and bolder type, and a VIP label closes the row on
 * request. The component keeps no state and hands the tap to the caller's onPress, so the caller
 * decides what opens.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {TrialExercise} from '@/api/survey/records';
import {TapArea} from '@/components/elements/TapArea';
import {Picture} from '@/components/images/Picture';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';

type TrialCardProps = {
  /**
   * Null, missing or partly filled is allowed: the card is still drawn and can still be tapped.
   */
  exercise?: Partial<TrialExercise> | null;
  isLarge?: boolean;
  isVip?: boolean;
  onPress: () => void;
};

/** A trial exercise, on the timeline and under the tooltip. */
export function TrialCard({exercise, isLarge = false, isVip = false, onPress}: TrialCardProps) {
  // The empty object also covers null, which can't be destructured. Without a title the tap area
  // needs a label of its own. A missing thumbnailType differs from 'image' too, so such a card
  // carries the video mark.
  const {title, description, thumbnail, thumbnailType} = exercise ?? {};
  return (
    <TapArea
      aria-label={title ? undefined : 'Bài học thử'}
      onPress={onPress}
      style={[styles.card, isLarge ? styles.largeCard : styles.smallCard]}
    >
      <View style={styles.thumbnail}>
        <LinkedPicture
          url={thumbnail}
          contentFit="cover"
          style={isLarge ? styles.large : styles.small}
        />
        {thumbnailType !== 'image' && (
          <Picture source={require('@assets/imgs/survey/video_mark.webp')} style={styles.mark} />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.title, isLarge && Typography['16b']]}>
          {title}
        </Text>
        {isLarge ? (
          <Text numberOfLines={3} style={styles.description}>
            {description}
          </Text>
        ) : null}
      </View>
      {isVip ? <Text style={styles.vip}>VIP</Text> : null}
    </TapArea>
  );
}

/**
 * With a Dimens.width of 384 the large card is 360 * 0.87 = 313.2 wide and the small one 288. The
 * mark has no offsets, so the centring of its parent places it in the middle of either picture
 * size.
 */
const styles = StyleSheet.create({
  card: {
    ...Colors.shadow_3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  largeCard: {width: (Dimens.width - 24) * 0.87},
  smallCard: {width: (Dimens.width - 24) * 0.8},
  thumbnail: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.primaryB50,
  },
  large: {width: 100, height: 100},
  small: {width: 50, height: 50},
  mark: {position: 'absolute', width: 25, height: 25},
  texts: {flex: 1, gap: 4},
  title: {...Typography['14m'], color: Colors.ink900},
  description: {...Typography['12r'], color: Colors.black600},
  vip: {
    ...Typography['12b'],
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    color: Colors.white500,
    backgroundColor: Colors.red500,
  },
});
