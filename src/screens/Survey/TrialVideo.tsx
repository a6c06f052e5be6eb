import type {ComponentPropsWithRef} from 'react';
import {ContextVideo} from '@/components/video/ContextVideo';

export const isVideo = (mediaType?: string | null) => mediaType === 'video' || mediaType === 'hls';

/** The player of a question or a lesson; it starts by itself. */
export const TrialVideo = (props: ComponentPropsWithRef<typeof ContextVideo>) => (
  <ContextVideo
    playVideoAfterOpen
    showSkipBackward
    showSkipForward
    useAndroidFullscreenModal
    {...props}
  />
);
