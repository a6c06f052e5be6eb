// The course card above the feed. Whom the user expects or has decides on the course;
// POST /dev/feedCourse {course, status} shows any of them, in any state of enrolment.

import {people} from '../../data/people';
import {answer, refuse} from '../../envelope';
import {avatarOf, pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {type FeedCourse, feedCourses} from './data/feedCourses';

/**
 * The same eight faces appear as learners on every course; only the count beside them differs.
 */
const LEARNERS = people.slice(0, 8);

export const addFeedCourse: Domain = ({api, accounts}) => {
  // Kept in memory for the whole service, not for one user: a choice changes the card for
  // everybody until the next POST or a restart.
  let chosen: {course?: string; status?: number} = {};

  api.post<{Body: typeof chosen}>('/dev/feedCourse', async ({body}) => {
    // The GET route trusts the name it finds in `chosen`, so an unknown one must be refused before
    // it is stored.
    if (body.course && !feedCourses[body.course]) return refuse('Không có khoá học này');
    // Replaces the earlier choice as a whole. Sending only a status forgets the course, and an
    // empty object brings back the normal choice.
    chosen = body;
    return answer(chosen);
  });

  api.get<{Querystring: {lesson?: string}}>('/api/v1/feed/courseV5', async request => {
    const origin = originOf(request);
    const user = accounts.signedIn(request);
    const baby = user?.babies.at(-1);
    // A chosen course comes first. Otherwise a user with a baby and no due date gets "infancy";
    // one who is expecting again, has no baby or is not signed in gets "pregnancy".
    const course = feedCourses[
      chosen.course ?? (baby && !user?.dueDate ? 'infancy' : 'pregnancy')
    ] as FeedCourse;
    const {id, type, name, practice, today} = course;
    // The query holds a position in the list, as the tabs below send it, and today's lesson stands
    // in when there is none. The empty object keeps a position beyond the list from throwing here.
    const {title, content, completion, mark} =
      course.lessons[Number(request.query.lesson ?? today)] ?? {};
    // The early childhood card shows the user's youngest child as listed last; without a child or
    // a photo the answer has an empty text.
    const photo = type === 4 ? baby?.photo : pictureUrl(origin, course.photo);

    return answer({
      course: {
        id,
        type,
        name,
        status: chosen.status ?? 0,
        banner: pictureUrl(origin, course.banner, 'wide'),
        feed_ad_title: 'Học thử miễn phí bài giảng mỗi ngày',
        feed_ad_cta: 'Học thử',
      },
      photo: photo ?? '',
      title: course.title,
      content: course.content,
      description: course.description,
      baby: type === 4 && baby ? {id: baby.id} : {},
      lessons: course.lessons.map(({tab}, index) => ({
        title: tab,
        active: index === today,
        queryParam: {lesson: index},
      })),
      currentProgress: {title, content, completion: `${completion}%`, mark: mark ?? 0},
      live: {
        students: {
          feature: LEARNERS.map(person => ({avatar: avatarOf(person, origin)})),
          count: course.students,
        },
      },
      practice: practice
        ? [
            {
              id: practice.id,
              name: practice.name,
              type: practice.type,
              content: {image: pictureUrl(origin, practice.icons, 'wide')},
              isCompleted: 0,
              post: {
                id: practice.postId,
                images: [{bigger_url: pictureUrl(origin, practice.icons, 'wide')}],
                videos: [],
              },
            },
          ]
        : [],
    });
  });
};
