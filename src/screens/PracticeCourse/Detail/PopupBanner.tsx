import {type Ref, useImperativeHandle, useRef} from 'react';
import {inviteToRegister} from '@/components/course/banners/targets';
import {useUpgrade} from '@/components/course/banners/useUpgrade';
import {useLoaded} from '@/components/hooks/useLoaded';
import {ImageViewerModal, type ImageViewerModalHandle} from '@/components/images/ImageViewerModal';
import {useImageRatio} from '@/components/images/useImageRatio';
import {FULL_PREGNANCY_COURSE_ID, INFANCY_COURSE_IDS} from '@/config/constants/courses';
import {requestConfigUpgradePremiumCourse} from '@/config/remoteConfig';

export type PopupBannerHandle = {show(): void};

type PopupBannerProps = {ref: Ref<PopupBannerHandle>; courseId: number; onPressBanner: () => void};

/** The offer for somebody who wants to ask the experts and may not. Most courses have only a page. */
export function PopupBanner({ref, courseId, onPressBanner}: PopupBannerProps) {
  const sheet = useRef<ImageViewerModalHandle>(null);
  const config = useLoaded(requestConfigUpgradePremiumCourse).data;
  const ofChildren = INFANCY_COURSE_IDS.includes(courseId) ? config?.QnABanner_children : undefined;
  const data = courseId === FULL_PREGNANCY_COURSE_ID ? config?.QnABanner_pregnant : ofChildren;
  const aspectRatio = useImageRatio(data?.popupBanner);
  const {upgrade = inviteToRegister} = useUpgrade(courseId);
  useImperativeHandle(ref, () => ({
    show: () => (data?.popupBanner ? sheet.current?.show() : upgrade()),
  }));

  return (
    <ImageViewerModal
      ref={sheet}
      data={data}
      dimensions={{aspectRatio}}
      courseData={{courseId}}
      onPressBanner={onPressBanner}
    />
  );
}
