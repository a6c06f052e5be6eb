import type {Listing, ProductFilterRecord} from '@/api/shop/catalogueRecords';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';

/** Shows the filter panel over a page. It calls back with the record that the user applies. */
export function openFilters(
  listing: Listing,
  selected: ProductFilterRecord,
  onChangeFilter: (filters: ProductFilterRecord) => void,
) {
  // The options don't depend on the coupon that led to a landing page.
  const own: Listing =
    listing.type === 'landingPage'
      ? {type: listing.type, data: {landingPageId: listing.data.landingPageId}}
      : listing;
  pushModal(Screens.ProductFilter, {...own, selected, onChangeFilter}).catch(() => {});
}
