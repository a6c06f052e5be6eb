import type {Ref} from 'react';
import {StyleSheet, Text, View, type ViewProps} from 'react-native';
import type {CommentRecord, PostRecord} from '@/api/posts';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {useGradualCount} from '@/components/hooks/useGradualCount';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {useComments} from './cache';
import {PostDetailCommentItem} from './PostDetailCommentItem';

type PostDetailCommentsProps = {
  post: PostRecord;
  /** Comes first, as when a notification led here. */
  priorityCommentId?: number | null;
  /** Takes what is to be answered, and the top-level comment that the answer goes under. */
  onPressReply: (comment: CommentRecord, parentId: number) => void;
  refContainerView?: Ref<View>;
  /** Waits until all loaded comments are drawn: before, there may be no room to scroll to them. */
  onLayout?: ViewProps['onLayout'];
};

const ORDER_NAMES = {highlight: 'Phù hợp nhất', newest: 'Mới nhất'};

/** The comments under a post on its own screen. */
export function PostDetailComments({
  post,
  priorityCommentId,
  onPressReply,
  refContainerView,
  onLayout,
}: PostDetailCommentsProps) {
  const thread = useComments(post, priorityCommentId);
  const {comments, filter, isFetchingNextPage} = thread;
  const drawnCount = useGradualCount(comments?.length ?? 0);

  const chooseOrder = usePressDebounce(() => {
    pushModal(Screens.ModalCommentsFilter, {
      selectedFilter: filter,
      onSelectFilter: thread.setFilter,
    }).catch(() => {});
  });
  const loadMore = usePressDebounce(() => thread.fetchNextPage());

  const loading = <ProgressBar style={styles.bar} />;
  const failure = <LoadFailedRow onRetry={() => thread.refetch()} />;
  if (thread.isLoading) return loading;
  if (!comments) return thread.hasFailed ? failure : null;
  return (
    <View
      ref={refContainerView}
      onLayout={event => drawnCount === comments.length && onLayout?.(event)}
      style={styles.list}
    >
      {thread.numberComments > 0 && (
        <Touchable
          aria-label={`Thứ tự bình luận: ${ORDER_NAMES[filter]}`}
          onPress={() => chooseOrder()}
          style={styles.order}
        >
          <Text style={styles.orderName}>{ORDER_NAMES[filter]}</Text>
          <FontIcon name="ic-chevron-down" size={16} />
        </Touchable>
      )}
      {comments.slice(0, drawnCount).map(comment => (
        <PostDetailCommentItem
          key={comment.id}
          comment={comment}
          postId={post.id}
          disabled={comment.isDisabled}
          onPressReply={onPressReply}
        />
      ))}
      {thread.isUnread && (thread.isFetching ? loading : failure)}
      {thread.hasNextPage && (
        <Touchable
          aria-label="Xem thêm bình luận"
          disabled={isFetchingNextPage}
          onPress={() => loadMore()}
          style={styles.bar}
        >
          {isFetchingNextPage ? <ProgressBar /> : <Text style={styles.more}>Xem thêm</Text>}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {backgroundColor: Colors.white500},
  bar: {width: '100%', height: 48, alignItems: 'center', justifyContent: 'center'},
  order: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 16,
  },
  orderName: {...Typography['14m'], color: Colors.ink900},
  more: {...Typography['14b'], color: Colors.primaryA500},
});
