// Sends what a form holds, and waits for the service's word.
import type {ChildEdit, ChildRecord, PregnancyInfo} from '@/api/family/records';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {createNewChild, editInfoBaby, setPregnancyDueDate} from '@/store/family/actions';
import {toSent} from './dates';

export const saveDueDate = (dispatch: AppDispatch, date: string) =>
  askWorker<PregnancyInfo | undefined>(callbacks =>
    dispatch(
      setPregnancyDueDate.request({date: toSent(date), isDueDate: 1, isSave: 1, ...callbacks}),
    ),
  );

/** The first word counts: a refresh that fails after the child was created is no failure here. */
export const saveNewChild = (dispatch: AppDispatch, date: string, gender: number) =>
  askWorker<ChildRecord>(callbacks =>
    dispatch(createNewChild.request({birthday: toSent(date), gender, ...callbacks})),
  );

export const saveChildEdit = (dispatch: AppDispatch, {id}: ChildRecord, edit: ChildEdit) =>
  askWorker(({callbackSuccess, callbackError}) =>
    dispatch(editInfoBaby(id ?? 0, edit, callbackSuccess, callbackError)),
  );
