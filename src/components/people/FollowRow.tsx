import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {FollowButton, type FollowButtonProps} from '@/components/people/FollowButton';
import {Colors, Typography} from '@/theme';
import {isNarrow} from '@/utils/scaling';

type FollowRowProps = {
  name?: string;
  picture: ReactNode;
  numberPosts: number | string;
  numberFollowers: number | string;
  /** Opens whom or what the row shows. */
  onPress: () => void;
  /** At both ends. */
  margin?: number;
  followButton: Omit<FollowButtonProps, 'name'>;
};

/** Somebody or something to follow: how much there is to read, and the button. */
export function FollowRow({
  name,
  picture,
  numberPosts,
  numberFollowers,
  onPress,
  margin = 12,
  followButton,
}: FollowRowProps) {
  const press = usePressDebounce(onPress);
  return (
    <View>
      <Touchable
        onPress={() => press()}
        style={[styles.row, {paddingLeft: margin, paddingRight: BUTTON_WIDTH + 2 * margin}]}
      >
        {picture}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={2} style={styles.counts}>
            {`Bài viết: ${numberPosts}${BETWEEN_COUNTS}Theo dõi: ${numberFollowers}`}
          </Text>
        </View>
      </Touchable>
      <View style={[styles.follow, {right: margin}]}>
        <FollowButton {...followButton} name={name} style={styles.button} />
      </View>
    </View>
  );
}

/** On a narrow phone the two counts don't fit on one line. */
const BETWEEN_COUNTS = isNarrow ? '\n' : ' | ';
const BUTTON_WIDTH = 80;
/** Large text needs more. */
const HEIGHT = 72;

const styles = StyleSheet.create({
  row: {minHeight: HEIGHT, flexDirection: 'row', alignItems: 'center'},
  texts: {flex: 1, minWidth: 0, marginLeft: 12},
  name: {...Typography['14m'], color: Colors.ink900},
  counts: {...Typography['12r'], color: Colors.ink400},
  // Beside the row and not in it: a button can't hold another one.
  follow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // Grows with large text only.
  button: {paddingHorizontal: 2},
});
