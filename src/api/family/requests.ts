// The calls about children, the pregnancy and their assistants. Dates are "DD-MM-YYYY".
import {Storage} from '@/session/Storage';
import {get, post, postDelete} from '../client';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted, acceptedList} from '../envelope';
import type {PostRecord} from '../posts/records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import {sendOrFind, sendOrFindNewIn} from '../sendOrFind';
import {shownBirthday, toSent} from './birthdays';
import type {
  BabyInfo,
  ChildEdit,
  ChildRecord,
  NewbornTopic,
  PregnancyInfo,
  PregnancyTopic,
} from './records';

const ofPregnancy = (partial: string, query?: Query) =>
  getRequestUrl(url.assistance, {partial}, query);
/**
 * Here `partial` is taken by the baby's segment, so the operation goes into `action`, while
 * `ofPregnancy` puts it into `partial`.
 */
const ofBaby = (action: string, query?: Query) =>
  getRequestUrl(url.assistance, {partial: url.baby, action}, query);
const ofChild = (subId: number, action: string) =>
  getRequestUrl(url.assistance, {partial: url.baby, subId, action});
/**
 * Neither a missing id nor 0 gives a query, so the call then asks about the user's own record
 * instead of a topic's week.
 */
const idIfAny = (id?: number) => (id ? {id} : undefined);

/** The user's own pregnancy, or the week of the topic with this id. */
export const fetchPregnancy = (id?: number) =>
  request<ApiResponse<PregnancyInfo>>(ofPregnancy(url.infoPregnant, idIfAny(id)));

/** For a guest; this one date is "DD/MM/YYYY". */
export const fetchPregnancyPreview = (dueDate?: string) =>
  request<ApiResponse<PregnancyInfo>>(
    ofPregnancy(url.infoPregnant, dueDate?.trim() ? {dueDate} : undefined),
  );

export const fetchPregnancyKnowledge = (id?: number) =>
  request<ApiResponse<PostRecord[]>>(ofPregnancy(url.knowledge, idIfAny(id)));

export const fetchPregnancyTopics = () =>
  request<ApiResponse<PregnancyTopic[]>>(ofPregnancy(url.getTopic));

/** What the service says of the user's pregnancy, if a write without an answer has worked. */
async function findPregnancy(hasWorked: (pregnancy: PregnancyInfo) => boolean) {
  const answer = await fetchPregnancy();
  // An accepted answer without data counts as an empty record: it has no due date, which confirms
  // a deletion but not a new date. `undefined` means that the write can't be seen.
  return hasWorked(accepted(answer) ?? {}) ? answer : undefined;
}

/**
 * The read-back compares texts, so the date must be written just as the service returns it:
 * "08-07-2027" would not match "8-7-2027".
 */
export const sendDueDate = (body: {date: string; isDueDate: number; isSave: number}) =>
  sendOrFind(
    () =>
      request<ApiResponse<PregnancyInfo>>(
        getRequestUrl(url.users, {parentId: Storage.user?.id, partial: url.dueDate}),
        'POST',
        body,
      ),
    () => findPregnancy(({dueDate}) => dueDate === body.date),
  );

/**
 * If the write's answer is lost, the caller gets the answer of the read, which has the same type.
 */
export const sendPregnancyDeletion = () =>
  sendOrFind(
    () => request<ApiResponse<PregnancyInfo>>(ofPregnancy(url.infoPregnant), 'DELETE'),
    () => findPregnancy(({dueDate}) => !dueDate),
  );

export const fetchChildren = () => get<ApiResponse<ChildRecord[]>>(ofBaby(url.getListBaby));

/**
 * Shared by the module, since a new child is recognised by comparing lists of children, not by an
 * id known beforehand.
 */
const children = sendOrFindNewIn(fetchChildren);

/**
 * Without an id, a new child is known by birthday and gender. A birthdate of 1769101200 is 17:00
 * UTC on 22 January 2026; `shownBirthday` adds twelve hours and, at UTC, gives "23/01/2026", which
 * `toSent` turns into "23-01-2026". A child without a birthdate gives an empty text and so matches
 * no real date.
 */
export const sendNewChild = (body: {birthday: string; gender: number}) =>
  children.sendOrFind(
    ({gender, info}) =>
      toSent(shownBirthday(info?.birthdate)) === body.birthday && Number(gender) === body.gender,
    () => request<ApiResponse<ChildRecord>>(ofBaby(url.createBaby), 'POST', body),
  );

export const sendChildEdit = (babyId: number, edit: ChildEdit) =>
  post<ApiResponse<ChildRecord>>(ofChild(babyId, url.editInfoBaby), edit);

export const sendChildRemoval = (babyId: number) =>
  sendOrFind<ApiResponse | undefined>(
    () => postDelete(ofChild(babyId, url.removeBaby)),
    async () => {
      // The child's absence from the list proves the removal, even when the list is empty. The
      // list's own answer is no answer to a removal, so a bare success is made up for the caller.
      const isThere = acceptedList(await fetchChildren()).some(({id}) => id === babyId);
      return isThere ? undefined : {status: 1};
    },
  );

export const fetchNewbornTopics = () => get<ApiResponse<NewbornTopic[]>>(ofBaby(url.getTopic));

export const fetchNewbornKnowledge = (id: number) =>
  get<ApiResponse<PostRecord[]>>(ofBaby(url.knowledge, {id}));

/** The user's own baby, or the week of the topic with this id. */
export const fetchBaby = (id?: number) =>
  get<ApiResponse<BabyInfo>>(ofBaby(url.infoBaby, idIfAny(id)));

export const fetchAssistantPosts = (topicId: number, offset: number, limit: number) =>
  request<ApiResponse<PostRecord[]>>(
    getRequestUrl(url.topic, {parentId: topicId, partial: url.assistant}, {offset, limit}),
  );
