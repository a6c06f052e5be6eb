// The service names the account for a transfer only in its answer to the order. The device keeps it for
// the order's own page, until she logs out.
import type {TransferInfo} from '@/api/cart/records';
import type {Id} from '@/api/records';
import {replaceUnsent, seeUnsent} from '@/session/unsent';

/** The phone number is what the transfer has to name. */
export type Transfer = {transferInfo?: TransferInfo | null; phone?: string | null};

const SHAPE = {transferInfo: {bank: null, recipient: null}, phone: ''};

const formOf = (orderId: Id) => `transfer for order ${orderId}`;

export const keepTransfer = (orderId: Id, transfer: Transfer) =>
  replaceUnsent(formOf(orderId), transfer);

export const transferFor = (orderId: Id) => seeUnsent<Transfer>(formOf(orderId), SHAPE);
