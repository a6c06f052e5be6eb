// Practices gathered otherwise than by day: the statistics of a week, and the folders of a course.
import {answer, notFound} from '../../envelope';
import {pictureUrl} from '../../records';
import type {Domain} from '../../service';
import {COURSE_TYPE, type Course, findCourse} from '../courses/data/courses';
import {foldersOf} from '../courses/data/folders';
import {readsOfCourse} from '../courses/reads';
import {englishStatistics} from '../english/statistics';
import {pregnancyRecord} from '../family/records';
import {BENEFITS, type Practice, practicesOf, TYPE} from './data/practices';
import {progressOf} from './progress';
import {practiceReaderOf} from './records';

/** The folders inside each folder of a course. Their ids count on from its id times 10. */
const SUB_FOLDERS = [
  {name: 'Truyện đọc cho con', icon: 'open-book', type: TYPE.story, position: 2},
  {name: 'Nhạc cho mẹ và con', icon: 'musical-keyboard', type: TYPE.music, position: 5},
  {name: 'Sắp ra mắt', icon: 'seedling', type: 0, position: null},
];

const practicesOfDays = (course: Course, first: number, count: number) =>
  Array.from({length: count}, (_, index) => practicesOf(course, first + index)).flat();

function findFolder(id: string) {
  const course = findCourse(id.slice(0, 2));
  const folder = course && foldersOf(course).find(folder => folder.id === Number(id.slice(0, 3)));
  if (!folder) return undefined;
  const ofType = (type: number) =>
    practicesOfDays(course, (folder.id % 10) * 3, 3).filter(practice => practice.type === type);
  const children = SUB_FOLDERS.map(({type, ...child}, index) => ({
    ...child,
    id: folder.id * 10 + index + 1,
    practices: ofType(type),
    children: [],
  }));
  const parent = {...folder, practices: ofType(TYPE.knowledge), children};
  return [parent, ...children].find(found => found.id === Number(id));
}

export const addOverviews: Domain = service => {
  const {api, accounts} = service;

  readsOfCourse(service)('/api/courses/:id/practiceProgress', (course, request) => {
    if (course.type === COURSE_TYPE.english) return englishStatistics(service, course, request);
    const reader = practiceReaderOf(service, request);
    const week = practicesOfDays(course, Number(request.query.viewWeek ?? 0) * 7, 7);
    return {
      course: {name: course.name, banner: pictureUrl(reader.origin, course.icons, 'tile')},
      progress: (Object.keys(BENEFITS) as Practice['benefit'][]).map(benefit => {
        const practices = week.filter(practice => practice.benefit === benefit);
        return {
          ...reader.benefit(benefit),
          totalPractice: practices.length,
          totalPracticeCompleted: practices.filter(reader.isDone).length,
          listPractices: practices.map(reader.row),
        };
      }),
    };
  });

  api.get('/api/users/assistance/meV2', async request => {
    const user = accounts.require(request);
    const reader = practiceReaderOf(service, request);
    const course = findCourse(31) as Course;
    const today = practicesOf(course, progressOf(service).todayOf(course, user));
    return answer({
      course: {id: course.id, name: course.name},
      status: reader.statusIn(course),
      practices: today.map(reader.row),
      pregnancyInfo: user.dueDate ? pregnancyRecord(user.dueDate) : {},
      userPracticeToday: today.filter(reader.isDone).length,
    });
  });

  api.get<{Params: {id: string}}>('/api/courseFolders/:id', async request => {
    const folder = findFolder(request.params.id);
    if (!folder) return notFound;
    const reader = practiceReaderOf(service, request);
    return answer({
      name: folder.name,
      practices: folder.practices.map(reader.row),
      children: folder.children.map(({id, name, icon, position, practices}) => ({
        id,
        name,
        position,
        image: pictureUrl(reader.origin, icon),
        countItem: practices.length,
        countItemCompleted: practices.filter(reader.isDone).length,
      })),
    });
  });
};
