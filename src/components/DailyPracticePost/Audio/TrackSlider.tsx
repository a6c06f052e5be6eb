/*
 * Ties a seek bar to the track player. Dragging only notes the chosen second, and the end of the
 * drag seeks once.
 */
import {useRef} from 'react';
import {SeekBar} from '@/components/video/SeekBar';
import {type TrackProgress, trackPlayer} from '@/platform/audio';
import {Colors} from '@/theme';
import {convertLabelTimePlayer} from '@/utils/timing';

type TrackSliderProps = TrackProgress & {remainingColor: string};

/** The place in the track. The player moves when the thumb is let go. */
export function TrackSlider({position, duration, remainingColor}: TrackSliderProps) {
  // A ref, as a change needs no new render here.
  const chosen = useRef<number>(undefined);
  return (
    <SeekBar
      value={position}
      maximum={duration}
      step={1}
      describe={convertLabelTimePlayer}
      colors={{played: Colors.primaryA500, remaining: remainingColor}}
      onChange={seconds => {
        chosen.current = seconds;
      }}
      onEnd={() => {
        // Compared with undefined because 0, the start of the track, is a valid choice.
        if (chosen.current !== undefined) trackPlayer.seekTo(chosen.current);
        // Otherwise a later end without a change would seek to the old place.
        chosen.current = undefined;
      }}
    />
  );
}
