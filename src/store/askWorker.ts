import type {Callbacks} from './serviceCall';

/**
 * Turns the callbacks of a worker's action into a promise:
 * `askWorker<Post[]>(callbacks => dispatch(loadPosts({offset, ...callbacks})))`.
 */
export const askWorker = <Data>(send: (callbacks: Required<Callbacks<Data>>) => unknown) =>
  new Promise<Data>((callbackSuccess, callbackError) => {
    send({callbackSuccess, callbackError});
  });
