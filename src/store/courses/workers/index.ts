// The workers of courses. Nearly all hand their answer to the callbacks of the action.
import type {Workers} from '../../workers';
import {catalogueWorkers} from '../catalogue';
import {enrolmentWorkers} from './enrolment';
import {exerciseListWorkers} from './exercises';
import {lessonWorkers} from './lessons';
import {practiceDayWorkers} from './practices';
import {questionWorkers} from './questions';

export const courseWorkers = {
  ...catalogueWorkers,
  ...enrolmentWorkers,
  ...exerciseListWorkers,
  ...lessonWorkers,
  ...practiceDayWorkers,
  ...questionWorkers,
} satisfies Workers;
