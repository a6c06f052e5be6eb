/*
 * Gathers the functions that register the conversation and notification routes.
 */
import type {Domain} from '../../service';
import {addConversations} from './conversations';
import {addNotifications} from './notifications';

export const chatDomains: Domain[] = [addConversations, addNotifications];
