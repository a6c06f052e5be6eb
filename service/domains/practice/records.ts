// Practices as the application reads them, for the user who asks.
import type {FastifyRequest} from 'fastify';
import {pictureUrl} from '../../records';
import type {Service} from '../../service';
import {STATUS, vemaloIdOf} from '../courses/data/courses';
import {courseReaderOf} from '../courses/records';
import {contentOf} from './contents';
import {BENEFITS, countPractices, type Practice, TYPE} from './data/practices';
import {progressOf} from './progress';

const MARKDOWN = 2;
/** Lists need the ids that stand in the content of these types. */
const LISTED_WITH_CONTENT = [TYPE.knowledge, TYPE.exercise];

export function practiceReaderOf(service: Service, request: FastifyRequest) {
  const reader = courseReaderOf(service, request);
  const {origin, user} = reader;
  const progress = progressOf(service);
  const isDone = (practice: Practice) => progress.isDone(user?.id, practice);

  const benefit = (key: Practice['benefit']) => ({
    name: BENEFITS[key].name,
    image: pictureUrl(origin, BENEFITS[key].icon),
  });

  const row = (practice: Practice) => ({
    id: practice.id,
    name: practice.name,
    shortDesc: practice.shortDesc,
    type: practice.type,
    url: practice.type === TYPE.articleAudio ? `${origin}/thuc-hanh/${practice.id}` : '',
    trial: Number(practice.isOpen),
    isCompleted: isDone(practice),
    mark: progress.markOf(user?.id, practice) ?? 0,
    benefits: [benefit(practice.benefit)],
    content: LISTED_WITH_CONTENT.includes(practice.type)
      ? contentOf(service, practice, origin).content
      : null,
  });

  const post = ({name, text, icons}: Practice) => ({
    title: name,
    content: text,
    editMode: MARKDOWN,
    images: [{url: pictureUrl(origin, icons, 'wide')}],
    videos: [],
  });

  function detail(practice: Practice) {
    const {course, unit, day} = practice;
    const courseStatus = reader.statusIn(course);
    return {
      ...row(practice),
      courseStatus,
      isComplete: isDone(practice),
      courseCountPractice: countPractices(course),
      guide: practice.shortDesc,
      shortDescription: practice.shortDesc,
      post: post(practice),
      practicable: {
        data: {
          courseId: course.id,
          courseName: course.name,
          courseBanner: pictureUrl(origin, course.icons, 'wide'),
          unitId: unit?.id ?? course.id * 100 + Math.floor(day / 30) + 1,
          vemaloId: vemaloIdOf(course),
        },
      },
      configGroups: reader.configGroups(course),
      registerAdvertise: courseStatus === STATUS.own ? null : reader.offer(course),
      ...contentOf(service, practice, origin),
    };
  }

  const suggestion = (practice: Practice) => {
    const {id, name, type, trial, content} = row(practice);
    const exercise = content as {exerciseId?: number; type?: number} | null;
    return {
      practiceId: id,
      name,
      type,
      trial,
      image: pictureUrl(origin, practice.icons, 'wide'),
      isCompleted: Number(isDone(practice)),
      exerciseId: exercise?.exerciseId ?? 0,
      exerciseType: exercise?.type ?? 0,
    };
  };

  return {...reader, isDone, benefit, row, post, detail, suggestion};
}
