// Whom and what the known account follows at the start, and who follows it.
const idsFrom = (first: number, last: number) =>
  Array.from({length: last - first + 1}, (_, index) => first + index);

export const FOLLOWED = idsFrom(26, 44);
export const FOLLOWERS = [7, 2, 3, 4, 10, 11, 14, ...idsFrom(15, 40)];
export const FOLLOWED_TOPICS = idsFrom(213, 217);
