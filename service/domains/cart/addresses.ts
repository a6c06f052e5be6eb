// The places to which the shop delivers, and each buyer's address book.
import type {FastifyRequest} from 'fastify';
import {answer, notFound, refuse} from '../../envelope';
import type {Domain} from '../../service';
import {districts, findPlace, provinces, shippingTo} from './data/places';
import {buyerAsking} from './query';
import {addressRecord} from './records';
import {type Address, nextId} from './state';

type Fields = Partial<Omit<Address, 'id'>> & {isSelected?: number};
type One = {Params: {id: string}; Body: Fields};

const MOST_ADDRESSES = 10;
const incomplete = refuse('Mẹ kiểm tra lại thông tin địa chỉ nhé');
const full = refuse(
  `Mẹ đã lưu đủ ${MOST_ADDRESSES} địa chỉ. Mẹ xoá bớt một địa chỉ rồi thêm lại nhé`,
);

function checked({name, phone, address, provinceId = 0, districtId = 0, note = ''}: Fields) {
  if (!name || !phone || !address || !findPlace(provinceId, districtId)) return undefined;
  return {name, phone, address, provinceId, districtId, note};
}

export const addAddresses: Domain = service => {
  const {api} = service;

  function asked(request: FastifyRequest<One>) {
    const buyer = buyerAsking(service, request);
    return {buyer, entry: buyer.addresses.find(({id}) => id === Number(request.params.id))};
  }

  api.get('/api/provinces', async () => answer(provinces));
  api.get('/api/districts', async () => answer(districts));

  api.post<{Body: Fields}>('/api/shops/products/estimateTimeFee', async ({body}) => {
    if (!findPlace(body.provinceId, body.districtId)) return incomplete;
    const {fee, days} = shippingTo(body.provinceId);
    return answer({fee, time: `${days} ngày`});
  });

  api.get('/api/bookAddresses', async request => {
    const buyer = buyerAsking(service, request);
    return answer(buyer.addresses.map(entry => addressRecord(entry, buyer)));
  });

  api.post<{Body: Fields}>('/api/bookAddresses/create', async request => {
    const buyer = buyerAsking(service, request);
    const fields = checked(request.body);
    if (!fields) return incomplete;
    if (buyer.addresses.length >= MOST_ADDRESSES) return full;
    const entry = {id: nextId(service), ...fields};
    buyer.addresses.push(entry);
    if (request.body.isSelected) buyer.addressId = entry.id;
    return answer(addressRecord(entry, buyer));
  });

  api.post<One>('/api/bookAddresses/:id/update', async request => {
    const {buyer, entry} = asked(request);
    const fields = checked(request.body);
    if (!entry) return notFound;
    return fields ? answer(addressRecord(Object.assign(entry, fields), buyer)) : incomplete;
  });

  for (const path of [':id/selected', ':id/:cartId/selected']) {
    api.post<One>(`/api/bookAddresses/${path}`, async request => {
      const {buyer, entry} = asked(request);
      if (!entry) return notFound;
      buyer.addressId = entry.id;
      return answer(null);
    });
  }

  api.post<One>('/api/bookAddresses/delete/:id', async request => {
    const {buyer, entry} = asked(request);
    if (!entry) return notFound;
    buyer.addresses = buyer.addresses.filter(other => other !== entry);
    return answer(null);
  });
};
