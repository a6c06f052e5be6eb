// What the page that sells a practice course shows, and the advertisements inside practices.
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {setRemoteConfig} from '../common/remoteConfig';
import {readsOfCourse} from '../courses/reads';
import {landingPageOf} from '../courses/records';

export const addSales: Domain = service => {
  const onCourse = readsOfCourse(service);

  setRemoteConfig(service, {
    configPregnantLectureAds: [
      {
        weekApply: Array.from({length: 21}, (_, index) => 20 + index),
        banner: pictureUrl('{origin}', 'backpack+baby-light+hospital', 'wide'),
        url: '{origin}/khoa-hoc/45/dang-ky',
      },
    ],
  });

  onCourse('/api/v1/courses/:id/info', (course, request) => {
    const origin = originOf(request);
    const page = landingPageOf(course, origin);
    return {
      course: {
        id: course.id,
        type: course.type,
        name: course.name,
        ecom_product_id: course.productId,
        main_cta_url: page,
        sub_cta_url: 'https://zalo.me/0900000000',
      },
      desc: course.description,
      trailer: `${origin}/clips/${course.topic === 'pregnancy' ? 'walk' : 'bath'}.mp4`,
      practiceConversionURL: page,
      heroBanner: [
        course.icons,
        'open-book+musical-keyboard',
        'woman-health-worker-light+stethoscope',
      ].map(icons => ({
        image: pictureUrl(origin, icons, 'cover'),
        urlLandingPage: page,
      })),
      secondBanner: [
        {image: pictureUrl(origin, 'graduation-cap+books+star', 'banner'), urlLandingPage: page},
      ],
    };
  });

  onCourse('/api/v1/courses/:id/video-ads', (_course, request) => [
    {url: `${originOf(request)}/clips/walk.mp4`},
  ]);
};
