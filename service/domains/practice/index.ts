import type {Domain} from '../../service';
import {addPracticeDays} from './practiceDays';

export const practiceDomains: Domain[] = [addPracticeDays];
