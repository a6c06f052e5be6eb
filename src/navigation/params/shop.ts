// The props of the screens of the shop's home and catalogue.
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';

export type ShopParams = {
  [Screens.LandingPage]: {pageId: Id; pageName?: string};
  [Screens.FlashSale]: {isCallData: boolean; [parameter: string]: unknown};
};
