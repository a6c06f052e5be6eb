import type {Domain} from '../../service';
import {addRelations} from './relations';
import {addUsers} from './users';

export const profilesDomains: Domain[] = [addRelations, addUsers];
