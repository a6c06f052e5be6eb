// What an answer "401" means. It may be about one thing that isn't hers, or about an earlier sign-in.
// So the service is asked for what it gives to everyone whom it takes as signed in.
import {transfer} from '@/platform/http';
import {hasSignInEnded, signInEnded} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {settleWithin} from '@/utils/settleWithin';
import {apiConfig} from './config';
import {withCommonQuery} from './requestUrl';
import {uri} from './uri';

const UNAUTHORIZED = 401;

type Answered = {status?: number; authorization: unknown};

let isChecking = false;

/** Whether the service takes this token no more. Without an answer nobody knows, and it says nothing. */
export async function isTurnedAway(token: string): Promise<boolean | undefined> {
  const headers = {Accept: apiConfig.contentType, Authorization: `Bearer ${token}`};
  const url = withCommonQuery(uri.vemaloBackwardAuths());
  const asking = transfer({url, method: 'GET', headers});
  const answer = await settleWithin(apiConfig.timeout, asking);
  return answer && answer.status === UNAUTHORIZED;
}

/** Without an answer, the next "401" asks again. */
async function check(token: string) {
  if (await isTurnedAway(token)) signInEnded(token);
}

/** Takes every answer of the service, with the header that its request was signed with. */
export function checkSignIn({status, authorization}: Answered) {
  const {accessToken} = Storage;
  const isAboutHer = accessToken !== '' && authorization === `Bearer ${accessToken}`;
  if (status !== UNAUTHORIZED || !isAboutHer || hasSignInEnded() || isChecking) return;
  isChecking = true;
  check(accessToken).finally(() => {
    isChecking = false;
  });
}
