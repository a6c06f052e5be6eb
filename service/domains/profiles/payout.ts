// The bank account that a user's commission is paid to. No screen reads it back.
import {answer, refuse} from '../../envelope';
import type {Domain} from '../../service';
import {banks} from './data/banks';

type Details = {bankId?: number; accountNumber?: string; accountName?: string};

export const addPayout: Domain = ({api, accounts}) => {
  api.get('/api/v1/users/bank/list', async () => answer(banks));

  api.post<{Body: Details}>('/api/v1/users/bank', async request => {
    accounts.require(request);
    const {bankId, accountNumber, accountName} = request.body;
    // The comparison is strict, so an absent id is refused, and so is a number sent as a string.
    if (!banks.some(({id}) => id === bankId)) return refuse('Ngân hàng không hợp lệ');
    // String() turns an absent number into "undefined", which the pattern refuses for its letters.
    // Digits may be grouped with spaces.
    if (!/^[\d ]{1,30}$/.test(String(accountNumber))) return refuse('Số tài khoản không hợp lệ');
    if (!String(accountName ?? '').trim()) return refuse('Thiếu tên chủ tài khoản');
    return answer(null);
  });
};
