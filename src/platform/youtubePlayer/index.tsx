// The embedded player of YouTube. The local service has no videos there, and names its own clips.
import {useEffect, useState} from 'react';
import {ActivityIndicator, AppState, StyleSheet, View} from 'react-native';
import {
  PlayerState,
  useYouTubeEvent,
  useYouTubePlayer,
  YoutubeView,
} from 'react-native-youtube-bridge';
import {trackPlayer} from '@/platform/audio';
import {isLocalService, settings} from '@/platform/settings';
import {Video} from '@/platform/video';

const manner = {autoplay: true, controls: true, playsinline: true, rel: false};
// In a browser the library (2.2.3) looks for the settings one level deeper.
const options = {...manner, playerVars: manner};

type YouTubePlayerProps = {
  videoId: string;
  playing: boolean;
  /** Nobody sees it: then it is silent, whatever its own controls have started. */
  isCovered: boolean;
  height: number;
  onEnded: () => void;
};

export function YouTubePlayer(props: YouTubePlayerProps) {
  const {videoId, playing, isCovered, height, onEnded} = props;
  if (!isLocalService || !videoId.startsWith('clips/')) return <EmbeddedPlayer {...props} />;
  const uri = settings.apiHostRoot + videoId;
  return (
    <Video
      uri={uri}
      paused={!playing || isCovered}
      onEnd={onEnded}
      onError={onEnded}
      style={{height}}
    />
  );
}

function EmbeddedPlayer({videoId, playing, isCovered, height, onEnded}: YouTubePlayerProps) {
  const [isReady, setIsReady] = useState(false);
  const player = useYouTubePlayer({videoId}, options);
  useYouTubeEvent(player, 'ready', () => setIsReady(true));
  useYouTubeEvent(player, 'stateChange', state => {
    if (state === PlayerState.ENDED) onEnded();
    if (state !== PlayerState.PLAYING) return;
    // It may have been loading when it was covered, or when she left.
    if (isCovered || AppState.currentState !== 'active') player.pause();
    else trackPlayer.pause();
  });

  useEffect(() => {
    if (!isReady) return;
    if (playing) player.play();
    else player.pause();
  }, [player, isReady, playing]);

  useEffect(() => {
    if (isReady && isCovered) player.pause();
  }, [player, isReady, isCovered]);

  useEffect(() => {
    const states = AppState.addEventListener('change', state => {
      if (state !== 'active') player.pause();
    });
    return () => states.remove();
  }, [player]);

  return (
    <View>
      <YoutubeView player={player} width="100%" height={height} />
      {!isReady && <ActivityIndicator color="#fff" style={styles.spinner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
});
