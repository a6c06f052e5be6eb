/*
 * Reads one practice and shows a few of its questions, three at most. If the read brings no
 * practice, the questions of fallbackId are shown with the page's own course status, and without a
 * name or parent. With no id at all, nothing is drawn.
 */
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {Id} from '@/api/records';
import {PracticePostDetailQnA} from '@/components/course/commentary/PracticePostDetailQnA';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import type {AppDispatch} from '@/store';
import {Colors} from '@/theme';
import {readPractice} from '../readPractice';

type FirstPracticeQuestionsProps = {
  practiceId: Id;
  /** The practice that the user came from, for when the first one can't be read. */
  fallbackId?: Id;
  courseStatus: number;
};

/** A taste of what students ask, on the sales page. */
export function FirstPracticeQuestions({
  practiceId,
  fallbackId,
  courseStatus,
}: FirstPracticeQuestionsProps) {
  const dispatch = useDispatch<AppDispatch>();
  // Nothing here tells useLoaded that practiceId has changed. The sales page uses that id as the
  // key, so another practice gets a new instance with its own read.
  const {data, isLoading} = useLoaded(() => readPractice(dispatch, practiceId));
  const practice = data?.practice;
  // practiceId itself is no fallback: if 7 can't be read and fallbackId is 9, the questions of 9
  // are shown.
  const id = practice?.id ?? fallbackId;
  if (isLoading) return <ProgressBar style={styles.loading} />;
  if (!id) return null;
  return (
    <View style={styles.block}>
      <PracticePostDetailQnA
        practiceId={id}
        practiceName={practice?.name}
        practiceParentInfo={practice?.practicable?.data}
        courseStatus={practice?.courseStatus ?? courseStatus}
        qnaLimit={3}
        enableRequestQnaData
      />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {height: 114},
  block: {backgroundColor: Colors.white500},
});
