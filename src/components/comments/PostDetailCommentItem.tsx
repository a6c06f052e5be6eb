import {memo} from 'react';
import {LayoutAnimation, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {CommentRecord} from '@/api/posts';
import {Colors} from '@/theme';
import {useComment} from './cache';
import {ItemComment} from './ItemComment';
import {firstReplies, MoreReplies} from './MoreReplies';
import {openThread} from './openThread';

type PostDetailCommentItemProps = {
  comment: CommentRecord;
  postId: number;
  /** The top-level comment that a reply belongs to. */
  parentId?: number;
  /** Not yet stored. */
  disabled?: boolean;
  /** Takes what is to be answered, and the top-level comment that the answer goes under. */
  onPressReply: (comment: CommentRecord, parentId: number) => void;
  commentBoxStyle?: StyleProp<ViewStyle>;
};

/** A comment of a post with its first replies, or one of these replies. */
export const PostDetailCommentItem = memo(function PostDetailCommentItem({
  comment,
  postId,
  parentId,
  disabled = false,
  onPressReply,
  commentBoxStyle,
}: PostDetailCommentItemProps) {
  const {isLiked, numberLike, toggleLiked, deleteComment} = useComment(comment, postId);
  // A reply has none of its own.
  const {shown, hiddenCount, hasRoom} = firstReplies(parentId ? {id: comment.id} : comment);
  // A longer conversation goes on on its own screen.
  const reply = (answered: CommentRecord) =>
    hasRoom ? onPressReply(answered, comment.id) : openThread(postId, comment, answered);

  return (
    <View style={disabled ? styles.disabled : styles.block}>
      <ItemComment
        {...comment}
        isLiked={isLiked}
        numberLike={numberLike}
        onPressLike={() => toggleLiked(parentId)}
        onPressReplyComment={() => reply(comment)}
        onPressDelete={() => {
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          deleteComment(parentId);
        }}
        commentStyle={commentBoxStyle}
      />
      <View style={styles.replies}>
        {shown.map(entry => (
          <PostDetailCommentItem
            key={entry.id}
            comment={entry}
            postId={postId}
            parentId={comment.id}
            onPressReply={reply}
          />
        ))}
      </View>
      {hiddenCount > 0 && (
        <MoreReplies count={hiddenCount} onPress={() => openThread(postId, comment)} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: {backgroundColor: Colors.white500},
  disabled: {backgroundColor: Colors.backgroundDark, opacity: 0.5},
  replies: {marginLeft: 48},
});
