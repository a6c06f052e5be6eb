// The screens of the cart, the checkout and orders.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

export const cartScreens = {
  [Screens.ModalReviewSuccess]: () =>
    import('@/screens/Cart/ModalReviewSuccess').then(({ModalReviewSuccess}) => ModalReviewSuccess),
} satisfies ScreenTable;
