/*
 * Gathers the family features in one array, so that other code can take them together.
 */
import type {Domain} from '../../service';
import {addAssistantPosts} from './assistantPosts';
import {addChildren} from './children';
import {addNewborn} from './newborn';
import {addPregnancy} from './pregnancy';

export const familyDomains: Domain[] = [addAssistantPosts, addChildren, addNewborn, addPregnancy];
