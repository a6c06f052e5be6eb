/*
 * Gathers the four domains that deal with user accounts into one list.
 */
import type {Domain} from '../../service';
import {addPayout} from './payout';
import {addProfiles} from './profiles';
import {addRelations} from './relations';
import {addUsers} from './users';

export const profilesDomains: Domain[] = [addPayout, addProfiles, addRelations, addUsers];
