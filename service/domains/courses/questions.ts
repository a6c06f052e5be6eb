// What students ask about lessons, practices and exercises, and the teachers' lists of it.
import {writtenAt} from '../../community';
import type {Post} from '../../data/posts';
import {topics} from '../../data/topics';
import {answer, notFound} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import type {Domain, Service} from '../../service';
import {findQuestion} from '../exercises/data/exercises';
import {type Course, findCourse, groupIdOf} from './data/courses';
import {practiceQuestions} from './data/posts';
import {findLesson} from './data/units';

type About = {Params: {id: string}; Querystring: PageQuery};

const OBJECT_TYPES = ['lesson', 'practice', 'exercise_item'];
/** Doctors and teachers. */
const ANSWERING_TYPES = [3, 4, 6, 7];
const TIME_TO_ANSWER = 24 * 60 * 60;

/**
 * Finds what a post is about, taking each value from its origin first and otherwise from what was
 * submitted with it. When both lack an id it becomes NaN, which never equals anything, so such a
 * post matches no lesson or course.
 */
const subjectOf = ({origin, submitted}: Post) => ({
  type: origin?.type ?? submitted?.questionableType,
  id: Number(origin?.id ?? submitted?.questionableId),
  courseId: Number(origin?.inCourse?.courseId ?? submitted?.extraData?.courseId),
});

const isShared = (post: Post) => practiceQuestions.includes(post);

/** Newest first. */
const allQuestions = ({community}: Service) =>
  community
    .allPosts()
    .filter(post => subjectOf(post).type || isShared(post))
    .sort((a, b) => a.hours - b.hours || b.id - a.id);

/**
 * Leaves out the questions shared by practices, which carry no course id.
 */
export const questionsOfCourse = (service: Service, course: Course) =>
  allQuestions(service).filter(post => subjectOf(post).courseId === course.id);

/** The id of a practice begins with that of its course. */
function courseOf(type: string, id: string) {
  if (type === 'exercise_item') return findQuestion(id)?.course;
  // A practice such as 31012 belongs to course 31.
  return type === 'lesson' ? findLesson(id)?.course : findCourse(id.slice(0, 2));
}

export const addQuestions: Domain = service => {
  const {api, accounts, community} = service;

  for (const type of OBJECT_TYPES) {
    api.get<About>(`/api/${type}/:id/q_a`, async request => {
      const {id} = request.params;
      const reader = readerOf(service, request);
      // False for lessons and exercises, and no post has that as its topic, so shared questions
      // appear under practices alone.
      const sharedTopic = type === 'practice' && courseOf(type, id)?.topic;
      const questions = allQuestions(service)
        .filter(reader.isShown)
        .filter(post => {
          const subject = subjectOf(post);
          // Has to come before the comparison of subjects, since a shared question has no subject
          // and would be dropped there.
          if (isShared(post)) return post.topic === sharedTopic;
          return subject.type === type && subject.id === Number(id);
        });
      // Counts each person once and covers all the questions, not just the requested page: three
      // questions by two people give a numberUser of 2.
      const users = [...new Set(questions.map(({by}) => by))].map(reader.person);
      return answer({
        posts: pageOf(questions, request.query).map(reader.post),
        numberPost: questions.length,
        numberUser: users.length,
        users,
      });
    });

    api.get<About>(`/api/extraData/${type}/:id`, async ({params}) => {
      const course = courseOf(type, params.id);
      // An id that leads to no course falls back to the topic 'school' and to group 0.
      const topic = topics[course?.topic ?? 'school'];
      return answer({topics: [topic.id], group_id: course ? groupIdOf(course) : 0});
    });
  }

  // A comment counts as an answer only if its author's account has one of the answering types, so
  // replies among students leave a question open. An author without an account counts as type 0.
  const isAnswered = ({id}: Post) =>
    community.comments(id).some(({by}) => ANSWERING_TYPES.includes(accounts.get(by)?.type ?? 0));
  // Compared in seconds, hence the division of the clock's milliseconds. It is worked out at each
  // request, so an unanswered question moves to the late list by itself once more than 24 hours
  // have passed.
  const isLate = (post: Post) => Date.now() / 1000 - writtenAt(post) > TIME_TO_ANSWER;
  // The keys are the last part of the address. The conditions exclude each other and together
  // cover everything, so a question is in exactly one list at a time.
  const lists: Record<string, (post: Post) => boolean> = {
    getPostsNeedAnswer: post => !isAnswered(post) && !isLate(post),
    getPostsLate: post => !isAnswered(post) && isLate(post),
    getPostsAnswered: isAnswered,
  };

  api.get<{Params: {list: string}; Querystring: PageQuery}>(
    '/api/v1/doctors/:list',
    async request => {
      accounts.require(request);
      const belongs = lists[request.params.list];
      if (!belongs) return notFound;
      const questions = pageOf(allQuestions(service).filter(belongs), request.query);
      return answer(questions.map(readerOf(service, request).post));
    },
  );
};
