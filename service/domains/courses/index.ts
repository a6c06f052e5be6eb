/*
 * Gathers the functions that add the calls about courses to a service, so they can be installed
 * together.
 */
import type {Domain} from '../../service';
import {addCourses} from './courses';
import {addLessons} from './lessons';
import {addOffers} from './offers';
import {addOlderCalls} from './olderCalls';
import {addQuestions} from './questions';
import {addTutors} from './tutors';

export const coursesDomains: Domain[] = [
  addCourses,
  addLessons,
  addOffers,
  addOlderCalls,
  addQuestions,
  addTutors,
];
