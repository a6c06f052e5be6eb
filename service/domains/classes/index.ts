/*
 * Gathers the functions that register the class and study plan routes.
 */
import type {Domain} from '../../service';
import {addClasses} from './classes';
import {addPlans} from './plans';

export const classesDomains: Domain[] = [addClasses, addPlans];
