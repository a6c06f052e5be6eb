import type {Domain} from '../../service';
import {addCourses} from './courses';
import {addLessons} from './lessons';

export const coursesDomains: Domain[] = [addCourses, addLessons];
