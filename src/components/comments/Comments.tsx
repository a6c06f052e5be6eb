import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {CommentRecord} from '@/api/posts';
import {Colors} from '@/theme';
import {ItemComment} from './ItemComment';
import {MoreReplies, SHOWN_REPLIES} from './MoreReplies';
import {openThread} from './openThread';
import type {CommentListActions} from './useCommentList';

type CommentsProps = {
  /** A top-level comment. */
  comment: CommentRecord;
  postId: number;
  actions: CommentListActions;
  onPressReply: (comment: CommentRecord) => void;
  /** Told how many comments go, replies counted; a negative number when they come back. */
  onDeleteComment: (count: number, parentId: number | null) => void;
  /** Called before another screen opens. */
  onPressItem?: () => void;
};

/** A comment and its first replies, in a list that `useCommentList` keeps. */
export const Comments = memo(function Comments({
  comment,
  postId,
  actions,
  onPressReply,
  onDeleteComment,
  onPressItem,
}: CommentsProps) {
  const numberReply = comment.numberReply ?? 0;
  const replies = comment.replies ?? [];
  const openReplies = () => {
    openThread(postId, comment);
    onPressItem?.();
  };
  const remove = (id: number, parentId: number | null, count: number) => {
    onDeleteComment(count, parentId);
    actions.remove(id, parentId, () => onDeleteComment(-count, parentId));
  };
  const shared = {forceShowTime: true, showUserLabel: true, onPressUser: onPressItem};

  return (
    <View style={comment.isDisabled && styles.disabled}>
      <ItemComment
        {...comment}
        {...shared}
        isLiked={comment.isLike === 1}
        onPressLike={() => actions.toggleLiked(comment)}
        onPressReplyComment={() =>
          numberReply < SHOWN_REPLIES ? onPressReply(comment) : openReplies()
        }
        onPressDelete={() => remove(comment.id, null, 1 + numberReply)}
      />
      <View style={styles.replies}>
        {replies.slice(0, SHOWN_REPLIES).map(reply => (
          <ItemComment
            {...reply}
            {...shared}
            key={reply.id}
            isLiked={reply.isLike === 1}
            onPressLike={() => actions.toggleLiked(reply, comment.id)}
            onPressReplyComment={openReplies}
            onPressDelete={() => remove(reply.id, comment.id, 1)}
          />
        ))}
      </View>
      {replies.length > SHOWN_REPLIES && (
        <MoreReplies count={numberReply - SHOWN_REPLIES} onPress={openReplies} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  disabled: {backgroundColor: Colors.backgroundDark, opacity: 0.5},
  replies: {marginLeft: 48},
});
