import {memo} from 'react';
import {VideoPlayer, type VideoPlayerProps} from '@/components/VideoPlayer';

type VideoPlayerAdsProps = Pick<
  VideoPlayerProps,
  'data' | 'componentId' | 'style' | 'poster' | 'onVideoEnd' | 'onError'
>;

/** The trailer at the top of a course's sales page: a square as wide as the screen. */
export const VideoPlayerAds = memo(function VideoPlayerAds(props: VideoPlayerAdsProps) {
  return <VideoPlayer {...props} isSquare />;
});
