import {Platform, Vibration} from 'react-native';

/** Vibrates by turns: milliseconds on, off, on … (iOS knows one short buzz only). */
export function vibrate(pattern: number[]): void {
  if (Platform.OS === 'ios') Vibration.vibrate();
  else Vibration.vibrate([0, ...pattern]); // Android's patterns begin with a pause
}
