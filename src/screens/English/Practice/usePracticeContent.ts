import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {EnglishPractice} from '@/api/english/records';
import type {Id} from '@/api/records';
import {useSpeakingScreen} from '@/components/course/speech/useSpeakingScreen';
import {useNewestRead} from '@/components/hooks/useNewestRead';
import {Storage} from '@/session/Storage';
import {askWorker} from '@/store/askWorker';
import {getPracticeExerciseContent} from '@/store/practice/actions';

/** Prepares the microphone and loads a practice. There is no `data` after a failure. */
export function usePracticeContent<Content>(practiceId?: Id) {
  const dispatch = useDispatch();
  const canLoad = useSpeakingScreen();
  const [loaded, setLoaded] = useState<{data?: EnglishPractice<Content>; hasFailed?: boolean}>();
  const isWanted = canLoad && !loaded;
  const read = useNewestRead();

  useEffect(() => {
    if (!isWanted) return;
    const asked = read(() =>
      askWorker<EnglishPractice<Content>>(({callbackSuccess, callbackError}) =>
        dispatch(getPracticeExerciseContent(practiceId, callbackSuccess, callbackError)),
      ),
    );
    asked.then(
      data => setLoaded({data}),
      () => setLoaded({hasFailed: true}),
    );
  }, [isWanted, dispatch, read, practiceId]);

  return {isLoading: !loaded, ...loaded, retry: () => setLoaded(undefined)};
}

/** Notes the practice in the record of the course that is in use. */
export function useSelectPractice(practiceId?: Id) {
  useEffect(() => {
    Storage.selectedCourseStatistic = {...Storage.selectedCourseStatistic, practiceId};
  }, [practiceId]);
}
