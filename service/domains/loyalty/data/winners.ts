// What the lucky wheel has paid out lately.
import {people} from '../../../data/people';
import {wheelFields} from './rewards';

/**
 * Fields without a reward yield an empty array, which flatMap drops, leaving six names.
 */
const PRIZES = wheelFields.flatMap(({reward}) => reward?.name ?? []);

type Winner = {name: string; picture: string; nameTicket: string; isCheckUser: boolean};

/**
 * Prizes repeat in wheel order: index 6 gets the first again.
 */
export const winners: Winner[] = people
  .filter(({type}) => type === 0)
  .slice(1, 24)
  .map(({name, picture}, index) => ({
    name,
    picture,
    nameTicket: PRIZES[index % PRIZES.length] ?? '',
    isCheckUser: index % 3 !== 1,
  }));
