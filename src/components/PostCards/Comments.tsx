import {memo} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {CommentRecord} from '@/api/posts';
import {CommentRow, type CommentRowProps} from './CommentRow';

type CommentsProps = Pick<CommentRowProps, 'postId' | 'numberOfLines'> & {
  comments?: readonly CommentRecord[] | null;
  /** The post's count: a list that is changed in place is drawn again with it. */
  numberComments?: number;
  onPressItem?: CommentRowProps['onPress'];
  /** The card's place in its list. */
  index?: number;
  containerStyles?: StyleProp<ViewStyle>;
};

/** The newest comments, under the card of a post. */
export const Comments = memo(function Comments({
  postId,
  comments,
  onPressItem,
  numberOfLines = 3,
  containerStyles,
}: CommentsProps) {
  if (!comments?.length) return null;
  return (
    <View style={[styles.list, containerStyles]}>
      {comments.map((comment, place) => (
        <CommentRow
          // A card that gets another post to show keeps its rows.
          // biome-ignore lint/suspicious/noArrayIndexKey: a row holds nothing of its comment
          key={place}
          comment={comment}
          postId={postId}
          numberOfLines={numberOfLines}
          onPress={onPressItem}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({list: {paddingHorizontal: 16, paddingTop: 8}});
