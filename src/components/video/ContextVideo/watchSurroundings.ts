import {AppState} from 'react-native';
import {EVENT} from '@/config/constants/events';
import {host} from '@/platform/navigation';
import {orientation} from '@/platform/orientation';
import {Services} from '@/session/services';
import type {ContextVideo} from '.';

/**
 * Tells the player when its screen, its page or the application is left, when a recording begins,
 * when the back key is pressed and when the phone is turned. Returns the function that ends this.
 */
export function watchSurroundings(player: ContextVideo, screenId: string) {
  const {handleBack, useAndroidFullscreenModal} = player.props;
  const appStates = AppState.addEventListener('change', player.handleAppStateChange);
  Services.EventEmitter.on(EVENT.courseExerciseChange, player.handleExerciseChange);
  Services.EventEmitter.on(EVENT.recordingStart, player.handleScreenLeft);
  const stops: (() => void)[] = [
    host.onScreenDisappeared(({componentId}) => {
      if (componentId === screenId) player.handleScreenLeft();
    }),
    () => appStates.remove(),
    () => Services.EventEmitter.off(EVENT.courseExerciseChange, player.handleExerciseChange),
    () => Services.EventEmitter.off(EVENT.recordingStart, player.handleScreenLeft),
  ];
  if (handleBack) stops.push(host.onBackPressed(player.handleHardwareBackPress, screenId));
  if (!useAndroidFullscreenModal) stops.push(orientation.onTurned(player.handleOrientation));
  return () => {
    for (const stop of stops) stop();
  };
}
