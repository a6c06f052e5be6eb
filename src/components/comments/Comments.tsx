import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {CommentRecord} from '@/api/posts';
import {Colors} from '@/theme';
import {countReplies} from './edits';
import {ItemComment} from './ItemComment';
import {firstReplies, MoreReplies} from './MoreReplies';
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
  const {shown, hiddenCount, hasRoom} = firstReplies(comment);
  const openReplies = (answered?: CommentRecord) => {
    openThread(postId, comment, answered);
    onPressItem?.();
  };
  const remove = (id: number, parentId: number | null, count: number) => {
    onDeleteComment(count, parentId);
    actions.remove(id, parentId, {onKept: () => onDeleteComment(-count, parentId)});
  };
  const shared = {forceShowTime: true, showUserLabel: true, onPressUser: onPressItem};

  return (
    <View style={comment.isDisabled && styles.disabled}>
      <ItemComment
        {...comment}
        {...shared}
        isLiked={comment.isLike === 1}
        onPressLike={() => actions.toggleLiked(comment)}
        onPressReplyComment={() => (hasRoom ? onPressReply(comment) : openReplies(comment))}
        onPressDelete={() => remove(comment.id, null, 1 + countReplies(comment))}
      />
      <View style={styles.replies}>
        {shown.map(reply => (
          <ItemComment
            {...reply}
            {...shared}
            key={reply.id}
            isLiked={reply.isLike === 1}
            onPressLike={() => actions.toggleLiked(reply, comment.id)}
            onPressReplyComment={() => openReplies(reply)}
            onPressDelete={() => remove(reply.id, comment.id, 1)}
          />
        ))}
      </View>
      {hiddenCount > 0 && <MoreReplies count={hiddenCount} onPress={() => openReplies()} />}
    </View>
  );
});

const styles = StyleSheet.create({
  disabled: {backgroundColor: Colors.backgroundDark, opacity: 0.5},
  replies: {marginLeft: 48},
});
