// The lucky wheel: its page, the spin that the page asks for, and the page with the rules.
// POST /dev/wheel {fields: [2, 1]} sets where the next spins stop.
import {randomInt} from 'node:crypto';
import {answer, refuse} from '../../envelope';
import {pointsPolicyPage, wheelPage} from '../../pages/wheel';
import {type Domain, originOf} from '../../service';
import {SPIN_PRICE, wheelFields} from './data/rewards';
import {learningPointsOf} from './learningPoints';
import {ownedRecord, walletsOf} from './wallet';

const WISH = {isGoodLuck: true, name: 'Chúc mẹ may mắn lần sau!'};

/** Each field's index, as often as its chance says. */
const LOTS = wheelFields.flatMap(({chance}, index) => Array<number>(chance).fill(index));

export const addWheel: Domain = service => {
  const {api, accounts} = service;
  const points = learningPointsOf(service);
  const nextFields: number[] = [];

  api.post<{Body: {fields?: number[]}}>('/dev/wheel', async ({body}) => {
    nextFields.push(...(body.fields ?? []));
    return {fields: nextFields};
  });

  api.get('/api/v1/wheel', async (request, reply) => {
    const token = accounts.signedIn(request) && request.headers.authorization;
    const wheel = {fields: wheelFields, price: SPIN_PRICE, origin: originOf(request), token};
    return reply.type('text/html').header('Cache-Control', 'no-store').send(wheelPage(wheel));
  });

  api.post('/api/v1/wheel/spin', async request => {
    const account = accounts.require(request);
    if (points.totalOf(account.id) < SPIN_PRICE) {
      return refuse('Bạn không đủ điểm', {isShortOfPoints: true});
    }
    const point = points.add(account.id, -SPIN_PRICE);
    const field = nextFields.shift() ?? LOTS[randomInt(LOTS.length)] ?? 0;
    const reward = wheelFields[field]?.reward;
    if (!reward) return answer({field, prize: {...WISH, point}});

    const {name, picture} = account;
    // At the end: clients page by offset, and would get another winner twice.
    points.winners.push({name, picture, nameTicket: reward.name, isCheckUser: true});
    const coupon = ownedRecord(walletsOf(service).give(account, reward), originOf(request));
    return answer({field, prize: {...coupon, isGoodLuck: false, point}});
  });

  api.get('/chinh-sach-tich-diem', async (_request, reply) =>
    reply.type('text/html').send(pointsPolicyPage(SPIN_PRICE)),
  );
};
