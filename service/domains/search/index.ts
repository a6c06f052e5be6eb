/*
 * Makes the search available as a list of one domain.
 */
import type {Domain} from '../../service';
import {addSearch} from './search';

export const searchDomains: Domain[] = [addSearch];
