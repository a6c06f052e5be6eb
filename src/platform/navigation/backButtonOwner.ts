import type {Unsubscribe} from './types';

export type BackButtonOwner = {
  /** False when there is nothing to go back from. */
  goBack: () => boolean;
  /** How often the button works before it leaves the application. */
  countSteps: () => number;
  onStepsChanged: (listener: () => void) => Unsubscribe;
};
