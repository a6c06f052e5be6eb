// A class is the study group of a course; the service calls it a group.
import type {PostRecord} from '../posts/records';
import type {PracticeContent} from '../practice/records';
import type {Sent} from '../records';

export type ClassRecord = Sent<{
  id: number;
  name?: string;
  imageAvatar?: {bigger?: string; biggest?: string};
  imageCover?: {biggest?: string};
  description?: string;
  rule?: string;
  numberPost?: number;
  numberUser?: number;
  /** The first course decides whether the class has a study plan. */
  courseIds?: number[];
  allowToSetStickyPost?: boolean | number;
  /** 1 when the signed-in user has joined the class. */
  isFollow?: number;
}>;

/** The rule stands in for a description that is missing. */
export const descriptionOf = ({description, rule}: ClassRecord) => description || rule || '';

export type ClassMemberRecord = Sent<{
  id: number;
  name?: string;
  avatar?: string;
  numberPost?: number;
}>;

/** Request parameters, such as `week` and `day`. */
export type PlanQuery = Record<string, string | number | undefined>;

export type PlanEntry = {title?: string | null; query?: PlanQuery | null};

/** Has either `days` with their `weeks`, or `items`. */
export type CoursePlanFilter = {
  active?: PlanQuery | null;
  days?: PlanEntry[] | null;
  weeks?: PlanEntry[] | null;
  items?: PlanEntry[] | null;
};

export type PlanPractice = Sent<{id: number; type?: number; name?: string}> & {
  content?: PracticeContent | null;
  post?: Pick<PostRecord, 'images' | 'videos' | 'topics'> | null;
};
