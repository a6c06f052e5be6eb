/*
 * Lists the questions about one object of a course, with their number in the title and a box for
 * asking below. The first page and the later ones are read by two different requests, and the
 * total is taken from the first page alone. From then on the total lives in its own state beside
 * the list, so deleting and asking have to change both. The box is also given a way to upgrade
 * when the user may not ask.
 */
import {useCallback, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import type {QnAPage} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {useUpgrade} from '@/components/course/banners/useUpgrade';
import {CommentaryPostItem} from '@/components/course/commentary/CommentaryPostItem';
import {openAnswers, QUESTION_LIST_TRAITS} from '@/components/course/commentary/QuestionList';
import type {QuestionPost} from '@/components/course/commentary/types';
import {askQuestion} from '@/components/course/commentary/useQuestions';
import {hasFullAccess} from '@/components/course/coursePractice/rules';
import {PracticePostWriteQnABox} from '@/components/DailyPracticePost/Experts/PracticePostWriteQnABox';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {PagedList} from '@/components/lists/PagedList';
import {TrackPostList} from '@/components/lists/tracked';
import {usePagedList} from '@/components/lists/usePagedList';
import type {ScreenProps} from '@/navigation';
import {requireLogin} from '@/navigation/guards';
import type {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {
  getCourseCommentaryInfo,
  getCourseCommentaryPosts,
  type QnARequest,
} from '@/store/courses/actions';
import {Colors} from '@/theme';
import {QuestionsScreen} from './QuestionsScreen';

/**
 * Both requests end in the same promise, so the list's load function needn't know which of them
 * ran.
 */
const readPage = (dispatch: AppDispatch, place: QnARequest, isFirst: boolean) =>
  askWorker<QnAPage | null | undefined>(({callbackSuccess, callbackError}) =>
    dispatch(
      isFirst
        ? getCourseCommentaryInfo.request({
            ...place,
            // This action hands over the page as its second argument, so it can't take
            // callbackSuccess directly as the other one does. An answer without a page counts as a
            // failure here.
            callbackSuccess: (_extraData, page) => (page ? callbackSuccess(page) : callbackError()),
            callbackError,
          })
        : getCourseCommentaryPosts.request({...place, callbackSuccess, callbackError}),
    ),
  );

/** All questions about one practice, lesson or exercise. */
export function CommentaryPostShowcase(props: ScreenProps<typeof Screens.CommentaryPostShowcase>) {
  const {componentId, objectId, objectType, courseStatus} = props;
  const dispatch = useDispatch<AppDispatch>();
  // Whoever does an exercise may ask about it, here as in the box under its question.
  const canAsk = objectType === 'exercise_item' || hasFullAccess(courseStatus);
  const {upgrade} = useUpgrade(Number(props.courseId));
  /** Nothing until the service has told it. */
  const [count, setCount] = useState<number>();

  const list = usePagedList<QuestionPost>({
    offsetBy: 'received',
    endsOn: 'emptyPage',
    async load({offset, limit, isLoadMore}) {
      const page = await readPage(dispatch, {objectId, objectType, offset, limit}, !isLoadMore);
      // Later pages leave the total alone. A first page without numberPost sets it to 0, and the
      // title then shows (0) instead of no number.
      if (!isLoadMore) setCount(page?.numberPost ?? 0);
      return listOf(page?.posts);
    },
  });
  // Taken out of list so that onDeletePost can depend on remove alone and not on the whole list
  // object.
  const {remove, setItems} = list;

  const onDeletePost = useCallback(
    (postId: number) => {
      remove(postId);
      // The default stands in for a total that hasn't been told yet, and Math.max keeps it from
      // going below zero: 12 becomes 11, and 0 stays 0 though 0 - 1 is -1.
      setCount((shown = 0) => Math.max(shown - 1, 0));
    },
    [remove],
  );

  // The question is asked inside requireLogin. askQuestion reports back with an edit for the items
  // and with how many posts that edit adds.
  const ask = () =>
    requireLogin(() =>
      askQuestion(props, (edit, added = 0) => {
        setItems(edit);
        // An edit that adds nothing leaves out the number, and the total stays: 12 + 0 is 12,
        // while one new question makes it 13.
        setCount((shown = 0) => shown + added);
      }),
    );

  // The footer waits until the list has loaded, and is left out when the user can neither ask nor
  // upgrade. If both are open to her, canAsk wins and the box gets no onRegister. The title tests
  // for undefined and not for a falsy count, so that a known total of 0 is shown.
  return (
    <QuestionsScreen
      componentId={componentId}
      title={count === undefined ? 'Hỏi đáp' : `Hỏi đáp (${count})`}
      footer={
        !list.isLoading &&
        (canAsk || upgrade) && (
          <PracticePostWriteQnABox
            onPress={ask}
            onRegister={canAsk ? undefined : upgrade}
            containerStyle={styles.box}
          />
        )
      }
    >
      <PagedList
        list={list}
        renderList={listProps => (
          <TrackPostList {...listProps} listName="" analyticsTraits={QUESTION_LIST_TRAITS} />
        )}
        renderItem={({item, index}) => (
          <CommentaryPostItem
            post={item}
            index={index}
            analyticsTraits={QUESTION_LIST_TRAITS}
            onPressReply={openAnswers}
            onPressMore={openAnswers}
            onDeletePost={onDeletePost}
          />
        )}
        loading={<ProgressBar style={styles.loading} />}
        empty={<EmptyList label="Chưa có bài hỏi đáp nào!" />}
        canRefresh={false}
        bounces={false}
        showsVerticalScrollIndicator={false}
        // A new question comes first, and shows there.
        maintainVisibleContentPosition={{disabled: true}}
      />
    </QuestionsScreen>
  );
}

const styles = StyleSheet.create({
  loading: {height: 114},
  box: {borderTopWidth: 1, borderColor: Colors.ink50},
});
