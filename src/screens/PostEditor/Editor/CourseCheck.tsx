import {PortalProvider} from '@gorhom/portal';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Image} from 'react-native';
import {getInventoryV3} from '@/api/courses/requests';
import {
  LoadingIndicator,
  type LoadingIndicatorHandle,
} from '@/components/elements/LoadingIndicator';
import {ImageViewerModal, type ImageViewerModalHandle} from '@/components/images/ImageViewerModal';
import type {Banner} from '@/components/images/ImageViewerModal/openBanner';
import {requestConfigQuestionExpertBanner} from '@/config/remoteConfig';

type MeasuredBanner = Banner & {aspectRatio: number};

/** Rejects when there is no picture to show. */
async function readBanner(): Promise<MeasuredBanner> {
  const banner = await requestConfigQuestionExpertBanner();
  return new Promise((resolve, reject) => {
    if (!banner.popupBanner) return reject();
    const keep = (width: number, height: number) =>
      resolve({...banner, aspectRatio: width / height});
    Image.getSize(banner.popupBanner, keep, reject);
  });
}

/** Experts answer students only. For everyone else it covers the tab with the offer of a course. */
export function CourseCheck({onHasCourse}: {onHasCourse: (hasCourse: boolean) => void}) {
  const overlay = useRef<LoadingIndicatorHandle>(null);
  const popup = useRef<ImageViewerModalHandle>(null);
  const [banner, setBanner] = useState<MeasuredBanner>();

  const check = useEffectEvent(async () => {
    try {
      const hasCourse = (await getInventoryV3()).data.data.courses.length > 0;
      onHasCourse(hasCourse);
      if (hasCourse) return;
      overlay.current?.show();
      setBanner(await readBanner());
    } catch {
      // Without an inventory she may ask; without a banner there is nothing to show.
    } finally {
      overlay.current?.dismiss();
    }
  });
  useEffect(() => void check(), []);
  useEffect(() => {
    if (banner) popup.current?.show();
  }, [banner]);

  return (
    <PortalProvider>
      <LoadingIndicator ref={overlay} />
      <ImageViewerModal ref={popup} data={banner} dimensions={banner} disableClose opacity={0.4} />
    </PortalProvider>
  );
}
