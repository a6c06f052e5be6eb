// The children and the pregnancy of a user, and the weeks of the two assistants.
import type {Sent} from '../records';

export const GENDER = {boy: 1, girl: 2} as const;

export type ChildRecord = Sent<{
  id?: number;
  gender?: number;
  image?: string;
  info?: {
    /** A text for display, such as "3 tháng tuổi". */
    age?: string;
    /** Unix seconds. */
    birthdate?: number;
  };
}>;

/** The user's own pregnancy, or what holds in one week of it. */
export type PregnancyInfo = Sent<{
  /** "DD-MM-YYYY"; without it no pregnancy is recorded. */
  dueDate?: string;
  week?: number;
  day?: number;
  /** The days left until the due date. */
  countDown?: number;
  /** The baby's size in centimetres and grams. */
  height?: number;
  weight?: number;
  /** The id is that of the week's `PregnancyTopic`. */
  assistance?: {id?: number; topic?: {desc?: string; image?: {biggest?: string}}};
  /** The preview for a guest names its week once more. */
  pregnancyInfo?: {assistance?: {id?: number}};
}>;

/** The user's baby, or what holds in one week of its life. */
export type BabyInfo = Sent<{
  /** Unix seconds. */
  birthday?: number | string;
  /** In kilograms and centimetres. */
  weight?: number;
  height?: number;
  /** The baby's place among the `NewbornTopic`s. */
  month?: number | '';
  week?: number;
  day?: number;
  assistance?: {
    id?: number;
    topic?: {id?: number; name?: string; desc?: string};
    parentTopic?: {topic?: {desc?: string}};
  };
}>;

export type PregnancyTopic = Sent<{
  id: number;
  /** Counted from 1. */
  week?: number;
  day?: number;
  /** The community's topic of this week. */
  qaTopicId?: number;
}>;

export type NewbornTopic = Sent<{
  id: number;
  month?: number;
  week?: number;
  children?: {id?: number; day?: number}[];
}>;

/** The birthday is "DD-MM-YYYY"; the image is the stored name of an uploaded photo. */
export type ChildEdit = {birthday?: string; gender?: number; image?: string};
