// Where this build finds its service, and the other values that change from one deployment to the
// next. Each can be set as EXPO_PUBLIC_<NAME> when the application is built; without it the
// application talks to the local service. A build with its own API_HOST needs the other hosts too, which
// app.config.js checks.
import {pageOrigin} from './pageOrigin';

/** Paths are joined to addresses with a slash of their own. */
const env = (value: string | undefined, fallback: string) => (value || fallback).replace(/\/$/, '');

/** The upload host of the local service listens on the port after its API host. */
function nextPort(origin: string): string {
  const url = new URL(origin);
  return `${url.protocol}//${url.hostname}:${Number(url.port || 80) + 1}`;
}

const localOrigin = pageOrigin() ?? 'http://localhost:8080';
const webSite = env(process.env.EXPO_PUBLIC_WEB_SITE, localOrigin);

export const settings = {
  apiHostRoot: `${env(process.env.EXPO_PUBLIC_API_HOST, localOrigin)}/`,
  uploadHostRoot: `${env(process.env.EXPO_PUBLIC_UPLOAD_HOST, nextPort(localOrigin))}/`,
  realtimeHost: env(process.env.EXPO_PUBLIC_REALTIME_HOST, localOrigin),
  /** Links to this domain and its subdomains open inside the application. */
  webDomain: new URL(webSite).hostname,
  mainWebSite: webSite,
  educationWebSite: env(process.env.EXPO_PUBLIC_EDUCATION_WEB_SITE, webSite),
  courseWebSite: env(process.env.EXPO_PUBLIC_COURSE_WEB_SITE, webSite),
  pregnancyCourseWebSite: env(process.env.EXPO_PUBLIC_PREGNANCY_COURSE_WEB_SITE, webSite),
  childrenCourseWebSite: env(process.env.EXPO_PUBLIC_CHILDREN_COURSE_WEB_SITE, webSite),
  consultationWebSite: env(process.env.EXPO_PUBLIC_CONSULTATION_WEB_SITE, webSite),
  imageHost: env(process.env.EXPO_PUBLIC_IMAGE_HOST, localOrigin),
  /** Where spoken attempts are scored. Its key comes from the remote configuration. */
  speechScorer: env(
    process.env.EXPO_PUBLIC_SPEECH_SCORER,
    `${nextPort(localOrigin)}/vendor/speech`,
  ),
  chatLink: env(process.env.EXPO_PUBLIC_CHAT_LINK, 'https://zalo.me/0900000000'),
  customerServicePhone: env(process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE, '19000000'),
  contactPhone: env(process.env.EXPO_PUBLIC_CONTACT_PHONE, '19000001'),
  /** Sent with the orders that users leave on the pages of courses. */
  orderLeadKey: env(process.env.EXPO_PUBLIC_ORDER_LEAD_KEY, 'inh6dhg_dhl'),
  testerPhones: env(process.env.EXPO_PUBLIC_TESTER_PHONES, '0900000098,0900000099').split(','),
  /**
   * The push service's project that this build's device tokens belong to; app.config.js takes its
   * file. With "local", push messages come from the service itself.
   */
  pushProject: env(process.env.EXPO_PUBLIC_PUSH_PROJECT, 'local'),
  googleWebClientId: env(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID, 'local'),
  facebookAppId: env(process.env.EXPO_PUBLIC_FACEBOOK_APP_ID, 'local'),
  /** Writes every request to the console, secrets masked. */
  logRequests: process.env.EXPO_PUBLIC_LOG_REQUESTS === '1',
} as const;

/** The service's own sites. Their pages share the user's sign-in, and may use the camera. */
export const ownSites = [
  settings.apiHostRoot,
  settings.mainWebSite,
  settings.educationWebSite,
  settings.courseWebSite,
  settings.pregnancyCourseWebSite,
  settings.childrenCourseWebSite,
  settings.consultationWebSite,
];

/** True for a build that talks to a service on this machine: it may open any screen by address. */
export const isLocalService = ['localhost', '127.0.0.1', '[::1]'].includes(
  new URL(settings.apiHostRoot).hostname,
);
