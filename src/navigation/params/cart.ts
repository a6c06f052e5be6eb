// The props of the screens of the cart, the checkout and orders.
import type {Screens} from '../Screens';
import type {WebPage} from './shared';

export type CartParams = {
  [Screens.Cart]: Partial<WebPage> & {
    couponCode?: string;
    cartId?: number;
    enableCountNumberProductInCart?: boolean;
  };
  [Screens.ModalReviewSuccess]: {
    title: string;
    content: string;
    btnTitle?: string;
    textNote?: string;
    textButtonBack?: string;
    onPressButton?: () => void;
    onBack?: () => void;
  };
  [Screens.OrderList]: {initialTabIndex?: number};
};
