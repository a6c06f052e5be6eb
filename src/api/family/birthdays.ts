import dayjs from 'dayjs';

/** From "DD/MM/YYYY", as a date is shown, to "DD-MM-YYYY", as it is sent. */
export const toSent = (shown: string) => shown.replaceAll('/', '-');

/** The service tells the midnight of its own zone. The one next to it here begins the same date. */
export const shownBirthday = (seconds?: number | string | null) =>
  Number(seconds) ? dayjs.unix(Number(seconds)).add(12, 'hour').format('DD/MM/YYYY') : '';
