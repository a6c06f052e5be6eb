/** The `type` of a user. */
export const USER_TYPES = {
  normal: 0,
  kol: 1,
  shop: 2,
  pregnancyAssistant: 3,
  newBornAssistant: 4,
  student: 5,
  teacher: 6,
  teacherAssistant: 7,
  eruditeMom: 9,
} as const;

/** The stage in which the onboarding found the user. */
export const USER_BEARING_STATUS = {
  notUpdate: 0,
  pregnancy: 1,
  infancy: 2,
} as const;

/** All in milliseconds, `numberOfDayPregnancy` too. */
export const PREGNANT_TIME = {
  timeOfOneyear: 31536000000,
  timeOfPregnancyPeriod: 24192000000,
  numberOfDayPregnancy: 24192000000,
} as const;
