// An order that a user leaves on a course's page. The sales desk calls her back about it.
import {getRequestUrl, url} from '@/api';
import {request} from '@/api/request';
import type {Query} from '@/api/requestUrl';
import {productOf} from '@/components/course/banners/targets';
import type {PageData} from '@/components/WebPage/messages';
import {
  FULL_PREGNANCY_COURSE_ID,
  INFANCY_COURSE_IDS,
  PRACTICE_COURSE_STATUS,
  REGISTER_TRIAL_COURSE_SOURCE_DEFINITION,
} from '@/config/constants/courses';
import type {ParamsOf} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {settings} from '@/platform/settings';
import {Storage} from '@/session/Storage';

type Offer = Omit<ParamsOf<typeof Screens.WebViewRegisterTrialCourse>, 'uri'>;
type Family = {week?: number | null; childAge?: string | null};

function stageOf(courseId: number, {week, childAge}: Family) {
  if (courseId === FULL_PREGNANCY_COURSE_ID && typeof week === 'number')
    return [`tuần thai: ${week}`];
  return INFANCY_COURSE_IDS.includes(courseId) && childAge ? [`tuổi con: ${childAge}`] : [];
}

export const leadText = ({courseId, source = ''}: Offer, family: Family) =>
  [
    `userId: ${Storage.user?.id}`,
    ...stageOf(Number(courseId), family),
    `vị trí đăng ký: ${REGISTER_TRIAL_COURSE_SOURCE_DEFINITION[source] ?? ''}`,
  ].join(', ');

/** Rejects when nothing sells the course. A field of the page takes the place of ours of that name. */
export async function sendOrderLead(offer: Offer, family: Family, fields: PageData) {
  const productId = offer.vemaloProductId || productOf(Number(offer.courseId));
  if (!productId) throw new Error(`No product sells course ${offer.courseId}`);
  const query = {
    sec: settings.orderLeadKey,
    utm_source: 'mua_ngay_app_premium',
    utm_campaign: 'freemium',
    utm_medium: 'course',
    script: 'ban_luon',
    customer_day_type: offer.courseStatus === PRACTICE_COURSE_STATUS.freemium ? 1 : 2,
    product_id: productId,
    message: leadText(offer, family),
    ...(fields as Query),
  };
  // The web site doesn't get the user's token, even where it shares its origin with the API.
  return request(getRequestUrl(url.order, {partial: 'add'}, query, true), 'GET', undefined, {
    headers: {},
  });
}
