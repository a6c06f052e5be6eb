/*
 * Collects the domains of the practice area into one list.
 */
import type {Domain} from '../../service';
import {addOverviews} from './overviews';
import {addPracticeDays} from './practiceDays';
import {addPractices} from './practices';
import {addSales} from './sales';

export const practiceDomains: Domain[] = [addPracticeDays, addPractices, addOverviews, addSales];
