/*
 * Draws its title and colours from `isFollowed`, `isBusy` and `look` and keeps no follow state of
 * its own. A press is only reported through `onPress`; the look changes when the parent passes new
 * props.
 */
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Typography} from '@/theme';

export type FollowButtonProps = {
  isFollowed: boolean;
  /**
   * Shows a spinner in place of the title but doesn't disable the button, so the owner has to deal
   * with presses that come meanwhile.
   */
  isBusy: boolean;
  onPress: () => void;
  /** Whom or what it follows, for screen readers. */
  name?: string;
  /** How it looks while it invites to follow. */
  look: 'outlined' | 'filled';
  /** What it reads while the user follows. */
  followedTitle?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const PINK = '#ff6699';
const GREY = '#A5ADBB';

/** Says whether the user follows somebody or something, and changes it. */
export function FollowButton({
  isFollowed,
  isBusy,
  onPress,
  name = '',
  look,
  followedTitle = 'Đã theo dõi',
  disabled,
  style,
}: FollowButtonProps) {
  const press = usePressDebounce(onPress);
  const title = isFollowed ? followedTitle : 'Theo dõi';
  // Once followed, both looks turn into the same grey outline.
  const isFilled = look === 'filled' && !isFollowed;
  // Grey when followed, white on the pink filling, pink when outlined; the spinner takes the same
  // colour.
  const color = isFollowed ? GREY : isFilled ? '#FFFFFF' : PINK;
  return (
    <Touchable
      aria-label={`${title} ${name}`.trim()}
      aria-busy={isBusy}
      disabled={disabled}
      activeOpacity={isBusy ? 1 : undefined}
      hitSlop={REACH}
      onPress={() => press()}
      style={[
        styles.button,
        {borderColor: isFollowed ? GREY : PINK},
        isFilled && styles.filled,
        style,
      ]}
    >
      {isBusy ? (
        <ProgressBar size={16} color={color} />
      ) : (
        <Text numberOfLines={1} style={[styles.title, {color}]}>
          {title}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * Widens the touch area beyond the drawn button: a height of 32 becomes 44.
 */
const REACH = {top: 6, bottom: 6, left: 4, right: 4};

/**
 * FollowRow reserves 80 for this button, the same as `minWidth` here, so the two should change
 * together.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 80,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 16,
  },
  filled: {backgroundColor: PINK},
  title: {...Typography['12b']},
});
