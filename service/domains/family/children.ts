// The children of a user. They are kept oldest first, so the last one is the youngest.
import type {FastifyRequest} from 'fastify';
import type {Account} from '../../accounts';
import {parseDay} from '../../calendar';
import {answer, refuse} from '../../envelope';
import {type Domain, uploadOriginOf} from '../../service';
import {childRecord} from './records';

type One = {Params: {id: string}};
type Edit = {Body?: {birthday?: string; gender?: number; image?: string}};

const PATH = '/api/users/assistance/baby';
const BOY = 1;
const GIRL = 2;

/**
 * These two refusals are made once and returned by several routes, so they must not be changed per
 * request.
 */
const noSuchChild = refuse('Không tìm thấy thông tin của bé');
const badBirthday = refuse('Ngày sinh không hợp lệ');

/** It may be tomorrow already where the parent is. */
const DATES_AHEAD = 24 * 60 * 60 * 1000;

/** In Unix seconds; nothing for a day that doesn't exist or hasn't come yet. */
function birthdateOf(birthday?: string) {
  const time = parseDay(String(birthday));
  // The times are in milliseconds until here; the division makes them the seconds in which a
  // birthdate is kept.
  return time === undefined || time > Date.now() + DATES_AHEAD ? undefined : time / 1000;
}

/**
 * Whatever isn't 2 becomes 1, a missing value too. That is why an edit calls this only when a
 * gender was sent.
 */
const genderOf = (gender: unknown) => (Number(gender) === GIRL ? GIRL : BOY);
/**
 * Sorts the account's own array in place, so callers don't use a result. It has to run after any
 * change of a birthdate to keep the youngest last.
 */
const sortByAge = ({babies}: Account) => babies.sort((a, b) => a.birthdate - b.birthdate);

export const addChildren: Domain = service => {
  const {api, accounts} = service;
  // One counter for all users, so two children never get the same new id. The first one created is
  // 101.
  let lastId = 100;

  function find(request: FastifyRequest<One>) {
    const user = accounts.require(request);
    // Looks among the user's own children only; the id of somebody else's child is simply not
    // found.
    return {user, baby: user.babies.find(({id}) => id === Number(request.params.id))};
  }

  api.get(`${PATH}/list`, async request =>
    answer(accounts.require(request).babies.map(childRecord)),
  );

  api.post<Edit>(`${PATH}/create`, async request => {
    const user = accounts.require(request);
    const birthdate = birthdateOf(request.body?.birthday);
    if (birthdate === undefined) return badBirthday;
    const baby = {id: ++lastId, birthdate, gender: genderOf(request.body?.gender)};
    user.babies.push(baby);
    sortByAge(user);
    return answer(childRecord(baby));
  });

  api.post<One & Edit>(`${PATH}/:id/edit`, async request => {
    const {user, baby} = find(request);
    if (!baby) return noSuchChild;
    const {birthday, gender, image} = request.body ?? {};
    // No birthday, or an empty one, keeps the old date, while a bad one is refused. This is
    // settled before the first assignment, so a refused edit leaves the child as it was.
    const birthdate = birthday ? birthdateOf(birthday) : baby.birthdate;
    if (birthdate === undefined) return badBirthday;
    baby.birthdate = birthdate;
    if (gender) baby.gender = genderOf(gender);
    // The full address is stored, not just the file's name, so it keeps the origin of the request
    // that set it.
    if (image) baby.photo = `${uploadOriginOf(request, service)}/files/${image}`;
    sortByAge(user);
    return answer(childRecord(baby));
  });

  api.delete<One>(`${PATH}/:id/remove`, async request => {
    const {user, baby} = find(request);
    if (!baby) return noSuchChild;
    // Leaves the old array untouched and puts a new one in its place. The order remains, so no
    // sorting is needed.
    user.babies = user.babies.filter(other => other !== baby);
    return answer([]);
  });
};
