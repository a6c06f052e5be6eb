// How courses are offered: their pages and advertisements, trials, and requests to be called back.
import type {Account} from '../../accounts';
import {answer, refuse} from '../../envelope';
import {courseOfferPage} from '../../pages/courseOffer';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {setRemoteConfig} from '../common/remoteConfig';
import {expertBannerUrl} from '../shop/banners';
import {CATEGORIES, type Course, courses, findCourse, STATUS} from './data/courses';
import {lessonsOf} from './data/units';
import {type OfCourse, readsOfCourse, unknownCourse} from './reads';
import {courseReaderOf, landingPageOf} from './records';

/**
 * Used both as the customer service link and as the second button of the course in the feed.
 */
const CHAT_LINK = 'https://zalo.me/0900000000';

const FREQUENT_QUESTIONS = [
  [
    'Mỗi ngày mẹ cần học bao lâu?',
    'Khoảng mười phút. Mẹ học lúc nào cũng được, và xem lại bao nhiêu lần cũng được.',
  ],
  [
    'Bắt đầu muộn thì có theo kịp không?',
    'Bài học đi theo đúng tuần của mẹ và con. Những bài đã qua vẫn mở để mẹ xem lại.',
  ],
  ['Bao lâu thì câu hỏi của mẹ được trả lời?', 'Bác sĩ và giảng viên trả lời trong vòng một ngày.'],
];

/**
 * Looked up once, while the module loads. The cast removes the undefined that findCourse can
 * return, so courses 31 and 41 have to stay in the data: the compiler won't notice if one goes,
 * and the functions below read their fields at once.
 */
const [pregnancy, infancy] = [findCourse(31), findCourse(41)] as [Course, Course];

/**
 * The text '{origin}' is passed literally, as the configuration is put together when the domain is
 * added, before there is a request to take an origin from. Routes further down pass the real
 * origin in its place.
 */
const upgradeOf = (course: Course) => ({
  upgradeBannerImageUrl: null,
  link: landingPageOf(course, '{origin}', 'courseScreen'),
});

const popupOf = (course: Course) => ({
  popupBanner: expertBannerUrl('{origin}'),
  popupUrl: landingPageOf(course, '{origin}'),
});

