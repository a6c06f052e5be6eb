/*
 * Draws one question as a row: the author's avatar on the left, and beside it a bubble with the
 * author's label and name, the text and any media, followed by the children. The text passes
 * through beginningOf first, so a long question shows only its beginning and a tail that marks the
 * cut. The component keeps no state. Presses on the author go to the caller's handler, while a tag
 * in the text goes to openMention.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts/records';
import {Mentions} from '@/components/comments/mentions/Mentions';
import {openMention} from '@/components/comments/mentions/openMention';
import {TapArea} from '@/components/elements/TapArea';
import type {TouchableProps} from '@/components/elements/Touchable';
import {getUserIndicator} from '@/components/elements/UserIndicator';
import {Avatar} from '@/components/images/Avatar';
import {Colors, Typography} from '@/theme';
import {getUserLabel} from '@/utils/helpers/display';
import {beginningOf} from './beginningOf';

type QuestionBubbleProps = {
  post: PostRecord;
  /**
   * Shared by the avatar and the name line. The type of `menu` leaves out onPress, so a menu can
   * add a long press but can't replace this handler.
   */
  onPressAuthor: () => void;
  /** What a long press on the author does. */
  menu?: Partial<Omit<TouchableProps, 'onPress'>>;
  media?: ReactNode;
  /** The bubble points at the avatar. */
  hasPointer?: boolean;
  /** Stands under the bubble. */
  children: ReactNode;
};

/** Who asks, and what. */
export function QuestionBubble({
  post,
  onPressAuthor,
  menu,
  media,
  hasPointer,
  children,
}: QuestionBubbleProps) {
  const {user} = post;
  // A null type becomes undefined before the lookup. A falsy label leaves no empty line above the
  // name.
  const label = getUserLabel(user?.type ?? undefined);
  // Missing content counts as an empty text, which is not cut. A text of 201 plain letters gives
  // 200 letters and the tail; one of exactly 200 is shown whole, without the tail.
  const {text, isCut} = beginningOf(post.content ?? '');
  return (
    <View style={styles.row}>
      <Avatar
        source={{uri: user?.avatar}}
        size={32}
        indicator={getUserIndicator(user?.type, 16).indicate}
        onPress={onPressAuthor}
        longPressOption={menu}
        aria-label={`Trang cá nhân của ${user?.name ?? ''}`}
      />
      <View style={styles.column}>
        {hasPointer && <View style={styles.pointer} />}
        <View style={styles.bubble}>
          <TapArea {...menu} role="link" onPress={onPressAuthor} style={styles.author}>
            {label ? <Text style={styles.label}>{label}</Text> : null}
            <Text style={styles.name}>{user?.name}</Text>
          </TapArea>
          <Mentions value={text} textStyle={styles.text} onPressTag={openMention}>
            {isCut && <Text style={styles.tail}>...Xem thêm</Text>}
          </Mentions>
          {media}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 12},
  column: {flex: 1},
  bubble: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: Colors.gray6,
  },
  pointer: {
    position: 'absolute',
    top: 12,
    left: -4,
    width: 10,
    height: 10,
    transform: [{rotate: '45deg'}],
    backgroundColor: Colors.gray6,
  },
  author: {alignSelf: 'flex-start'},
  label: {...Typography['12m'], color: Colors.primaryB500},
  name: {...Typography['14b'], color: Colors.ink900},
  text: {...Typography['14r'], color: Colors.ink900},
  tail: {color: Colors.ink400},
});
