/*
 * Loads the exercise behind a finished test's log and pages through its questions beside the
 * answers stored in that log. The questions come from the service, while the answers come from the
 * screen's own props. Loading, failure and an empty result each have a view of their own before
 * the pager is reached. The button below the pager moves on one question at a time and closes the
 * screen on the last.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {ExerciseRecord} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {QuestionPager} from '@/components/course/exercises/QuestionPager';
import {Question} from '@/components/course/exercises/review/Question';
import {ActionButton} from '@/components/elements/ActionButton';
import {EmptyList} from '@/components/elements/EmptyList';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Loading} from '@/components/placeholders/Loading';
import {EVENT} from '@/config/constants/events';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Services} from '@/session/services';
import {askWorker} from '@/store/askWorker';
import {getResultTestQuestions} from '@/store/exercises/actions';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';

const END = 'Kết thúc';

/** Goes through a finished test, question by question, with the learner's answers. */
export function PracticeResults({
  componentId,
  isShowResult = false,
  resultLog,
}: ScreenProps<typeof Screens.PracticeResults>) {
  const dispatch = useDispatch();
  const [page, setPage] = useState(0);
  const {
    data: exercise,
    isLoading,
    hasFailed,
    retry,
  } = useLoaded(async () => {
    // Without isShowResult or a log id no request is made, and null leads to the empty view rather
    // than to a failure with a retry.
    const logId = isShowResult && resultLog?.id;
    if (!logId) return null;
    // A lost answer is turned into an error, so that the user can retry. An answer that arrives
    // without an exercise counts as a success and ends in the empty view.
    return askWorker<ExerciseRecord | null | undefined>(({callbackSuccess, callbackError}) =>
      dispatch(
        getResultTestQuestions(logId, answer =>
          answer.isLost ? callbackError() : callbackSuccess(answer.data?.exercise),
        ),
      ),
    );
  });
  const close = () => goBack(componentId);

  if (isLoading) return <Loading onBack={close} />;
  if (hasFailed) return <LoadFailed onRetry={retry} onBack={close} />;
  if (isNullOrEmpty(exercise)) {
    return (
      <View style={styles.screen}>
        <ScreenHeader onBack={close} />
        <EmptyList label="" />
      </View>
    );
  }

  const questions = listOf(exercise?.items);
  // With 3 questions, pages 0 and 1 have a next one and page 2 does not. With none, 0 < -1 is
  // false, so the button ends the screen at once.
  const hasNext = page < questions.length - 1;

  function turnTo(index: number) {
    // Choosing the current page again must not send the event, or it would stop the media of the
    // page still in view.
    if (index === page) return;
    // The page that is left stops its sound and its film.
    Services.EventEmitter.emit(EVENT.courseExerciseChange, page);
    setPage(index);
  }

  // Answers are matched by question id, not by place in the log, so their order there does not
  // matter. A question without an answer is still shown, with userAnswer undefined, and an index
  // outside the list renders nothing.
  function renderPage(index: number) {
    const question = questions[index];
    const answer = listOf(resultLog?.detail).find(given => given?.id === question?.id);
    return question && <Question question={question} index={index} userAnswer={answer} />;
  }

  return (
    <QuestionPager
      count={questions.length}
      activeTab={page}
      changeTab={turnTo}
      renderPage={renderPage}
      action={{label: END, onPress: close}}
    >
      <ActionButton
        title={hasNext ? 'Tiếp tục' : END}
        onPress={hasNext ? () => turnTo(page + 1) : close}
        style={styles.button}
        textStyle={Typography['16b']}
      />
    </QuestionPager>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  button: {width: 'auto', marginTop: 12, marginBottom: 12, marginHorizontal: 16},
});
