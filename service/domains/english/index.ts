/*
 * Collects what registers the English practice contents and their subtitles into one list of
 * domains.
 */
import type {Domain} from '../../service';
import {addContents} from './contents';

export const englishDomains: Domain[] = [addContents];
