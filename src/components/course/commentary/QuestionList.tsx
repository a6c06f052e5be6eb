/*
 * Renders questions as CommentaryPostItem rows through PostsInPage, and provides a separate link
 * to the remaining ones. The list and its rows get the same analytics traits. Reply and "more"
 * presses on a row both end in one callback, which opens the answers screen unless the caller
 * passes another. MoreQuestions is not part of the list: the caller places it and supplies its
 * count.
 */
import {StyleSheet, Text} from 'react-native';
import type {PostRecord} from '@/api/posts/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {PostsInPage} from '@/components/lists/tracked/inPage';
import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {CommentaryPostItem, type CommentaryPostItemProps} from './CommentaryPostItem';
import type {QuestionPost} from './types';

export const QUESTION_LIST_TRAITS = {
  ad_type: null,
  ad_id: null,
  position: null,
  tab_name: null,
  box_name: HOME_EC_BOX_NAME.courseQnA,
};

/**
 * Hands over the whole post instead of its id, so the screen starts from the data that the row had
 * when it was pressed.
 */
export const openAnswers = (post: PostRecord) => openBare(Screens.CommentShowcase, {post});

type QuestionListProps = Pick<
  CommentaryPostItemProps,
  'onDeletePost' | 'passScreenGetReward' | 'disableNavigateProfile'
> & {
  posts: QuestionPost[];
  /**
   * Changes only the name given to PostsInPage; box_name in the traits stays courseQnA.
   */
  listName?: string;
  onOpenAnswers?: (post: PostRecord) => void;
};

/** A few questions inside a page that scrolls. */
export function QuestionList({
  posts,
  listName = HOME_EC_BOX_NAME.courseQnA,
  onOpenAnswers = openAnswers,
  ...item
}: QuestionListProps) {
  if (posts.length === 0) return null;
  return (
    <PostsInPage
      listName={listName}
      analyticsTraits={QUESTION_LIST_TRAITS}
      data={posts}
      keyExtractor={post => String(post.id)}
      renderItem={({item: post, index}) => (
        <CommentaryPostItem
          {...item}
          post={post}
          index={index}
          analyticsTraits={QUESTION_LIST_TRAITS}
          onPressReply={onOpenAnswers}
          onPressMore={onOpenAnswers}
        />
      )}
    />
  );
}

/**
 * The count is printed as given, even when it is 0, so the caller decides whether the link
 * appears.
 */
export const MoreQuestions = ({count, onPress}: {count: number; onPress: () => void}) => (
  <TapArea onPress={onPress} style={styles.more}>
    <Text style={styles.label}>{`Xem thêm ${count} câu hỏi khác`}</Text>
    <FontIcon name="ic-chevron-right" size={14} color={Colors.primaryA500} />
  </TapArea>
);

const styles = StyleSheet.create({
  more: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  label: {...Typography['14m'], color: Colors.primaryA500},
});
