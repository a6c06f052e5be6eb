import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {EnglishPractice} from '@/api/english/records';
import type {Id} from '@/api/records';
import {useSpeakingScreen} from '@/components/course/speech/useSpeakingScreen';
import {Storage} from '@/session/Storage';
import {getPracticeExerciseContent} from '@/store/practice/actions';

/** Prepares the microphone and loads a practice. There is no `data` after a failure. */
export function usePracticeContent<Content>(practiceId?: Id) {
  const dispatch = useDispatch();
  const canLoad = useSpeakingScreen();
  const [loaded, setLoaded] = useState<{data?: EnglishPractice<Content>; hasFailed?: boolean}>();
  const isWanted = canLoad && !loaded;

  useEffect(() => {
    if (!isWanted) return;
    dispatch(
      getPracticeExerciseContent<EnglishPractice<Content>>(
        practiceId,
        data => setLoaded({data}),
        () => setLoaded({hasFailed: true}),
      ),
    );
  }, [isWanted, dispatch, practiceId]);

  return {isLoading: !loaded, ...loaded, retry: () => setLoaded(undefined)};
}

/** Notes the practice in the record of the course that is in use. */
export function useSelectPractice(practiceId?: Id) {
  useEffect(() => {
    Storage.selectedCourseStatistic = {...Storage.selectedCourseStatistic, practiceId};
  }, [practiceId]);
}
