/*
 * Shared by the wallet and the rewards page, so that an empty list reads the same in both.
 */
import {EmptyList} from '@/components/elements/EmptyList';

export const NoCoupons = () => <EmptyList type="coupon" label="Bạn chưa sở hữu ưu đãi nào!" />;
