import type {ProductRecord} from '@/api/shop/records';
import {SMALL_CARD} from '@/components/products/cardSizes';
import {ProductRow} from '@/components/products/ProductRow';
import {NO_TRAITS} from '@/components/products/selection';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {HOME_LIST_NAME, Panel} from './Panel';
import {useIsSeen} from './seenSections';

const TITLE = 'Top bán chạy';
const TRAITS = {...NO_TRAITS, box_name: TITLE};

const openAll = () => openTitled(Screens.BestSelling, 'TOP BÁN CHẠY');

/** The first of the best sellers. There are no products while they load. */
export function BestSelling({products}: {products?: ProductRecord[]}) {
  const isSeen = useIsSeen('bestSelling');
  return (
    <Panel label={TITLE} onPressAll={openAll}>
      {products && (
        <ProductRow
          products={products}
          listName={HOME_LIST_NAME}
          traits={TRAITS}
          size={SMALL_CARD}
          withPromotions={false}
          isSeen={isSeen}
        />
      )}
    </Panel>
  );
}
