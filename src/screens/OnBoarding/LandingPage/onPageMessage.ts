// What the page can ask for. The events of a message are logged in their order; what the message
// does never waits for them.
import type {Id} from '@/api/records';
import {sendOnBoardingOTP, verifyOnBoardingOTP} from '@/api/survey/requests';
import type {PageData, PageMessage} from '@/components/WebPage/messages';
import {pageName} from '@/components/WebPage/messages';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {canOpen, open} from '@/platform/opener';
import type {UserRecord} from '@/session/Storage';
import type {AppDispatch} from '@/store';
import {isNullOrEmpty} from '@/utils/validators';
import {finishOnBoarding} from '../ending';
import type {LandingLog} from './landingLog';
import {openCourse} from './openCourse';
import {submit} from './submit';

/**
 * What a message may act upon, handed in by the screen, so that the handlers need neither the view
 * nor its hooks.
 */
export type LandingPage = {
  componentId: string;
  courseId?: Id;
  courseType?: number;
  user: Pick<UserRecord, 'phone' | 'name'>;
  dispatch: AppDispatch;
  log: LandingLog;
  close: () => void;
  /** Only in a page of the origin that sent the message. */
  runScript: (script: string) => void;
};

/**
 * The messages come in two groups. Those of the first switch work without data and fall back on
 * empty values; those of the second are dropped if their data is missing. An unknown type matches
 * no case and does nothing.
 */
export function onPageMessage({type, data}: PageMessage, page: LandingPage) {
  switch (type) {
    case 'pressBackOnBoarding':
      return page.close();
    case 'pressNextThankYouPage':
      page.log('landing_page_submit', data?.url ?? '');
      return finishOnBoarding(page.dispatch);
    case 'handleDeeplink':
      return openDeeplink(data ?? {}, page);
  }

  if (!data) return;
  switch (type) {
    case 'pressNextOnBoarding':
      // Nothing but the event: the page itself shows its next step.
      return page.log('landing_page_submit', data.url ?? '');
    case 'skipOnBoarding':
      logEnding('landing_page_skip', data, page);
      return finishOnBoarding(page.dispatch);
    case 'gotoCourseTab':
      logEnding('landing_page_skip', data, page);
      return finishOnBoarding(page.dispatch, APP_BOTTOM_TAB_INDEX.study);
    case 'finishOnBoarding':
      logEnding('landing_page_submit', data, page);
      return submit(data, page, {disableLead: true});
    case 'submitOnBoarding':
      logEnding('landing_page_submit', data, page);
      return submit(data, page);
    case 'navigateToCourseDetail':
      logEnding('landing_page_submit', data, page);
      // The order of the spread matters: the name from the user's record replaces one that the
      // page may have sent.
      return submit({...data, name: page.user.name}, page, {
        disableLead: true,
        onDone: () => openCourse(page),
      });
    case 'genericOnBoarding':
      return exchangeCode(data, page);
  }
}

/**
 * The success event waits until the first one has settled, which keeps the two in order. The same
 * function handles both outcomes, so a failed first event doesn't suppress the second.
 */
function logEnding(name: string, {url}: PageData, {log}: LandingPage) {
  const logSuccess = () => log('onboarding_success');
  log(name, url ?? '').then(logSuccess, logSuccess);
}

async function openDeeplink({deeplink, url}: PageData, {dispatch, log}: LandingPage) {
  // A link that isn't a string counts as none, and a check that fails counts as a no. In either
  // case the onboarding ends, so the user isn't left on a page whose button does nothing. When the
  // link can be opened, the onboarding is not ended here.
  const link = typeof deeplink === 'string' ? deeplink : '';
  const isPossible = link !== '' && (await canOpen(link).catch(() => false));
  if (!isPossible) return finishOnBoarding(dispatch);
  log('landing_page_handle_deeplink', url ?? '', {deeplink: pageName(link)});
  open(link).catch(() => {});
}

/** Has a code sent or checked for the page, and runs the script that it gave for the outcome. */
async function exchangeCode(data: PageData, page: LandingPage) {
  const {action, url, param1, onSuccessCallback, onErrorCallback} = data;
  // The page may send the phone or the code as a number, and both requests take text.
  const input = isNullOrEmpty(param1) ? '' : String(param1);
  let answer: Promise<unknown>;
  if (action === 'sendOtp') {
    page.log('landing_page_send_OTP', url ?? '');
    // Not awaited, so the code goes out without waiting for the trial. Only three fields are
    // passed on: what `submit` doesn't know ends up in the trial's message, and the page's scripts
    // have no place there.
    submit({phone: input, name: page.user.name, url}, page, {disableLead: true, isAside: true});
    answer = sendOnBoardingOTP({phone: input});
  } else if (action === 'verifyOtp') {
    page.log('landing_page_verify_OTP', url ?? '');
    answer = verifyOnBoardingOTP({token: input});
  } else return;

  // A failed request becomes `undefined` and so counts as a refusal, just like an empty answer.
  // The page hears of either through its error script.
  const isAccepted = !isNullOrEmpty(await answer.catch(() => undefined));
  const script = isAccepted ? onSuccessCallback : onErrorCallback;
  if (typeof script === 'string') page.runScript(script);
}
