// JSON vector animations, by the place where they play.
import loading from '@assets/animations/loading.json';
import loadingBaby from '@assets/animations/loading-baby.json';
import loadingCircle from '@assets/animations/loading-circle.json';
import loadingCircleGreen from '@assets/animations/loading-circle-green.json';
import loadingPink from '@assets/animations/loading-pink.json';
import playPause from '@assets/animations/play-pause.json';
import yogaNature from '@assets/animations/yoga-nature.json';

export const Animations = {
  LOADING_CIRCLE_GREEN: loadingCircleGreen,
  /** White: it turns over a video. */
  LOADING_CIRCLE: loadingCircle,
  /** Frames 0 to 15 turn pause into play, 30 to 50 turn play into pause. */
  PLAY_PAUSE: playPause,
  LOADING_PINK: loadingPink,
  LOADING_BABY: loadingBaby,
  LOADING: loading,
  YOGA_NATURE: yogaNature,
};
