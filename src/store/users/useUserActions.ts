import {bindActionCreators} from '@reduxjs/toolkit';
import {useMemo} from 'react';
import {useDispatch} from 'react-redux';
import {type UserActions, userActions} from './actions';

/** The user actions of a screen, the same for as long as its store is. */
export function useUserActions(): UserActions {
  const dispatch = useDispatch();
  return useMemo(() => bindActionCreators(userActions, dispatch) as UserActions, [dispatch]);
}
