import {FlashSaleStock} from '../parts/FlashSaleStock';
import {VerticalProductItem, type VerticalProductItemProps} from './VerticalProductItem';

/** The card for grids, with the stock of a flash sale under it. */
export const ProductFlashSaleItem = ({
  showStock = true,
  showPromotion = true,
  ...props
}: VerticalProductItemProps & {showStock?: boolean}) => (
  <VerticalProductItem {...props} showPromotion={showPromotion}>
    {showStock && <FlashSaleStock {...props.data.flashSale} />}
  </VerticalProductItem>
);
