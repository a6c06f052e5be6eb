// Every course has a class, which those who study it belong to.
import {demoAccount} from '../../../data/people';
import type {TopicName} from '../../../data/topics';
import {type Course, courses, groupIdOf} from '../../courses/data/courses';

export type StudyClass = {
  id: number;
  course: Course;
  /** The posts of these topics are the class's own. */
  topics: TopicName[];
  members: number;
  description: string;
  rule: string;
  /** Who may pin posts, beside the course's teachers. */
  monitors: number[];
  /** So many of its most liked posts are pinned at the start. */
  pinned: number;
};

const RULE =
  'Nội quy lớp: nói lời tử tế với nhau, ghi tuần thai hoặc tháng tuổi của bé khi đặt câu hỏi, không đăng bài bán hàng và không chia sẻ bài giảng ra ngoài lớp.';

const PARTICULARS: Record<number, Partial<StudyClass>> = {
  31: {topics: ['pregnancy', 'nutrition', 'exercise', 'birth', 'names'], pinned: 3},
  41: {topics: ['newborn', 'sleep', 'breastfeeding', 'solids'], pinned: 1},
  46: {
    topics: ['toddlers', 'play', 'books', 'school'],
    members: 1530,
    monitors: [demoAccount.id],
    pinned: 2,
  },
  9: {monitors: [demoAccount.id], description: ''},
  71: {topics: [], description: '', rule: ''},
};

export const classes: StudyClass[] = courses.map(course => ({
  id: groupIdOf(course),
  course,
  topics: [course.topic],
  members: course.students,
  description: course.description,
  rule: RULE,
  monitors: [],
  pinned: 0,
  ...PARTICULARS[course.id],
}));
