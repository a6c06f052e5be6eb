// The pop-up banner, opened by its owner with `show`. It covers the nearest PortalProvider. The sheet
// library is heavy and the home feed places this, so its code comes only when the banner is shown.
import {Portal} from '@gorhom/portal';
import {type Ref, useImperativeHandle, useState} from 'react';
import {type LateComponent, useLateComponent} from '@/components/hooks/useLateComponent';
import type {BannerSheetProps} from './BannerSheet';

export type ImageViewerModalHandle = {show(): void};

const sheet: LateComponent<BannerSheetProps> = {
  load: () => import('./BannerSheet').then(({BannerSheet}) => BannerSheet),
  substitute: () => null,
};

function LateSheet({showing, ...props}: BannerSheetProps & {showing: number}) {
  const Sheet = useLateComponent(sheet);
  // The place that a portal leads to tells its contents apart by nothing but their own keys.
  return <Portal>{Sheet ? <Sheet key={showing} {...props} /> : null}</Portal>;
}

export function ImageViewerModal({
  ref,
  ...props
}: BannerSheetProps & {ref?: Ref<ImageViewerModalHandle>}) {
  const [showings, setShowings] = useState(0);
  useImperativeHandle(ref, () => ({show: () => setShowings(count => count + 1)}));
  return showings > 0 ? <LateSheet key={showings} showing={showings} {...props} /> : null;
}
