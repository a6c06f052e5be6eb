import {showToast, whileBusy} from '@/navigation';
import type {Reply} from '@/store/cart/operation';
import {SOMETHING_FAILED} from '../frame/messages';

/** Sends a change under the busy box. Resolves with the accepted reply, or tells why there is none. */
export async function sendOrTell<Data>(send: () => Promise<Reply<Data>>) {
  const reply = await whileBusy(send);
  if (reply.type === 'failed') showToast({message: reply.message ?? SOMETHING_FAILED});
  return reply.type === 'accepted' ? reply : undefined;
}
