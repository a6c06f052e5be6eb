/*
 * Gathers the feed's three domains into one list for the service.
 */
import type {Domain} from '../../service';
import {addFeed} from './feed';
import {addFeedCourse} from './feedCourse';
import {addReminders} from './reminders';

export const feedDomains: Domain[] = [addFeed, addFeedCourse, addReminders];
