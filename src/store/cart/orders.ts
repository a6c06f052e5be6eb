// Action functions about placed orders. Every call runs to its end, and tells only its callbacks.
import type {ApiResponse} from '@/api';
import type {OrderRecord} from '@/api/cart/records';
import {fetchOrder, fetchOrders, sendOrderFeedback} from '@/api/cart/requests';
import {type Id, listOf} from '@/api/records';

/** For orders any status above 0 is a success. */
async function report<Data>(
  call: Promise<ApiResponse<Data>>,
  onSuccess: (data?: Data) => void,
  onError: () => void,
) {
  const answer = await call.catch(() => undefined);
  if (answer && answer.status > 0) onSuccess(answer.data);
  else onError();
}

export const loadOrderListData =
  (
    tab: string,
    offset: number,
    limit: number,
    onSuccess: (orders: OrderRecord[]) => void,
    onError: () => void,
  ) =>
  () =>
    report(fetchOrders({tab, offset, limit}), orders => onSuccess(listOf(orders)), onError);

export const loadOrderDetailData =
  (orderId: Id, onSuccess: (order: Partial<OrderRecord>) => void, onError: () => void) => () =>
    report(fetchOrder(orderId), order => onSuccess(order ?? {}), onError);

/** The type is 1 for a satisfied buyer and 0 otherwise. */
export const sendFeedBackCart =
  (orderId: Id, type = 1, comment = '', onSuccess?: () => void, onError?: () => void) =>
  async () => {
    const feedback = {orderId, type, ...(comment && {comment})};
    const answer = await sendOrderFeedback(feedback).catch(() => undefined);
    if (answer?.status === 1) onSuccess?.();
    else onError?.();
  };
