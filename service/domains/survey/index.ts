/*
 * Lists the survey's single domain, which adds the trials.
 */
import type {Domain} from '../../service';
import {addTrials} from './trials';

export const surveyDomains: Domain[] = [addTrials];
