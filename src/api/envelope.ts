// Opens the envelope of an answer. What isn't a success fails, so that no caller takes it for one.
import {Refusal} from '@/utils/refusal';
import {isRecord} from '@/utils/validators';
import type {ApiResponse} from './config';

export {Refusal};

/** The message of a refusal. */
export const refusalOf = ({msg}: Pick<ApiResponse, 'msg'>): string => msg || 'status = 0';

/**
 * The envelope of an answer behind a 4xx, with which the service turns a request down. Not every service
 * sends one, and without it the request would count as done.
 */
export const turnedDown = (body: unknown): ApiResponse => ({
  ...(isRecord(body) && body),
  status: 0,
});

/**
 * What the service has said to the user, if it has said anything; else this text. The callbacks of a
 * worker get its words as they are; every other reason is for developers.
 */
export function toldReason(reason: unknown, otherwise: string): string {
  const words = reason instanceof Refusal ? reason.message : reason;
  return typeof words === 'string' && words.trim() && words !== refusalOf({}) ? words : otherwise;
}

/** Passes an answer on. The page of an error may come as a success: a text is no answer. */
export function answered<Answer>(answer: Answer): Answer {
  if (typeof answer === 'string') throw new Error('There was no answer');
  return answer;
}

/** The data of an accepted answer. A refusal fails with the service's message; no answer fails too. */
export function accepted<Data>(reply: ApiResponse<Data> | null | undefined): Data {
  const answer = answered(reply);
  if (!answer) throw new Error('There was no answer');
  if (answer.status === 0) throw new Refusal(refusalOf(answer));
  return answer.data as Data;
}

/** Like `accepted`, but data that is no list fails too. */
export function acceptedList<Item>(answer: ApiResponse<Item[] | null> | null | undefined): Item[] {
  const data = accepted(answer);
  if (!Array.isArray(data)) throw new Error('Wrong data type!');
  return data;
}
