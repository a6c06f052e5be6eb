import {pickPhoto as pick} from '@/platform/photoPicker';
import {whileBusy} from './whileBusy';

/** Nothing can be sent or left before the photo is there, so it goes along with what she sends. */
export const pickPhoto = () => pick(whileBusy);
