// Sends what a form says about a pregnancy or a new child, and waits for the service's word. A date
// is given as it is shown, "DD/MM/YYYY".
import type {Dispatch} from '@reduxjs/toolkit';
import {toSent} from '@/api/family/birthdays';
import type {ChildRecord, PregnancyInfo} from '@/api/family/records';
import {askWorker} from '../askWorker';
import {createNewChild, setPregnancyDueDate} from './actions';

export const saveDueDate = (dispatch: Dispatch, date: string) =>
  askWorker<PregnancyInfo | undefined>(callbacks =>
    dispatch(
      setPregnancyDueDate.request({date: toSent(date), isDueDate: 1, isSave: 1, ...callbacks}),
    ),
  );

export const saveNewChild = (dispatch: Dispatch, date: string, gender: number) =>
  askWorker<ChildRecord>(callbacks =>
    dispatch(createNewChild.request({birthday: toSent(date), gender, ...callbacks})),
  );
