// Keeps what the user said about her pregnancy or her child.
import type {Dispatch} from '@reduxjs/toolkit';
import {createNewChild, setPregnancyDueDate} from '@/store/family/actions';

const BOY = 1;

/** The onboarding goes on whether the service took it or not. */
export const saveDueDate = (dispatch: Dispatch, date: string) =>
  new Promise<void>(resolve => {
    const done = () => resolve();
    dispatch(
      setPregnancyDueDate.request({
        date,
        isDueDate: 1,
        isSave: 1,
        callbackSuccess: done,
        callbackError: done,
      }),
    );
  });

/** The onboarding doesn't ask for the child's sex; the family pages do. */
export const saveChild = (dispatch: Dispatch, birthday: string) =>
  new Promise<void>(resolve => {
    const done = () => resolve();
    dispatch(
      createNewChild.request({birthday, gender: BOY, callbackSuccess: done, callbackError: done}),
    );
  });
