import type {Domain} from '../../service';
import {addExercises} from './exercises';
import {addTestAnswers} from './testAnswers';

export const exercisesDomains: Domain[] = [addExercises, addTestAnswers];
