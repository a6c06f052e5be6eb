/*
 * Gathers the functions that register the routes for exercises, lesson pages and results.
 */
import type {Domain} from '../../service';
import {addExercises} from './exercises';
import {addLessonPractices} from './lessonPractices';
import {addResults} from './results';

export const exercisesDomains: Domain[] = [addExercises, addLessonPractices, addResults];
