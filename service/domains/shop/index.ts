import type {Domain} from '../../service';
import {addProducts} from './products';

export const shopDomains: Domain[] = [addProducts];
