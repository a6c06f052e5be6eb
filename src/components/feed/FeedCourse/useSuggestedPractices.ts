import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {RecommendedPractice} from '@/api/practice/records';
import {EVENT} from '@/config/constants/events';
import {Services} from '@/session/services';
import {getSuggestPracticesProgress} from '@/store/courses/actions';

/** The practices that go with another; one that is completed elsewhere is marked here at once. */
export function useSuggestedPractices(practiceId: number): RecommendedPractice[] {
  const [practices, setPractices] = useState<RecommendedPractice[]>([]);
  const dispatch = useDispatch();

  useEffect(() => {
    let isWanted = true;
    const callbackSuccess = (data?: {practices?: RecommendedPractice[]}) => {
      if (isWanted) setPractices(data?.practices ?? []);
    };
    dispatch(getSuggestPracticesProgress.request({practiceId, callbackSuccess}));
    return () => {
      isWanted = false;
    };
  }, [dispatch, practiceId]);

  useEffect(() => {
    const complete = (completedId: number) =>
      setPractices(known =>
        known.map(practice =>
          practice.practiceId === completedId ? {...practice, isCompleted: 1} : practice,
        ),
      );
    Services.EventEmitter.on(EVENT.completeDailyPractice, complete);
    return () => Services.EventEmitter.off(EVENT.completeDailyPractice, complete);
  }, []);

  return practices;
}
