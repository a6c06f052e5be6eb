// The questions about one lesson or practice: the newest ones, and those that the user adds.
import {useCallback, useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {QnAPage} from '@/api/courses/records';
import {withoutRepeats} from '@/api/paging';
import {listOf} from '@/api/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useNewestRead} from '@/components/hooks/useNewestRead';
import {CONTENT_TYPES} from '@/config/constants/content';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {getCourseCommentaryPosts} from '@/store/courses/actions';
import {composeFakeCommentaryPost} from '@/utils/helpers/optimistic';
import type {QuestionPost, QuestionSubject} from './types';

type Options = {
  limit: number;
  /** With these, nothing is loaded. */
  given?: QnAPage;
  onLoaded?: () => void;
};

const stateOf = (page?: QnAPage | null) => ({
  posts: listOf<QuestionPost>(page?.posts),
  /** Follows what the user adds and deletes. */
  count: page?.numberPost ?? 0,
  isLoading: false,
});

/** Without the stand-ins of those that are on their way. */
const countStored = (posts: QuestionPost[]) => posts.filter(({isDisable}) => !isDisable).length;

/** Nothing but what the user has asked stood there before the others came. */
function withAsked(loaded: ReturnType<typeof stateOf>, asked: QuestionPost[]) {
  const missing = asked.filter(({id}) => loaded.posts.every(post => post.id !== id));
  const count = loaded.count + countStored(missing);
  return {...loaded, posts: [...missing, ...loaded.posts], count};
}

export function useQuestions(subject: QuestionSubject, {limit, given, onLoaded}: Options) {
  const dispatch = useDispatch<AppDispatch>();
  const {objectId, objectType} = subject;
  const loads = !given;
  const [state, setState] = useState(() => ({...stateOf(given), isLoading: loads}));

  const read = useNewestRead();
  const tellLoaded = useLatestCallback(() => onLoaded?.());
  useEffect(() => {
    if (!loads) return;
    const place = {objectId, objectType, offset: 0, limit};
    const asked = read(() =>
      askWorker<QnAPage | null | undefined>(callbacks =>
        dispatch(getCourseCommentaryPosts.request({...place, ...callbacks})),
      ),
    );
    asked.then(
      page => {
        setState(old => withAsked(stateOf(page), old.posts));
        tellLoaded();
      },
      () => setState(old => ({...old, isLoading: false})),
    );
  }, [dispatch, read, tellLoaded, loads, objectId, objectType, limit]);

  const change = useCallback(
    (edit: (posts: QuestionPost[]) => QuestionPost[]) =>
      setState(old => {
        const posts = edit(old.posts);
        return {...old, posts, count: old.count + countStored(posts) - countStored(old.posts)};
      }),
    [],
  );

  const remove = useCallback(
    (postId: number) => change(posts => posts.filter(({id}) => id !== postId)),
    [change],
  );

  return {
    ...state,
    /** The number of questions that stand only in the full listing. */
    othersCount: state.count - countStored(state.posts),
    remove,
    ask: () => askQuestion(subject, change),
  };
}

/** `added` is the number of questions that the change adds to the total. */
type ChangeQuestions = (edit: (posts: QuestionPost[]) => QuestionPost[], added?: number) => void;

/** Opens the editor. A stand-in heads the list for as long as the question is uploaded. */
export function askQuestion(subject: QuestionSubject, change: ChangeQuestions) {
  const {objectId, objectType, exerciseId, exerciseType} = subject;
  const {courseId, courseVemaloId, unitId, objectImage, objectTitle, objectDesc} = subject;
  const temporaryId = Date.now();
  const isStandIn = ({id}: QuestionPost) => id === temporaryId;
  openBare(Screens.Post, {
    extraData: {
      courseId,
      image: objectImage,
      title: objectTitle,
      desc: objectDesc,
      ...(courseVemaloId ? {courseVemaloId} : {}),
      ...(unitId ? {unitId} : {}),
      ...(exerciseId ? {exerciseId, exerciseType} : {}),
    },
    contentType: CONTENT_TYPES.question,
    questionableId: objectId,
    questionableType: objectType,
    disableBackToTabRootAfterSubmitPost: true,
    onStartUploadCallback: payload => {
      const standIn = composeFakeCommentaryPost(payload, [], temporaryId) as QuestionPost[];
      change(posts => [...standIn, ...posts]);
    },
    onSubmitPostCallback: (_isSent, created) => {
      if (!created?.id) return change(posts => posts.filter(post => !isStandIn(post)));
      // The others may have come with it already.
      change(posts => withoutRepeats(posts.map(post => (isStandIn(post) ? created : post))), 1);
    },
  });
}
