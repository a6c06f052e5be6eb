// Stands in for the video element in tests: raise its events through `shown.video`.
import {useImperativeHandle} from 'react';
import type {VideoProps} from './types';

export const seek = jest.fn();

/** What the player has last told the element. */
export const shown = {} as {video: VideoProps};

export function Video(props: VideoProps) {
  shown.video = props;
  useImperativeHandle(props.ref, () => ({
    seek,
    readState: () => ({
      currentTime: 0,
      playableDuration: 0,
      seekableDuration: 0,
      isPlaying: !props.paused,
      isBuffering: false,
    }),
  }));
  return null;
}
