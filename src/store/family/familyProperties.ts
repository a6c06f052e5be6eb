/*
 * Watches the actions that pass through the store and reports two flags about the family to
 * analytics. It lets the reducers work first, then takes the flags from the new state, and it
 * returns the result of the action unchanged.
 */
import type {Middleware, UnknownAction} from '@reduxjs/toolkit';
import {setUserProperties} from '@/platform/analytics';
import {isNullOrEmpty} from '@/utils/validators';
import type {RootState} from '../reducer';
import {
  getDailyPracticePregnancySuccess,
  getListChildSuccess,
  removeChildSuccess,
  setPregnancyDueDate,
} from './actions';

/**
 * A saved due date counts even with an empty payload, whereas an empty daily answer doesn't.
 */
const tellsOfPregnancy = (action: UnknownAction) =>
  setPregnancyDueDate.success.match(action) ||
  (getDailyPracticePregnancySuccess.match(action) && !isNullOrEmpty(action.payload));

const tellsOfChildren = ({type}: UnknownAction) =>
  type === getListChildSuccess.type || type === removeChildSuccess.type;

function setFlag(name: string, isSet: boolean) {
  // A failed report is dropped, so that it can't surface as an unhandled rejection.
  setUserProperties({[name]: isSet ? '1' : '0'}).catch(() => {});
}

/** Tells analytics whether the user is pregnant or has a child, whenever the store learns it. */
export const familyProperties: Middleware<object, RootState> = store => next => action => {
  const result = next(action);
  const {pregnant, children} = store.getState().userAssistant;
  // Week 0 counts as pregnant. A record without a week falls to -1 and is reported as '0'.
  if (tellsOfPregnancy(action as UnknownAction)) setFlag('is_pregnant', (pregnant.week ?? -1) > -1);
  if (tellsOfChildren(action as UnknownAction)) setFlag('has_baby', children.length > 0);
  return result;
};
