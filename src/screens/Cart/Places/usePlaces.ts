/*
 * Reads both lists from the store and, while either is empty, asks the service through perform;
 * the store's update then brings them in. isLoading is derived from the lists and the failure, so
 * clearing the failure is enough to ask again.
 */
import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {listOf} from '@/api/records';
import type {RootState} from '@/store';
import {getDeliveryLocation} from '@/store/cart/deliveryActions';
import {perform} from '@/store/cart/operation';

const NO_PLACES = 'Không lấy được thông tin tỉnh thành. Vui lòng thử lại sau!';

/** The provinces and districts. They are saved, and asked for only while they are missing. */
export function usePlaces() {
  const dispatch = useDispatch();
  const delivery = useSelector((state: RootState) => state.delivery);
  const [provinces, districts] = [listOf(delivery.provinces), listOf(delivery.districts)];
  const isMissing = provinces.length === 0 || districts.length === 0;
  /** Why the latest attempt brought none. */
  const [failure, setFailure] = useState<string>();
  const isLoading = isMissing && !failure;

  useEffect(() => {
    if (!isLoading) return;
    // A failure is set after a good reply too. It stays hidden once both lists are filled, and
    // tells of a reply that brought nothing.
    perform(dispatch, getDeliveryLocation, {}).then(reply =>
      setFailure((reply.type === 'failed' && reply.message) || NO_PLACES),
    );
  }, [dispatch, isLoading]);

  return {
    provinces,
    districts,
    isLoading,
    failure: isMissing ? failure : undefined,
    retry: () => setFailure(undefined),
  };
}
