/*
 * Shows a practice's music and plays it through the one track player that all practices share. The
 * tracks become rows, and those with a link are queued on opening. From then on the player's
 * events move the highlighted row and feed TrackTimers, which a parent reads through the ref.
 * Another practice may replace the queue at any time, so each press first checks whether these
 * rows are still in it and queues them again if not.
 */
import {
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PracticeTrack} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {CoursePremiumAdsBanner} from '@/components/course/banners/CoursePremiumAdsBanner';
import {UpgradeCoursePremiumBanner} from '@/components/course/banners/UpgradeCoursePremiumBanner';
import {Picture} from '@/components/images/Picture';
import {addTracks, resetPlayer, setupPlayer, type Track, trackPlayer} from '@/platform/audio';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';
import {MusicExerciseItem} from './MusicExerciseItem';
import {PracticeAudioControl} from './PracticeAudioControl';
import {type TrackTimer, TrackTimers} from './TrackTimers';
import {togglePlayer} from './usePlayback';

export type PracticeAudioHandle = {getTrackTimers(): TrackTimer[]};

type PracticeAudioPlayerProps = {
  ref?: Ref<PracticeAudioHandle>;
  tracks?: PracticeTrack[] | null;
  thumbnail?: string;
  isPremiumLocked?: boolean;
  courseId?: number | null;
};

/**
 * Missing fields get defaults: a second track without an id, titled "Mưa", gets the id "1-Mưa".
 * The rows are new objects on each call, and the queue is searched by identity, so the result has
 * to be memoised.
 */
const rowsOf = (tracks: PracticeAudioPlayerProps['tracks']): Track[] =>
  listOf(tracks).map((track, index) => ({
    ...track,
    url: track?.url ?? '',
    title: track?.title ?? '',
    id: track?.id ?? `${index}-${track?.title}`,
    artist: track?.artist ?? 'Practice Sound Tracks',
  }));

/** Its place in the queue. A track without a link is listed and not queued. */
const placeOf = (row: Track) => trackPlayer.queue().indexOf(row);

/** Another practice, opened over this one, takes the player over. */
const areQueued = (rows: Track[]) => rows.some(row => placeOf(row) >= 0);

/** Plays the tracks for as long as the practice is open. Returns the way to begin with one of them. */
function useQueue(rows: Track[], isLocked: boolean) {
  // Says after an await whether the practice is still open.
  const isOpen = useRef(false);
  const start = useCallback(
    async (index: number) => {
      try {
        // The setup may finish after the screen has closed, and music must not begin then.
        if (!(await setupPlayer()) || !isOpen.current) return;
        await resetPlayer();
        // Filtering keeps the row objects themselves, so placeOf can find them. If the first of
        // three rows has no link, rows 1 and 2 stand at places 0 and 1.
        await addTracks(rows.filter(({url}) => isLink(url)));
        trackPlayer.skipTo(placeOf(rows[index] as Track));
        trackPlayer.play();
      } catch {}
    },
    [rows],
  );
  useEffect(() => {
    if (isLocked) return;
    isOpen.current = true;
    start(0);
    return () => {
      isOpen.current = false;
      // Clears the player only while it still holds these rows, so closing this practice does not
      // silence another that has taken over.
      if (areQueued(rows)) resetPlayer();
    };
  }, [start, rows, isLocked]);
  return start;
}

/** The music of a practice: its picture with the controls, and the list of its tracks. */
export function PracticeAudioPlayer({
  ref,
  tracks,
  thumbnail,
  isPremiumLocked = false,
  courseId,
}: PracticeAudioPlayerProps) {
  // A new tracks array makes new rows, which clears the old queue, starts again from the first
  // track and begins new timers.
  const rows = useMemo(() => rowsOf(tracks), [tracks]);
  const timers = useMemo(() => new TrackTimers(rows.length), [rows]);
  const [activeIndex, setActiveIndex] = useState(0);
  useImperativeHandle(ref, () => ({getTrackTimers: () => timers.read()}), [timers]);

  // Both subscriptions stand above useQueue because effects run in order: they are in place before
  // the first track is started.
  useEffect(() => trackPlayer.on('stateChanged', state => timers.onState(state)), [timers]);
  useEffect(
    () =>
      trackPlayer.on('trackChanged', ({to}) => {
        // The event gives a place in the queue, not in the list. When another practice owns the
        // queue, these rows all have place -1 and none matches its tracks.
        const index = rows.findIndex(row => placeOf(row) === to);
        // An index of -1 is passed on purpose: it ends the running stretch, and nothing is counted
        // until one of these rows plays again.
        timers.onTrack(index);
        // Without a match the last row stays active, so the play button can begin with it again.
        if (index >= 0) setActiveIndex(index);
      }),
    [rows, timers],
  );
  const start = useQueue(rows, isPremiumLocked);

  // Kept stable for the effect in PracticeAudioControl that depends on it.
  const onDurationChange = useCallback((seconds: number) => timers.onDuration(seconds), [timers]);
  const skipTo = useCallback(
    (index: number) => {
      // Skips within the queue while it is still ours, and otherwise rebuilds it and begins with
      // the pressed row.
      if (areQueued(rows)) trackPlayer.skipTo(placeOf(rows[index] as Track));
      else start(index);
    },
    [rows, start],
  );

  return (
    <>
      <View style={styles.stage}>
        {thumbnail ? <Picture source={{uri: thumbnail}} style={styles.picture} /> : null}
        {isPremiumLocked ? (
          <UpgradeCoursePremiumBanner data={{courseId}} style={StyleSheet.absoluteFill} />
        ) : (
          <PracticeAudioControl
            togglePlayer={() => (areQueued(rows) ? togglePlayer() : start(activeIndex))}
            onDurationChange={onDurationChange}
          />
        )}
      </View>
      <CoursePremiumAdsBanner data={{courseId}} />
      <Text role="heading" style={styles.heading}>
        Bài nhạc hôm nay:
      </Text>
      {rows.map(({id, title}, index) => (
        <MusicExerciseItem
          key={id}
          title={title}
          index={index}
          isActive={index === activeIndex}
          disabled={isPremiumLocked}
          onPressItem={skipTo}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  stage: {width: '100%', aspectRatio: 16 / 9, backgroundColor: Colors.black},
  picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  heading: {...Typography['16b'], margin: 16, marginBottom: 8, color: Colors.ink900},
});
