/*
 * Draws one comment as an avatar beside a bubble with the author, the text and a picture, of which
 * the last two are optional. A tap on the avatar goes to the author's profile from here, while a
 * tap on the bubble only hands the comment's id to the parent, which does the opening. The row
 * keeps no state of the comment, so it can be given another one at any time.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CommentRecord} from '@/api/posts';
import {Mentions} from '@/components/comments/mentions/Mentions';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images';
import {Image} from '@/components/images/Image';
import {USER_TYPES} from '@/config/constants';
import {pushToUserProfile} from '@/navigation';
import {Colors, Constants, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {isLink} from '@/utils/validators';

export type CommentRowProps = {
  comment: CommentRecord;
  postId?: number;
  /** Without it the comment shows in full. */
  numberOfLines?: number;
  /** Opens the post with this comment first. */
  onPress?: (target: {priorityCommentId: number}) => void;
};

/**
 * Authors of these types get no check mark, and every other type does. A missing user or type is
 * read as normal, so it stays unmarked.
 */
const UNMARKED: readonly number[] = [USER_TYPES.normal, USER_TYPES.student];

/**
 * The memo compares the comment by identity, so a change has to arrive as a new object to be
 * drawn.
 */
export const CommentRow = memo(function CommentRow({
  comment,
  numberOfLines,
  onPress,
}: CommentRowProps) {
  // The user may be missing: the name is then empty and a tap on the avatar does nothing.
  const {id, user, content, image, isDisabled} = comment;
  // Without onPress the bubble still takes the tap, but nothing follows.
  const press = usePressDebounce(() => onPress?.({priorityCommentId: id}));
  // isDisabled has three cases. Undefined gives a plain bubble that can be pressed, false gives
  // the tinted one that can be pressed, and true gives the tinted one that cannot. Replacing the
  // check against undefined with a plain truth test would lose the tint for false.
  return (
    <View style={styles.row}>
      <Avatar
        owner={user?.id}
        source={{uri: user?.avatar ?? ''}}
        size={38}
        onPress={() => user && pushToUserProfile(user)}
        aria-label={`Trang cá nhân của ${user?.name ?? ''}`}
      />
      <Touchable
        role="link"
        disabled={isDisabled}
        onPress={() => press()}
        style={[styles.bubble, isDisabled !== undefined && styles.own]}
      >
        <View style={styles.author}>
          <Text numberOfLines={1} style={styles.name}>
            {user?.name}
          </Text>
          {!UNMARKED.includes(user?.type ?? USER_TYPES.normal) && (
            <View role="img" aria-label="Đã xác minh">
              <Icon source={IconAssets.check} width={12} height={12} fill={Colors.primaryA500} />
            </View>
          )}
        </View>
        {content ? (
          <Mentions
            value={content}
            textStyle={styles.text}
            textProps={numberOfLines ? {numberOfLines} : undefined}
          />
        ) : null}
        {isLink(image) && (
          <Image source={{uri: image}} recyclingKey={image} style={styles.picture} />
        )}
      </Touchable>
    </View>
  );
});

/**
 * Worked out once when the module loads, so a later change of window size does not alter it. A
 * window 360 wide gives pictures of 90.
 */
const pictureSize = Constants.windowWidth / 4;

/**
 * The bubble shrinks but does not grow, so a short comment gets a narrow bubble and a long one
 * wraps within the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', marginBottom: 8},
  bubble: {
    flexShrink: 1,
    marginLeft: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: Colors.ink50,
  },
  own: {backgroundColor: Colors.primaryA50, marginBottom: 8},
  author: {flexDirection: 'row', alignItems: 'center'},
  name: {...Typography['14m'], color: Colors.ink900, flexShrink: 1, marginRight: 4},
  text: {...Typography['14r'], color: Colors.ink900},
  picture: {
    width: pictureSize,
    height: pictureSize,
    marginTop: 8,
    borderRadius: 8,
    backgroundColor: Colors.ink100,
  },
});
