// The dates of the family: "DD/MM/YYYY" on the screen, "DD-MM-YYYY" or Unix seconds at the service.
import {PREGNANT_TIME} from '@/config/constants/users';

export const toShown = (sent?: string | null) => String(sent ?? '').replaceAll('-', '/');

export type DateWindow = {minimumDate?: Date; maximumDate: Date};

/** From so many milliseconds before now until so many after. */
const around = (before: number, after: number): DateWindow => ({
  minimumDate: new Date(Date.now() - before),
  maximumDate: new Date(Date.now() + after),
});

/** The days that each date field offers. */
export const WINDOWS = {
  dueDate: () => around(0, PREGNANT_TIME.timeOfPregnancyPeriod),
  newChild: () => around(10 * PREGNANT_TIME.timeOfPregnancyPeriod, 0),
  lastPeriod: () => around(PREGNANT_TIME.numberOfDayPregnancy, 0),
  anyBirthday: (): DateWindow => ({maximumDate: new Date()}),
};
