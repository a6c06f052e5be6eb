// The pieces of the card that tells about a week.
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {OVERLAP} from './WeekTabs';

/**
 * Fills the place of a missing date. `NewBornInfo` also passes it as the size while no birthday is
 * known.
 */
export const NO_DATE = '--/--/--';

/**
 * What the card shows is settled by its caller: the strings arrive ready for display, and an empty
 * one switches its part off or to a placeholder.
 */
type WeekCardProps = {
  picture: ReactNode;
  title?: string | null;
  /** Stands at the right of the title. */
  aside: ReactNode;
  /** Without a date there is nothing to edit. */
  date: string;
  /** Empty when the service tells none. */
  size: string;
  /**
   * The words on the large button, which is drawn with or without a date.
   */
  action: string;
  onPress: () => void;
  onPressEdit: () => void;
};

/**
 * Takes half the window's height while there is no card to show, for example 400 when the window
 * is 800 high.
 */
export const LoadingCard = () => <ProgressBar style={styles.loading} />;

/**
 * Lays out the picture, then the title, date and size lines, then the button. With `date` empty,
 * the date line shows `NO_DATE` and loses its edit button, so `onPress` is the one handler left to
 * the user. With `size` empty the whole weight line goes.
 */
export function WeekCard({
  picture,
  title,
  aside,
  date,
  size,
  action,
  onPress,
  onPressEdit,
}: WeekCardProps) {
  // The optional parts use a ternary with null, not `&&`: an empty `date` or `size` would
  // otherwise be left as a bare string inside a View, and React Native wants strings inside Text.
  return (
    <View style={styles.card}>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {aside}
        </View>
        <View style={styles.line}>
          <FontIcon name="ic-cake" size={20} color={Colors.primaryB300} />
          <Text style={styles.fact}>{date || NO_DATE}</Text>
          {date ? (
            <Button
              icon="ic-edit"
              iconSize={16}
              iconColor={Colors.primaryB500}
              label="Chỉnh sửa"
              labelStyle={styles.edit}
              onPress={onPressEdit}
            />
          ) : null}
        </View>
        {size ? (
          <View style={styles.line}>
            <FontIcon name="ic-weight" size={20} color={Colors.primaryB300} />
            <Text style={styles.fact}>{size}</Text>
          </View>
        ) : null}
        <ActionButton
          title={action}
          onPress={onPress}
          style={styles.action}
          textStyle={Typography['14b']}
        />
      </View>
    </View>
  );
}

/**
 * The ratio counts only when there is a `uri`; without one the frame is as high as its caption.
 * The picture is positioned absolutely, so it adds no height, and it comes before the caption so
 * that the words are drawn over it.
 */
type CaptionedPictureProps = {uri?: string | null; caption?: string | null; aspectRatio: number};

/** A picture with words over its lower edge. */
export const CaptionedPicture = ({uri, caption, aspectRatio}: CaptionedPictureProps) => (
  <View style={[styles.frame, uri ? {aspectRatio} : null]}>
    {uri ? <Picture source={{uri}} style={styles.behind} /> : null}
    {caption ? <Text style={styles.caption}>{caption}</Text> : null}
  </View>
);

/**
 * The negative top margin draws the card up over the coloured band by the same `OVERLAP` that
 * `WeekTabs` adds to the band's bottom padding, so the two must change together. The picture has
 * its own rounded, clipping wrapper because the card itself does not clip.
 */
const styles = StyleSheet.create({
  loading: {height: Dimens.height / 2},
  card: {
    margin: 16,
    marginTop: -OVERLAP,
    borderRadius: 16,
    backgroundColor: Colors.white500,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  picture: {overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16},
  frame: {justifyContent: 'flex-end', backgroundColor: Colors.primaryB50},
  behind: {position: 'absolute', width: '100%', height: '100%'},
  caption: {
    ...Typography['14r'],
    paddingHorizontal: 16,
    paddingVertical: 10,
    color: Colors.white500,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  facts: {gap: 12, padding: 16},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {...Typography['16b'], flex: 1, color: Colors.ink900},
  fact: {...Typography['14r'], flex: 1, color: Colors.ink900},
  edit: {...Typography['14m'], color: Colors.primaryB500},
  action: {marginTop: 4},
});
