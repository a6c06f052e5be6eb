/*
 * Plays two sample tracks through the app's audio player and shows its state. The player itself
 * owns the queue, place and progress; the component keeps no copy, but redraws on each of the
 * player's events and reads them afresh.
 */
import {useEffect, useReducer} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ActionButton, Button} from '@/components/elements';
import {addTracks, resetPlayer, setupPlayer, type Track, trackPlayer} from '@/platform/audio';
import {settings} from '@/platform/settings';
import {Colors, Typography} from '@/theme';
import {Row} from '../Row';
import type {Section} from '../section';

const artist = 'Practice Sound Tracks';
const tracks: Track[] = [
  {id: '0-Ru con', url: `${settings.apiHostRoot}clips/lullaby.mp3`, title: 'Ru con', artist},
  {id: '1-Kể chuyện', url: `${settings.apiHostRoot}clips/story.mp3`, title: 'Kể chuyện', artist},
];

/**
 * The order matters: nothing may be queued before the setup has succeeded, and the reset comes
 * before adding, so that a second press doesn't queue the two tracks twice.
 */
async function load() {
  if (!(await setupPlayer())) return;
  await resetPlayer();
  await addTracks(tracks);
  trackPlayer.play();
}

/**
 * A rejected reset is swallowed, so pressing the button leaves no unhandled rejection.
 */
const stop = () => resetPlayer().catch(() => {});
const events = ['stateChanged', 'trackChanged', 'progress'] as const;

/** Goes on playing when another screen is opened over this one. */
function Player() {
  // The count itself is never read; raising it only forces a render.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // Cleanup only unsubscribes and doesn't stop the player.
  useEffect(() => {
    const subscriptions = events.map(name => trackPlayer.on(name, redraw));
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);

  const state = trackPlayer.state();
  const {position, duration} = trackPlayer.progress();
  // Without a current place the index becomes -1, which gives undefined in an array, so the text
  // falls back to its notice.
  const title = trackPlayer.queue()[trackPlayer.place() ?? -1]?.title;
  return (
    <View style={styles.player}>
      <Text style={styles.text}>
        {title ?? 'Chưa có bài nào'} · {state} · {Math.floor(position)}/{Math.floor(duration)}
      </Text>
      <Row>
        <Button label="Bài trước" onPress={trackPlayer.skipToPrevious} />
        <Button
          label={state === 'playing' ? 'Tạm dừng' : 'Phát tiếp'}
          onPress={state === 'playing' ? trackPlayer.pause : trackPlayer.play}
        />
        <Button label="Bài sau" onPress={trackPlayer.skipToNext} />
        <Button label="Gần cuối bài" onPress={() => trackPlayer.seekTo(duration - 1)} />
        <Button label="Tắt" onPress={stop} />
      </Row>
      <ActionButton title="PHÁT HAI BÀI" onPress={load} />
    </View>
  );
}

export const SoundTracks: Section = {'Track player': Player};

const styles = StyleSheet.create({
  player: {padding: 16, borderRadius: 14, backgroundColor: Colors.black50, gap: 12},
  text: {...Typography['14m'], color: Colors.ink900},
});
