/*
 * Gathers the functions that register the routes of comments, posts, reviews and topics.
 */
import type {Domain} from '../../service';
import {addComments} from './comments';
import {addPosts} from './posts';
import {addReviewBoard} from './reviewBoard';
import {addTopics} from './topics';

export const postsDomains: Domain[] = [addComments, addPosts, addReviewBoard, addTopics];
