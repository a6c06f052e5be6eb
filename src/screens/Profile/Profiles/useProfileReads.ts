// The reads of a profile screen. Their workers answer only the latest read of each kind, whichever
// screen has sent it, so one that is still open when its screen comes back is sent again.
import type {UnknownAction} from '@reduxjs/toolkit';
import {useCallback, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {useComponentDidAppear, useComponentDidDisappear} from '@/navigation/hooks';
import type {Callbacks} from '@/store/serviceCall';

export type Read = <Data>(
  actionWith: (callbacks: Required<Callbacks<Data | null>>) => UnknownAction,
) => Promise<Data | null>;

export function useProfileReads(componentId: string): Read {
  const dispatch = useDispatch();
  /** The latest unanswered action of each type. */
  const [open] = useState(() => new Map<string, UnknownAction>());
  const wasAway = useRef(false);

  useComponentDidDisappear(() => {
    wasAway.current = true;
  }, componentId);
  useComponentDidAppear(() => {
    if (wasAway.current) for (const action of open.values()) dispatch(action);
  }, componentId);

  return useCallback<Read>(
    actionWith =>
      new Promise((resolve, reject) => {
        const action: UnknownAction = actionWith({
          callbackSuccess: data => open.delete(action.type) && resolve(data),
          callbackError: reason => open.delete(action.type) && reject(reason),
        });
        open.set(action.type, action);
        dispatch(action);
      }),
    [dispatch, open],
  );
}
