import {Constants} from '@/platform/metrics';

/** The window's size when the application was loaded; it doesn't follow a rotation. */
export const WINDOW = {
  WIDTH: Constants.windowWidth,
  HEIGHT: Constants.windowHeight,
} as const;
