// Where this build finds its service, and the other values that change from one deployment to the
// next. Each can be set as EXPO_PUBLIC_<NAME> when the application is built; without it the
// application talks to the local service.
import {pageOrigin} from '@/platform/pageOrigin';

const env = (value: string | undefined, fallback: string) => value || fallback;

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
  chatLink: env(process.env.EXPO_PUBLIC_CHAT_LINK, 'https://zalo.me/0900000000'),
  customerServicePhone: env(process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE, '19000000'),
  contactPhone: env(process.env.EXPO_PUBLIC_CONTACT_PHONE, '19000001'),
  testerPhones: env(process.env.EXPO_PUBLIC_TESTER_PHONES, '0900000001,0900000002').split(','),
} as const;

/** True for a build that talks to a service on this machine: it may open any screen by address. */
export const isLocalService = ['localhost', '127.0.0.1', '[::1]'].includes(
  new URL(settings.apiHostRoot).hostname,
);
