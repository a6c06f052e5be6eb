// Requests of the English course.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import type {EnglishPracticeProgress} from './records';

/**
 * Reads the user's progress in an English course and resolves to the envelope unopened, so callers
 * must check for undefined and judge `status` themselves.
 */
export const fetchEnglishProgress = (courseId?: Id) =>
  request<ApiResponse<EnglishPracticeProgress> | undefined>(
    getRequestUrl(url.courses, {parentId: courseId, action: url.practiceProgress}),
  );
