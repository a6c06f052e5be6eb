// The form that all operations of the cart share. Only the latest run is heard, since a late answer
// would bring back an older cart, and no technical text reaches a callback, since screens show it.
import type {PayloadAction, UnknownAction} from '@reduxjs/toolkit';
import type {ApiResponse} from '@/api';
import {isLogin, showLogin} from '@/navigation';
import {failureOf, serviceWorker} from '../serviceCall';
import {on, type Worker} from '../workers';

export type Replies<Data = unknown> = {
  callbackSuccess?: (data: Data) => void;
  /** Takes the message of a refusal, where the operation passes it on. */
  callbackError?: (message?: string | null) => void;
  /** No answer will come, because a newer request or a logout has ended the run. */
  callbackDropped?: () => void;
};

type Actions<Params, Data> = {
  request: {type: string} & ((payload: Params & Replies<Data>) => unknown);
  success: (payload: never) => UnknownAction;
  failure: (reason: unknown) => UnknownAction;
};

type Options<Data> = {
  passesMessage?: boolean;
  /** The payload of the success action, where it isn't the answer's data. */
  result?: (data: Data) => unknown;
};

const dataOf = <Data>({data}: ApiResponse) => (data ?? null) as Data;

/** A worker that makes one call, calls back, and then puts the result action. */
export const operation = <Params, Data>(
  {request, success, failure}: Actions<Params, Data>,
  send: (params: NoInfer<Params>) => Promise<ApiResponse | undefined>,
  {passesMessage = false, result = data => data}: Options<NoInfer<Data>> = {},
) =>
  on(
    request,
    serviceWorker<PayloadAction<Replies<Data> | undefined>>({
      onlyLatest: true,
      send({payload}) {
        const {callbackSuccess, callbackError, callbackDropped, ...params} = payload ?? {};
        return send(params as Params);
      },
      tell({payload}, outcome) {
        const refusal = passesMessage && outcome.type === 'refused' && outcome.answer;
        if (outcome.type === 'accepted') payload?.callbackSuccess?.(dataOf<Data>(outcome.answer));
        else if (refusal) payload?.callbackError?.(refusal.msg ?? null);
        else payload?.callbackError?.();
      },
      drop: ({payload}) => payload?.callbackDropped?.(),
      conclude: outcome =>
        outcome.type === 'accepted'
          ? success(result(dataOf<Data>(outcome.answer)) as never)
          : failure(failureOf(outcome)),
    }),
  );

/** A guest gets the sign-in in place of what the service would turn down. */
export const forUsers = ({types, handler}: Worker): Worker => ({
  types,
  handler(action: PayloadAction<Replies | undefined>) {
    if (isLogin()) return handler(action as never);
    showLogin();
    action.payload?.callbackDropped?.();
  },
});

export type Reply<Data> =
  | {type: 'accepted'; data: Data}
  /** `isUnexplained` marks a refusal for which the service gave no reason. */
  | {type: 'failed'; message?: string; isUnexplained?: true}
  | {type: 'dropped'};

/** Dispatches the request of an operation, and resolves with how it ended. */
export const perform = <Params, Data>(
  dispatch: (action: UnknownAction) => unknown,
  {request}: {request: (payload: Params & Replies<Data>) => UnknownAction},
  params: NoInfer<Omit<Params, keyof Replies>>,
) =>
  new Promise<Reply<Data>>(resolve => {
    dispatch(
      request({
        ...(params as Params),
        callbackSuccess: data => resolve({type: 'accepted', data}),
        callbackError: message =>
          resolve({
            type: 'failed',
            ...(message && typeof message === 'string' && {message}),
            ...(!message && message !== undefined && {isUnexplained: true}),
          }),
        callbackDropped: () => resolve({type: 'dropped'}),
      }),
    );
  });
