// What only a signed-in user may do to others and their posts.
import type {ApiResponse} from '@/api';
import {isLogin, showLogin, showToast} from '@/navigation';

type Answer<Data> = Promise<ApiResponse<Data> | undefined>;

/** Sends it. A guest gets the sign-in in place of an answer. */
export async function sendAsUser<Data>(send: () => Answer<Data>): Answer<Data> {
  if (isLogin()) return send();
  showLogin();
  return undefined;
}

/** Says that it wasn't done, in the service's words when it has given any. A guest knows already. */
export function tellFailure(answer: ApiResponse | undefined, message: string) {
  if (isLogin()) showToast({message: answer?.msg || message});
}
