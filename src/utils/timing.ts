// Waiting, random delays, and the time label of the media players.

export const sleep = (milliseconds = 3000) =>
  new Promise<void>(resolve => setTimeout(resolve, milliseconds));

/** A random number from `min` to `max`, at the nearest multiple of `step`. */
export const generateRandom = (min: number, max: number, step: number) =>
  Math.round((min + Math.random() * (max - min)) / step) * step;

export const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Minutes and seconds. Minutes go on past 59: an hour is "60:00". */
export const convertLabelTimePlayer = (seconds: number) =>
  `${twoDigits(Math.trunc(seconds / 60))}:${twoDigits(Math.trunc(seconds % 60))}`;
