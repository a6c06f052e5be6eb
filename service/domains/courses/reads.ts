import type {FastifyRequest} from 'fastify';
import {answer, refuse} from '../../envelope';
import type {Service} from '../../service';
import {type Course, findCourse} from './data/courses';

export type OfCourse = {Params: {id: string}; Querystring: Record<string, string | undefined>};

export const unknownCourse = refuse('Không tìm thấy khoá học này');

/** Adds a route that tells something about the course with the `:id` of its path. */
export const readsOfCourse =
  ({api}: Service) =>
  (path: string, read: (course: Course, request: FastifyRequest<OfCourse>) => unknown) =>
    api.get<OfCourse>(path, async request => {
      const course = findCourse(request.params.id);
      return course ? answer(read(course, request)) : unknownCourse;
    });
