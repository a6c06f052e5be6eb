// The records that several domains send, as the application reads them.
import type {Account} from './accounts';
import type {Person} from './data/people';
import {childRecord, pregnancyRecord} from './domains/family/records';
import type {Shape} from './pictures';

export const pictureUrl = (origin: string, icons: string, shape: Shape = 'avatar') =>
  `${origin}/pictures/${shape}/${icons}.webp`;

/** One small picture alone, without a ground. */
export const figureUrl = (origin: string, icon: string) => `${origin}/figures/${icon}.webp`;

/** A stored photo has an address of its own; other people have a drawn one. */
export const avatarOf = (person: Pick<Person, 'avatar' | 'picture'>, origin: string) =>
  person.avatar ?? pictureUrl(origin, person.picture);

export const userRecord = (account: Account, origin: string) => ({
  id: account.id,
  name: account.name,
  phone: account.phone ?? null,
  avatar: avatarOf(account, origin),
  type: account.type,
  introduction: account.introduction,
  createdAt: account.createdAt,
  babies: account.babies.map(childRecord),
  userPregnancy: account.dueDate ? pregnancyRecord(account.dueDate) : null,
  isMaster: false,
  isTrialStudent: false,
  onboardingSuccess: account.onboardingSuccess,
  statistic: {numberFollowTopic: account.followedTopics.size},
});
