// Records for tests. A builder fills in the defaults, so that a test names only what matters to it.
import type {ApiResponse} from '@/api/config';
import type {PostRecord} from '@/api/posts/records';

/** Makes the builder of a record: `const aCourse = builderOf<CourseRecord>({id: 31})`. */
export const builderOf =
  <Fields extends object>(defaults: Fields) =>
  (fields: Partial<Fields> = {}): Fields => ({...defaults, ...fields});

export const aPost = builderOf<PostRecord>({id: 7});

export const anAnswer = <Data>(data: Data): ApiResponse<Data> => ({status: 1, data});
export const aRefusal = (msg = 'Không được'): ApiResponse<never> => ({status: 0, msg});

/** Records with the ids `from`, `from + 1` and so on. */
export const aPage = (count: number, from = 1) =>
  Array.from({length: count}, (_, index) => ({id: from + index}));

/** The two callbacks that a worker's action takes. */
export const someCallbacks = () => ({callbackSuccess: jest.fn(), callbackError: jest.fn()});

/** A promise that the test settles when it chooses. */
export function deferred<Value>() {
  let resolve: (value: Value) => void = () => {};
  let reject: (reason?: unknown) => void = () => {};
  const promise = new Promise<Value>((onValue, onFailure) => {
    resolve = onValue;
    reject = onFailure;
  });
  return {promise, resolve, reject};
}
