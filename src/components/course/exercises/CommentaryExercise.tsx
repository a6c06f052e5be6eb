/*
 * Loads the question that a post refers to and draws it with answers that can be picked, above a
 * link to the whole exercise. The id is checked first, then a component for that id asks the store
 * and waits for one of two callbacks. Once a question is there, the item below holds the choice
 * and does the logging. The choice stays in local state and is sent nowhere.
 */
import {memo, useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {ExerciseQuestion} from '@/api/exercises/records';
import type {PostOrigin} from '@/api/posts';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {RESOURCE_TYPE} from '@/config/constants/practices';
import {directToCourseExercise} from '@/navigation/routing';
import {getPostExtraDataInfo} from '@/store/postDetail/actions';
import {Typography, theme} from '@/theme';
import {ContextComponent} from './ContextComponent';
import {MultiChoiceImage} from './MultiChoiceImage';
import {MultiChoiceText} from './MultiChoiceText';
import {WordList} from './WordList';

export type CommentaryExerciseProps = {
  questionableId: number;
  data: PostOrigin;
};

/** The question of an exercise that a post asks about. It can be tried, and tells no answer. */
export const CommentaryExercise = memo(function CommentaryExercise(props: CommentaryExerciseProps) {
  // The id comes from a user's post, and becomes a part of an address.
  if (!/^\d+$/.test(String(props.questionableId))) return null;
  // The key gives each question a fresh component. Without it a new id would keep showing the old
  // question, with loading already over, until the next answer came.
  return <LoadedExercise key={props.questionableId} {...props} />;
});

function LoadedExercise({questionableId, data}: CommentaryExerciseProps) {
  const dispatch = useDispatch();
  const [isLoading, setIsLoading] = useState(true);
  const [item, setItem] = useState<ExerciseQuestion | null>(null);

  useEffect(() => {
    // A null answer also ends the loading and then draws nothing.
    const onGetInfoSuccess = (loaded: ExerciseQuestion | null) => {
      setItem(loaded);
      setIsLoading(false);
    };
    // The item stays null after a failure, so the box disappears without a message.
    const onGetInfoError = () => setIsLoading(false);
    dispatch(
      getPostExtraDataInfo(questionableId, 'exercise_item', onGetInfoSuccess, onGetInfoError),
    );
  }, [dispatch, questionableId]);

  if (isLoading) return <ProgressBar style={styles.loading} />;
  return item && <ExerciseItem item={item} questionableId={questionableId} data={data} />;
}

function ExerciseItem({
  item,
  questionableId,
  data,
}: CommentaryExerciseProps & {item: ExerciseQuestion}) {
  const {title, courseId} = data;
  // A post without an exercise id or type falls back to 0 for both. The log then carries '0' as
  // the id but an empty text as the type.
  const exerciseId = data.exerciseId ?? 0;
  const exerciseType = data.exerciseType ?? 0;
  // A failed log is dropped, so it can neither disturb the box nor surface as an unhandled
  // rejection.
  const log = (eventName: string) =>
    logUserInfo(eventName, {
      item_name: 'post_detail_exercise_qna_box',
      course_id: String(courseId),
      content_id: String(questionableId),
      content_title: title ?? '',
      exercise_type: exerciseType || '',
      exercise_id: String(exerciseId),
    }).catch(() => {});

  // Every drawing counts, also the one after a choice.
  useEffect(() => {
    log(FIREBASE_LOG_EVENT.itemImpression);
  });

  // The debounce covers the log and the navigation together, so a quick double press counts one
  // click and opens one page.
  const open = usePressDebounce(() => {
    log(FIREBASE_LOG_EVENT.itemClick);
    directToCourseExercise(exerciseId, exerciseType, {courseId});
  });
  // -1 means nothing is chosen yet. The state lives here rather than in Answers, so each new
  // choice redraws this component and thereby logs another impression.
  const [indexChoice, onSelectMultiChoiceAnswer] = useState(-1);

  return (
    <View style={styles.panel}>
      <ContextComponent problem={item.problem ?? ''} context={item.context ?? null} />
      <Answers item={item} indexChoice={indexChoice} onSelect={onSelectMultiChoiceAnswer} />
      {title ? (
        <Touchable role="link" onPress={() => open()} style={styles.link}>
          <Text style={styles.title}>{title}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

type AnswersProps = {
  item: ExerciseQuestion;
  indexChoice: number;
  onSelect: (index: number) => void;
};

/**
 * Picks the form of the answers by the type of the question. Without a solution there is nothing
 * to choose from, and the problem stands alone.
 */
function Answers({item: {type, formatSolution}, indexChoice, onSelect}: AnswersProps) {
  if (!formatSolution) return null;
  const {choices, words} = formatSolution;
  // The solution's own answer is not passed on: -1 matches no choice, and the flag says that
  // nothing is revealed. Both choice forms take the same props.
  const choice = {
    choices,
    indexChoice,
    indexRightAnswer: -1,
    answerHasShow: false,
    onSelectAnswer: onSelect,
  };
  switch (type) {
    case RESOURCE_TYPE.multiChoice:
      return <MultiChoiceText {...choice} />;
    case RESOURCE_TYPE.multiChoiceImage:
      return <MultiChoiceImage {...choice} />;
    case RESOURCE_TYPE.sortWord:
      return <WordList words={words} />;
    // Other types, such as the spoken one, show no answers here.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  loading: {height: 160},
  panel: {backgroundColor: theme.BORDER_COLOR},
  link: {minHeight: 48, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 12},
  title: {...Typography['14b'], color: theme.PRIMARY_COLOR},
});
