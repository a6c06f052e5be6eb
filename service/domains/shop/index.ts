/*
 * Gathers the functions that set up the shop into one ordered list.
 */
import type {Domain} from '../../service';
import {addBanners} from './banners';
import {addBrowsing} from './browsing';
import {addHome} from './home';
import {addProducts} from './products';

export const shopDomains: Domain[] = [addBanners, addBrowsing, addHome, addProducts];
