/*
 * Gathers the domains of the composer into one list, for registering them together.
 */
import type {Domain} from '../../service';
import {addAttachments} from './attachments';
import {addLinkedPages} from './linkedPages';
import {addNewPosts} from './newPosts';

export const composerDomains: Domain[] = [addAttachments, addLinkedPages, addNewPosts];
