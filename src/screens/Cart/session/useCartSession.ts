import {useEffect, useState, useSyncExternalStore} from 'react';
import {useDispatch} from 'react-redux';
import {useNewDay} from '@/components/hooks/useNewDay';
import type {AppDispatch} from '@/store';
import {createCartSession, type SessionOptions} from './cartSession';

/** The cart for as long as a screen is open. The options of the first drawing hold. */
export function useCartSession(options: SessionOptions) {
  const dispatch = useDispatch<AppDispatch>();
  const [session] = useState(() => createCartSession(dispatch, options));
  useEffect(() => session.open(), [session]);
  // Its prices and the day of the delivery are those of yesterday.
  useNewDay(() => void session.copy.refresh());
  return {session, view: useSyncExternalStore(session.copy.subscribe, session.copy.get)};
}
