/*
 * Draws a single row with an optional back button, the avatar, the author's name with its tick,
 * the time and an options button. Presses on the name and the options go through a debounce, while
 * those on the avatar and the back button are handed straight to the elements that draw them.
 * While the post loads, a header with a back button shrinks to that button alone. The component is
 * memoised, so callbacks and styles built anew on each render make it draw again.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Button} from '@/components/elements';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images';
import {linkOf, type PictureSource} from '@/components/images/sources';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {isRecent} from '@/utils/timeAgo';

type CardHeaderProps = {
  /**
   * Its link also serves as the avatar's owner, as the header is given no user id.
   */
  avatar?: PictureSource;
  title?: string;
  /** 1 for a verified author. */
  hasTick?: number | null;
  /** When the post was written, in Unix seconds. Shown for a week. */
  time?: number | null;
  /**
   * Shows the time however old the post is, but a missing or zero time still shows nothing.
   */
  forceShowTime?: boolean;
  /**
   * This flag alone brings up the button, whether or not onPressOption is given.
   */
  showOptions?: boolean;
  onPressAvatar?: () => void;
  /**
   * Without it the name is disabled and loses its button role.
   */
  onPressTitle?: () => void;
  onPressOption?: () => void;
  /** Puts a back button in front. */
  onPressBack?: () => void;
  /**
   * Has an effect only together with onPressBack; otherwise the header draws in full with whatever
   * it has.
   */
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Who wrote a post, and when. */
export const CardHeader = memo(function PostCardHeader({
  avatar,
  title,
  hasTick,
  time,
  forceShowTime = false,
  showOptions,
  onPressAvatar,
  onPressTitle,
  onPressOption,
  onPressBack,
  isLoading,
  containerStyle,
}: CardHeaderProps) {
  const pressTitle = usePressDebounce(onPressTitle);
  const pressOption = usePressDebounce(onPressOption);
  // Stays undefined without a handler, which renders nothing and also serves as the test in the
  // next step.
  const back = onPressBack && (
    <Button icon="ic-chevron-left" iconSize={16} onPress={onPressBack} style={styles.back} />
  );
  // Keeps a way out on screen while the author is still unknown. It has to come after the hooks,
  // because isLoading changes between renders.
  if (isLoading && back) return <View style={[styles.row, containerStyle]}>{back}</View>;

  // The time below ends in an explicit null because a time of 0 joined by && would itself be
  // rendered, and React Native does not allow bare text outside a Text. Comparing hasTick with 1
  // avoids the same problem.
  return (
    <View style={[styles.row, containerStyle]}>
      {back}
      <Avatar
        owner={linkOf(avatar)}
        source={avatar}
        size={38}
        onPress={onPressAvatar}
        aria-label={`Ảnh đại diện của ${title ?? ''}`}
        style={styles.avatar}
      />
      <View style={styles.column}>
        <Touchable
          role={onPressTitle ? 'button' : 'none'}
          disabled={!onPressTitle}
          onPress={() => pressTitle()}
          style={styles.author}
        >
          <Text numberOfLines={1} style={styles.name}>
            {title}
          </Text>
          {hasTick === 1 && (
            <View role="img" aria-label="Đã xác minh">
              <Icon source={IconAssets.blue_tick} width={16} height={16} />
            </View>
          )}
        </Touchable>
        {time && (forceShowTime || isRecent(time)) ? (
          <TimeAgo date={time} style={styles.time} />
        ) : null}
      </View>
      {showOptions && (
        <Button
          icon="ic-more-sit"
          iconColor={Colors.ink300}
          onPress={pressOption}
          style={styles.options}
        />
      )}
    </View>
  );
});

/**
 * The name may shrink and its column has no least width, so a long name is cut short and the tick
 * beside it stays visible. The author line aligns to the start, so the tap area is only as wide as
 * the name and tick.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8},
  back: {
    width: 32,
    height: 32,
    marginRight: 12,
    borderRadius: 16,
    backgroundColor: Colors.ink50,
  },
  avatar: {marginRight: 12},
  column: {flex: 1, minWidth: 0, minHeight: 40, justifyContent: 'center'},
  author: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%'},
  name: {...Typography['16m'], color: Colors.ink900, flexShrink: 1, marginRight: 4},
  time: {...Typography['12r'], color: Colors.ink400},
  options: {width: 32, height: 32, marginLeft: 8},
});
