// The page of a course, on which a parent asks for a trial or leaves an order.

import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {FeedCourseData} from '@/api/feed/records';
import {sendOrderLead} from '@/components/course/enrolment/orderLead';
import {feedCourseKeys} from '@/components/feed/FeedCourse/useFeedCourse';
import {type PageData, type PageMessage, pageName} from '@/components/WebPage/messages';
import {logTrial, requestTrial, tellFailedTrial} from '@/components/WebPage/requestTrial';
import {decodeAddress, mayLoad} from '@/components/WebPage/rules';
import {EVENT} from '@/config/constants/events';
import {type ScreenProps, showToast, whileBusy} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {canOpen, open} from '@/platform/opener';
import type {WebViewHandle} from '@/platform/webView/types';
import {Services} from '@/session/services';
import type {AppDispatch, RootState} from '@/store';
import {selectPregnancyWeek, selectYoungestChild} from '@/store/family/slices';
import {CoursePage} from './CoursePage';

export function WebViewRegisterTrialCourse({
  componentId,
  uri,
  ...offer
}: ScreenProps<typeof Screens.WebViewRegisterTrialCourse>) {
  const {source} = offer;
  const courseId = offer.courseId ?? undefined;
  const dispatch = useDispatch<AppDispatch>();
  const queryClient = useQueryClient();
  const knownPhone = useSelector((state: RootState) => state.app.user.phone);
  const week = useSelector(selectPregnancyWeek);
  const childAge = useSelector(selectYoungestChild)?.info?.age;
  const view = useRef<WebViewHandle>(null);
  const lastAddress = useRef(decodeAddress(uri) ?? uri);

  const close = () => void popScreen(componentId);
  const log = (event: string, address?: unknown) =>
    logEvent(event, {
      url_landing_page: pageName(address || uri),
      original_url: pageName(uri),
      course_id: courseId === undefined ? undefined : String(courseId),
    });
  const logOpening = useEffectEvent(() => log('landing_page_open'));
  useEffect(() => {
    logOpening();
  }, []);

  function onAddress(address: string) {
    if (address !== lastAddress.current) log('landing_page_open', address);
    lastAddress.current = address;
  }

  async function registerTrial(data: PageData) {
    log('landing_page_submit', data.url);
    const place = {postId: offer.postId ?? undefined, practiceId: offer.practiceId ?? undefined};
    const fields = {...place, courseId, ecInternalSource: source};
    const answer = await whileBusy(() => requestTrial(dispatch, data, fields, knownPhone));
    if (!answer) return;
    if (!answer.trial) return tellFailedTrial(answer.reason);
    if (
      queryClient.getQueryData<FeedCourseData>(feedCourseKeys.today)?.course?.id ===
      Number(courseId)
    ) {
      queryClient.invalidateQueries({queryKey: feedCourseKeys.today});
    }
    Services.EventEmitter.emit(
      EVENT.registerTrialCourseSuccess,
      courseId,
      answer.trial.status?.status,
    );
    logTrial(answer.trial, courseId, source);
  }

  async function order(data: PageData) {
    log('landing_page_submit', data.url);
    const send = () =>
      sendOrderLead(offer, {week, childAge}, data).then(
        answer => answer?.status !== 0,
        () => false,
      );
    if (!(await whileBusy(send))) showToast({message: 'Đăng ký thất bại!'});
  }

  async function followLink(link: unknown) {
    if (typeof link !== 'string' || !link || !(await canOpen(link).catch(() => false)))
      return close();
    log('landing_page_handle_deeplink', link);
    open(link).catch(() => {});
  }

  function onMessage({type, data = {}}: PageMessage) {
    switch (type) {
      case 'requestTrial':
        return registerTrial(data);
      case 'requestBuy':
        return order(data);
      case 'pressNextThankYouPage':
        log('landing_page_submit', data.url);
        return close();
      case 'handleDeeplink':
        return followLink(data.deeplink);
    }
  }

  return (
    <CoursePage
      view={view}
      uri={uri}
      mayFollow={request => mayLoad(request, {toOwnPages: true})}
      onAddress={onAddress}
      onMessage={onMessage}
      onClose={close}
    />
  );
}