export const addOffers: Domain = service => {
  const {api, accounts} = service;

  // Computed once per service, so it reflects the courses as they are at that moment. The filter
  // list starts with an entry whose cateId is null, which stands for all categories.
  setRemoteConfig(service, {
    configFilterCourseList: [{cateId: null, title: 'Tất cả'}, ...Object.values(CATEGORIES)],
    configCourseProducts: courses.map(({id, productId}) => ({courseId: id, productId})),
    configCourseAdsBanner: {enableOpenLink: true},
    configUpgradePremiumCourse: {
      pregnant: upgradeOf(pregnancy),
      children: upgradeOf(infancy),
      QnABanner_pregnant: popupOf(pregnancy),
      QnABanner_children: popupOf(infancy),
      enableOpenLink: true,
    },
    configQuestionExpertBanner: popupOf(pregnancy),
    courseRegisterAdConfig: {
      enableOnAndroid: true,
      enableOnIOS: true,
      studentAdConfig: {
        banner: pictureUrl('{origin}', 'backpack+baby-light+wrapped-gift', 'wide'),
        productId: findCourse(45)?.productId,
      },
    },
  });

  api.get<OfCourse>('/khoa-hoc/:id/dang-ky', async (request, reply) => {
    const course = findCourse(request.params.id);
    // This address serves a web page, so an unknown course leads to the server's own not-found
    // reply and not to the JSON envelope used by the calls.
    if (!course) return reply.callNotFound();
    const {from} = request.query;
    // The query can hold any text. Only the two known places pass through, and anything else, or
    // nothing, becomes 'anyone'.
    const shownBy = from === 'catalogue' || from === 'courseScreen' ? from : 'anyone';
    const content = courseOfferPage({course, origin: originOf(request), shownBy});
    return reply.type('text/html').send(content);
  });

  // Starts a trial only where there is no status yet, so asking again changes nothing and an owner
  // is not set back to a trial. It returns the status that holds afterwards, which for an owner is
  // still own. The account's map is renamed to keep it apart from the imported list of courses.
  function startTrial({courses: enrolled}: Account, course: Course) {
    if (!enrolled.get(course.id)) enrolled.set(course.id, STATUS.trial);
    return enrolled.get(course.id);
  }
  api.post<OfCourse>('/api/courses/:id/requestTrial', async request => {
    const user = accounts.require(request);
    const course = findCourse(request.params.id);
    if (!course) return unknownCourse;
    return answer({product: {id: course.productId}, status: {status: startTrial(user, course)}});
  });
  // What the page sends by itself. For an order, somebody calls back.
  api.post<OfCourse & {Body: {type?: string}}>('/khoa-hoc/:id/dang-ky', async request => {
    const course = findCourse(request.params.id);
    if (!course) return unknownCourse;
    // Comes before the check of the account, so a visitor who hasn't signed in can still order.
    // Only the trial below needs an account to be recorded on.
    if (request.body.type === 'requestBuy') return answer(null);
    const user = accounts.signedInOnWeb(request);
    if (!user) return refuse('Vui lòng đăng nhập để tiếp tục');
    startTrial(user, course);
    return answer(null);
  });

  // Both ask to be called back about a course.
  api.get('/api/order/add', async () => answer(null));
  api.post<{Body: {phone?: string}}>('/api/course/submitLead', async request => {
    accounts.require(request);
    // Accepts 0, 84 or +84 followed by exactly nine digits, with no spaces or dots. A missing
    // number is tested as an empty text and is refused.
    const isPhone = /^(0|\+?84)\d{9}$/.test(request.body.phone ?? '');
    return isPhone ? answer(null) : refuse('Số điện thoại không hợp lệ');
  });

  api.get('/api/v1/customerService', async () => answer({link: CHAT_LINK}));

  readsOfCourse(service)('/api/course/:id/ads', (course, request) => {
    const {origin, statusIn} = courseReaderOf(service, request);
    const image = pictureUrl(origin, `${course.icons}+wrapped-gift`, 'banner');
    const ad = {
      image,
      endPointUrl: landingPageOf(course, origin, 'courseScreen'),
      name: course.name,
    };
    // Owners get an empty list, while users on a trial still see the advertisement.
    return statusIn(course) === STATUS.own ? [] : [ad];
  });

  api.get('/api/v1/feed/courseV6', async request => {
    const {origin, user, statusIn} = courseReaderOf(service, request);
    // The course for infants goes only to a user who has a baby and no due date. Someone expecting
    // again gets the one for pregnancy despite having a baby, and so does a visitor who isn't
    // signed in.
    const course = user?.babies.length && !user.dueDate ? infancy : pregnancy;
    // Undefined if the course has no lessons; the post's id is then left out of the JSON.
    const featured = lessonsOf(course)[0];
    return answer({
      course: {
        id: course.id,
        name: course.name,
        desc: course.description,
        banner: pictureUrl(origin, course.icons, 'wide'),
        brand: {logo: pictureUrl(origin, 'baby-bottle'), name: 'Vemalo'},
        userBought: statusIn(course) === STATUS.own,
        totalStudent: course.students,
        ecomProductId: course.productId,
        trailer: `${origin}/clips/walk.mp4`,
        feedAdTitle: 'Học thử miễn phí bài giảng mỗi ngày',
        feedAdCta: 'Học thử',
        feed_button_url: landingPageOf(course, origin, 'courseScreen'),
        subCtaUrl: CHAT_LINK,
        mainCtaUrl: landingPageOf(course, origin),
        practiceConversionUrl: landingPageOf(course, origin),
        questionCourse: FREQUENT_QUESTIONS.map(([question, text], index) => ({
          question,
          answer: text,
          active: index === 0,
        })),
      },
      post: {
        id: featured?.postId,
        title: 'Mỗi ngày một bài giảng ngắn cho mẹ và con',
        images: [{url: pictureUrl(origin, course.icons, 'wide')}],
        numberLike: 1280,
        numberComment: 96,
      },
    });
  });
};
