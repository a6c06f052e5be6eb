import type {Domain} from '../../service';
import {addChildren} from './children';

export const familyDomains: Domain[] = [addChildren];
