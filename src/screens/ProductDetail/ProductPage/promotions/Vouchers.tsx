/*
 * Shows a link row that opens a modal with the vouchers already fetched here.
 */
import {memo} from 'react';
import type {Id} from '@/api/records';
import {useProductVouchers} from '@/api/shop/productQueries';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {SectionLink} from '../SectionLink';
import type {Engaging} from '../section';

/** Leads to the list of a product's vouchers. It keeps its room while they load. */
export const Vouchers = memo(function Vouchers({id, logEngagementEvent}: Engaging & {id: Id}) {
  const {data: vouchers = [], isLoading} = useProductVouchers(id);
  // Only a finished load without vouchers removes the row.
  if (!isLoading && vouchers.length === 0) return null;

  function showAll() {
    logEngagementEvent('Click view list vouchers');
    pushModal(Screens.ListVoucher, {vouchers}).catch(() => {});
  }

  // While loading there is no press handler, so the modal cannot open with the empty default list.
  return (
    <SectionLink title="Voucher" label="Xem tất cả" onPress={isLoading ? undefined : showAll} />
  );
});
